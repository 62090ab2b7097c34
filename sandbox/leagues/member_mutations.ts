/*
 * Changes who belongs to a league, who commissions it, who owns its teams and what members have
 * set for themselves there. The resolvers find the league, change its shared `LeagueState` in
 * place and then announce the result, and they tell the world of happenings that other parts may
 * follow. Leaving and being removed both run through `removeMember`, so the league keeps a
 * commissioner either way. That path and the removal of a co-owner meet in `removeFromTeam`, which
 * decides who has the team next. A member's own settings all go through `changeOwnMetadata`.
 */
import { DEFAULT_MASCOT } from '@/rules/league';
import { type Context, Refusal, type Resolver, refuseIf, requireUser, type World } from '../domain';
import { findOwnItem } from '../items/state';
import { announceMember, announceRoster, announceToUser } from './announcements';
import { isPool, joinLeague, removeRoster } from './create';
import { admit } from './invitations';
import { mapOf } from './key_value_lists';
import {
  findLeague,
  findManagedLeague,
  findMember,
  findOwnLeague,
  findRoster,
  isCommissioner,
  isOwnedBy,
  leagueRecord,
  rosterRecord,
  rostersOf,
} from './state';
import type { LeagueState, Roster } from './types';

declare module '../domain' {
  interface Happenings {
    /** The team of an owner who has gone has fallen to whoever shared it. */
    team_inherited: { roster: Roster; from: string };
    /** An owner has gone, or a commissioner has taken the team from him, and nobody who shared it has it now. */
    team_lost: { roster: Roster; from: string };
  }
}

const LONGEST_TEAM_NAME = 25;

/** Changes what the league knows about the signed-in member; an empty value removes an entry. */
const changeOwnMetadata =
  <Arguments extends { league_id: string }>(
    event: Parameters<typeof announceMember>[2],
    changed: (args: Arguments, context: Context) => Record<string, string | null | undefined>,
  ): Resolver =>
  (_parent, args, context: Context) => {
    const { world } = context;
    const person = requireUser(context);
    const state = findOwnLeague(world, args.league_id, person);
    const member = findMember(state, person.user_id);
    // The old object stays as it was and a copy is edited, because `before` goes out with the
    // happening; edited in place, both would show the new values.
    const before = member.metadata;
    const metadata = { ...before };
    // `changed` runs to its end before the member is touched, so a refusal thrown in it, such as
    // that of a long team name, leaves the metadata as it was. Keys it does not return keep their
    // values.
    for (const [key, value] of Object.entries(changed(args, context))) {
      if (value) metadata[key] = value;
      else delete metadata[key];
    }
    member.metadata = metadata;
    announceMember(world, member, event);
    world.tell('member_metadata_changed', { state, member, before });
    return member;
  };

interface MemberMetadata {
  league_id: string;
  k_metadata?: string[];
  v_metadata?: string[];
}

/**
 * `leg` becomes part of the metadata keys, so each leg has its own entries: leg 3 is stored under
 * `mascot_item_type_id_leg_3`, `mascot_message_emotion_leg_3` and `mascot_message_leg_3`.
 */
interface Mascot {
  league_id: string;
  leg?: number;
  emotion?: string;
  message?: string;
  mascot_item_id?: string;
  mascot_item_type_id?: string;
}

/** An item of the member's own, or a type that everybody has; neither clears the choice. */
function findMascotType({ mascot_item_id, mascot_item_type_id: typeId }: Mascot, context: Context) {
  // An item wins over a type when both are sent, and the type is then not looked at.
  if (mascot_item_id) {
    return findOwnItem(context.world, mascot_item_id, requireUser(context)).item_type_id;
  }
  // A missing type counts as free, so that it gets through to `changeOwnMetadata`, which deletes
  // the entry for it. Only a type that is named and is not among the defaults is refused.
  const isFree = !typeId || Object.values<string>(DEFAULT_MASCOT).includes(typeId);
  refuseIf(!isFree && 'You do not own this item.', 'not_found');
  return typeId;
}

/**
 * An omitted emotion still yields its key, with undefined, and so deletes the entry. Choosing a
 * mascot without an emotion therefore clears the old one, while `set_league_mascot_message` leaves
 * the key out and keeps it.
 */
const emotionOf = ({ leg, emotion }: Mascot) => ({
  [`mascot_message_emotion_leg_${leg}`]: emotion,
});

function checkTeamName(metadata: Record<string, string>) {
  // A missing name counts as length 0. Exactly 25 passes and 26 is refused; `length` counts UTF-16
  // units, so most emoji take two or more.
  if ((metadata.team_name?.length ?? 0) > LONGEST_TEAM_NAME) {
    const limit = `A team's name has at most ${LONGEST_TEAM_NAME} characters.`;
    throw new Refusal(limit, 'invalid_request');
  }
  return metadata;
}

/** The team of an owner who goes falls to whoever has shared it. */
function removeFromTeam(world: World, roster: Roster, userId: string): void {
  // The one who goes is filtered out first, so he cannot inherit from himself. With owner a and
  // co-owners b and c, a's going makes b the owner and leaves c as co-owner; without co-owners the
  // team has no owner. When c goes instead, the owner stays and neither happening is told.
  roster.co_owners = roster.co_owners.filter((id) => id !== userId);
  if (roster.owner_id === userId) {
    roster.owner_id = roster.co_owners.shift() ?? null;
    world.tell(roster.owner_id ? 'team_inherited' : 'team_lost', { roster, from: userId });
  }
  announceRoster(world, roster);
}

/** Takes somebody out of a league that must not be left without a commissioner. */
export function removeMember(world: World, state: LeagueState, userId: string): void {
  const member = findMember(state, userId);
  // Members are compared by identity, so `findMember` has to return the very object that the map
  // holds. The check comes before any change: a sole commissioner is refused with his teams
  // untouched.
  const remaining = [...state.members.values()].filter((other) => other !== member);
  if (!remaining.some((other) => other.is_owner)) {
    const head = state.league.sport === 'lounge' ? 'captain' : 'commissioner';
    throw new Refusal(`Name another ${head} first.`, 'refused');
  }
  for (const roster of rostersOf(state, userId)) {
    // A team waits for its next owner, a bracket is nobody else's.
    if (isPool(state.league)) removeRoster(world, state, roster);
    else removeFromTeam(world, roster, userId);
  }
  // `member` was fetched before this deletion, so the announcement and the happening below can
  // still carry it.
  state.members.delete(userId);
  state.displayOrder.delete(userId);
  announceMember(world, member, 'user_left');
  announceToUser(world, userId, state, 'league_left');
  world.tell('member_left', { state, member });
}

export const memberMutations: Record<string, Resolver> = {
  update_league_user_metadata: changeOwnMetadata<MemberMetadata>('user_joined', (args) =>
    checkTeamName(mapOf(args.k_metadata, args.v_metadata)),
  ),

  set_league_mascot: changeOwnMetadata<Mascot>('mascot_set', (args, context) => ({
    [`mascot_item_type_id_leg_${args.leg}`]: findMascotType(args, context),
    ...emotionOf(args),
  })),
  set_league_mascot_emotion: changeOwnMetadata<Mascot>('mascot_set', emotionOf),
  set_league_mascot_message: changeOwnMetadata<Mascot>('mascot_message_set', (args) => ({
    [`mascot_message_leg_${args.leg}`]: args.message,
    ...(args.emotion && emotionOf(args)),
  })),

  league_update_owners: (_parent, args, context) => {
    const { world } = context;
    const state = findManagedLeague(world, args.league_id, requireUser(context));
    const ownerIds: string[] = args.owner_ids ?? [];
    if (ownerIds.length === 0) throw new Refusal('A league needs a commissioner.', 'refused');
    // The results are not used. The lookups run for the whole list before the first flag changes,
    // so a refusal here leaves the commissioners as they were.
    for (const ownerId of ownerIds) findMember(state, ownerId);
    for (const member of state.members.values()) {
      // The list is the full new set, not an addition. With commissioners a and b, sending b and c
      // takes the role from a, gives it to c and passes over b without an announcement.
      const isOwner = ownerIds.includes(member.user_id);
      if (member.is_owner === isOwner) continue;
      member.is_owner = isOwner;
      announceMember(world, member, 'user_joined');
    }
    return [...state.members.values()];
  },

  roster_change_owner: (_parent, args, context) => {
    const { world } = context;
    const state = findManagedLeague(world, args.league_id, requireUser(context));
    const roster = findRoster(state, args.roster_id);
    if (args.owner_id) findMember(state, args.owner_id);
    // Both are read before the roster changes, since the test below compares the new owner with
    // the old circle.
    const { owner_id: from, co_owners: others } = roster;
    roster.owner_id = args.owner_id ?? null;
    // A co-owner who becomes the owner leaves the list, so nobody is both. The former owner is not
    // added to it.
    roster.co_owners = others.filter((id) => id !== args.owner_id);
    // With owner a and co-owner b, handing the team to b stays within and tells nothing; handing
    // it to c tells `team_lost` with `from` set to a.
    const staysWithin = [from, ...others].includes(roster.owner_id);
    if (from && !staysWithin) world.tell('team_lost', { roster, from });
    announceRoster(world, roster);
    // The draft hears of members: their places in it have changed.
    const concerned = roster.owner_id ?? from;
    if (concerned) announceMember(world, findMember(state, concerned), 'user_joined');
    return rosterRecord(world, roster);
  },

  remove_co_owner: (_parent, { league_id: leagueId, co_owner_id: coOwnerId }, context) => {
    const { world } = context;
    const person = requireUser(context);
    const state = findOwnLeague(world, leagueId, person);
    // Teams that the named person owns are left out, so this mutation cannot unseat an owner. If
    // nothing remains, the league comes back unchanged.
    const rosters = rostersOf(state, coOwnerId).filter((roster) => roster.owner_id !== coOwnerId);
    for (const roster of rosters) {
      if (!isOwnedBy(roster, person.user_id) && !isCommissioner(state, person)) {
        throw new Refusal('Only the owner of the team may do this.', 'forbidden');
      }
      removeFromTeam(world, roster, coOwnerId);
    }
    return state.league;
  },

  import_league_users: (_parent, args, context) => {
    const { world } = context;
    const person = requireUser(context);
    const source = findOwnLeague(world, args.src_league_id, person);
    const state = findManagedLeague(world, args.dest_league_id, person);
    for (const userId of args.user_ids ?? []) {
      // Looking each person up in the source league limits the import to its members; the caller
      // needs a place in the source and control of the destination.
      joinLeague(world, state, world.people.get(findMember(source, userId).user_id)!);
    }
    return true;
  },

  /** A league is open to all by its setting `is_public`; a contest, to those who accept its rules. */
  join_public_league: (_parent, args, context) => {
    const person = requireUser(context);
    const state = findLeague(context.world, args.league_id);
    const { league, members, optedIn } = state;
    // A member gets his league back before the tests for openness and rules, so joining again
    // changes nothing.
    if (members.has(person.user_id)) return leagueRecord(state, person);
    if (!league.settings.is_public)
      throw new Refusal('This league needs an invitation.', 'forbidden');
    // `optedIn` is filled by `accept_league_opt_in`, which therefore has to be called before this
    // mutation in a league with `opt_in_url`.
    if (league.metadata.opt_in_url && !optedIn.has(person.user_id)) {
      throw new Refusal('Accept the official rules first.');
    }
    admit(context.world, league.league_id, person);
    return leagueRecord(state, person);
  },

  accept_league_opt_in: (_parent, args, context) => {
    // Acceptance comes before membership, so the league is looked up without regard to the person.
    // `optedIn` is a set, and accepting twice has no further effect.
    findLeague(context.world, args.league_id).optedIn.add(requireUser(context).user_id);
    return true;
  },

  leave_league: (_parent, args, context) => {
    const person = requireUser(context);
    const state = findOwnLeague(context.world, args.league_id, person);
    removeMember(context.world, state, person.user_id);
    return state.league;
  },

  league_remove_user: (_parent, args, context) => {
    const state = findManagedLeague(context.world, args.league_id, requireUser(context));
    // A commissioner may name himself here; the rule in `removeMember` about the last commissioner
    // then holds for him too.
    removeMember(context.world, state, args.user_id);
    return state.league;
  },
};
