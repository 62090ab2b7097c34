import { generateLeagueDescription } from '@/rules/league';
import { type Person, Refusal, type World } from '../domain';
import type { InviteKind } from '../invites/kinds';
import type { RequestKind } from '../requests/kinds';
import { closeRequests } from '../requests/state';
import { announceMember, announceRoster, announceToUser } from './announcements';
import { addMember, hasTeams, joinLeague } from './create';
import { findLeague, findOwnLeague, rostersOf } from './state';
import type { LeagueState } from './types';

export const describeLeague = ({ league }: LeagueState) => ({
  type_name: league.name,
  type_description: generateLeagueDescription(league),
  type_metadata: structuredClone(league),
});

export function hasRoom({ league, rosters }: LeagueState): boolean {
  return !hasTeams(league) || [...rosters.values()].some((roster) => !roster.owner_id);
}

function requireRoom(state: LeagueState) {
  if (!hasRoom(state)) throw new Refusal('This league is full.', 'league_full');
}

export function admit(world: World, leagueId: string, person: Person) {
  const state = findLeague(world, leagueId);
  if (!state.members.has(person.user_id)) requireRoom(state);
  joinLeague(world, state, person);
  const toHim = { type_id: leagueId, requestee_id: person.user_id };
  closeRequests(world, { ...toHim, request_type: 'league' });
  // Whoever has a team can't share another's.
  if (rostersOf(state, person.user_id).length > 0)
    closeRequests(world, { ...toHim, request_type: 'co_owner' });
}

export const leagueInvitation: RequestKind = {
  ask(world, { requester, requestee, typeId }) {
    const state = findOwnLeague(world, typeId, requester);
    if (state.members.has(requestee.user_id)) {
      throw new Refusal(`${requestee.display_name} is in this league already.`);
    }
    requireRoom(state);
    return describeLeague(state);
  },
  accept: (world, { requestee, typeId }) => admit(world, typeId, requestee),
};

export const leagueLink: InviteKind = {
  describe(world, leagueId, creator) {
    const { league, members } = findOwnLeague(world, leagueId, creator);
    const commissioner = [...members.values()].find((member) => member.is_owner);
    return {
      league_id: leagueId,
      name: league.name,
      avatar: league.avatar,
      sport: league.sport,
      season_type: league.season_type,
      description: generateLeagueDescription(league),
      num_teams: league.settings.num_teams,
      commissioner_display_name: commissioner?.display_name,
      commissioner_avatar: commissioner?.avatar,
    };
  },
  hasJoined: (world, leagueId, person) => findLeague(world, leagueId).members.has(person.user_id),
  join: admit,
  requireRoom: (world, leagueId) => requireRoom(findLeague(world, leagueId)),
};

/** The owner's team, if it can be shared with that person. */
function findTeamToShare(state: LeagueState, owner: Person, partner: Person) {
  const team = [...state.rosters.values()].find((roster) => roster.owner_id === owner.user_id);
  if (!team) throw new Refusal('Only the owner of a team may share it.', 'forbidden');
  if (rostersOf(state, partner.user_id).length > 0) {
    throw new Refusal(`${partner.display_name} has a team in this league already.`);
  }
  return team;
}

export const coOwnerInvitation: RequestKind = {
  ask(world, { requester, requestee, typeId }) {
    const state = findOwnLeague(world, typeId, requester);
    findTeamToShare(state, requester, requestee);
    return describeLeague(state);
  },
  accept(world, { requester, requestee, typeId }) {
    const state = findLeague(world, typeId);
    const team = findTeamToShare(state, requester, requestee);
    team.co_owners.push(requestee.user_id);
    if (!state.members.has(requestee.user_id)) {
      announceMember(world, addMember(state, requestee), 'user_joined');
      announceToUser(world, requestee.user_id, state, 'league_joined');
    }
    announceRoster(world, team);
  },
};
