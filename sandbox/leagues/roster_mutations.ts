/*
 * Changes teams: lineups, side lists, keepers, champions, divisions, ranks and metadata. Changes
 * to one team mostly go through `byOwner`, which finds league and roster, settles who has the
 * right and hands the details to a callback. Settings that span the league go through
 * `changeSettings`, which is for commissioners and visits all rosters. The callbacks change the
 * shared state and leave the rules of lineups to `changeLineup` and `changeSideList`.
 */
import { isLeagueOfLegends } from '@/constants/sports';
import { areKeepersFixed } from '@/rules/league';
import {
  type Context,
  type Person,
  Refusal,
  type Resolver,
  refuseIf,
  requireUser,
  type World,
} from '../domain';
import { announceLeg, announceRoster } from './announcements';
import { objectToChampion } from './champions';
import { mapOf } from './key_value_lists';
import { changeLineup, changeSideList } from './lineup';
import { findLock } from './lineup_objections';
import {
  findManagedLeague,
  findOwnLeague,
  findRoster,
  isCommissioner,
  isOwnedBy,
  legRecord,
  rosterRecord,
} from './state';
import type { LeagueState, Roster } from './types';
import { reseedPlayoffs } from './weeks';

interface RosterChange<Arguments> {
  world: World;
  state: LeagueState;
  roster: Roster;
  person: Person;
  args: Arguments;
}

/**
 * `owner` shuts out a commissioner who does not own the team, and `commissioner` shuts out an
 * owner without that role; `either` admits both.
 */
type Right = 'owner' | 'commissioner' | 'either';

/** A change of a team by those who own it, unless the right to it lies elsewhere. */
export const byOwner =
  <Arguments>(
    change: (details: RosterChange<Arguments>) => unknown,
    rightTo: (args: Arguments) => Right = () => 'owner',
  ): Resolver =>
  (_parent, args, context: Context) => {
    const { world } = context;
    const person = requireUser(context);
    const state = findOwnLeague(world, args.league_id, person);
    const roster = findRoster(state, args.roster_id);
    // The right may depend on the arguments: the same taxi mutation belongs to the owner without
    // `force` and to a commissioner with it.
    const right = rightTo(args);
    const isAllowed =
      (right !== 'owner' && isCommissioner(state, person)) ||
      (right !== 'commissioner' && isOwnedBy(roster, person.user_id));
    if (!isAllowed) {
      const whose = right === 'commissioner' ? 'a commissioner' : 'the owner of the team';
      throw new Refusal(`Only ${whose} may do this.`, 'forbidden');
    }
    // A callback that returns nothing gets the roster as its answer; those that change a leg
    // return the leg's record instead.
    return change({ world, state, roster, person, args }) ?? rosterRecord(world, roster);
  };

/** A commissioner's change of one setting of some teams; without a value it goes. */
const changeSettings =
  <Arguments>(
    name: string,
    choose: (args: Arguments, roster: Roster) => number | null | undefined,
    follow?: (world: World, state: LeagueState) => void,
  ): Resolver =>
  (_parent, args, context: Context) => {
    const { world } = context;
    const state = findManagedLeague(world, args.league_id, requireUser(context));
    const rosters = [...state.rosters.values()];
    for (const roster of rosters) {
      // The old value is dropped for every team first, so a team the request does not mention
      // loses the setting instead of keeping a stale one.
      const { [name]: _old, ...settings } = roster.settings;
      // For ids [3, 7] and values [1, 2], team 7 gets 2. Team 5 is not listed, `indexOf` gives -1,
      // and the undefined found there removes its setting. A value of 0 is kept, as only null and
      // undefined count as missing.
      const value = choose(args, roster);
      roster.settings = value == null ? settings : { ...settings, [name]: value };
      announceRoster(world, roster);
    }
    // Runs once, after the last team, because `reseedPlayoffs` needs all the new ranks together.
    follow?.(world, state);
    return rosters.map((roster) => rosterRecord(world, roster));
  };

/** The value that stands where the roster's id stands in the list beside it. */
const valueBeside = (rosterIds: number[] = [], values: number[] = [], { roster_id }: Roster) =>
  values[rosterIds.indexOf(roster_id)];

interface LegArguments {
  round: number;
  starters?: string[];
  starters_games?: Record<string, string>;
}

function findLeg({ legs }: LeagueState, week: number, roster: Roster) {
  const leg = legs.get(week)?.get(roster.roster_id);
  if (!leg) throw new Refusal(`There is no matchup in week ${week}.`, 'not_found');
  return leg;
}

const updateLeg = (isForced: boolean): Resolver =>
  byOwner<LegArguments>(
    ({ world, state, roster, args }) => {
      // Fetched first, so a week without a matchup is refused before the lineup changes.
      const leg = findLeg(state, args.round, roster);
      changeLineup(
        world,
        state,
        roster,
        args.round,
        args.starters ?? [],
        isForced,
        args.starters_games,
      );
      return legRecord(world, leg);
    },
    ({ starters_games: games }) => {
      if (isForced) return 'commissioner';
      // In his editor of lineups, a commissioner picks games the way their owner does.
      return games ? 'either' : 'owner';
    },
  );

const chooseChampion = (list: 'picks' | 'bans'): Resolver =>
  byOwner<{ round: number; position: string; hero_id: string }>(
    ({ world, state, roster, args }) => {
      const { sport, roster_positions: slots, settings } = state.league;
      if (!isLeagueOfLegends(sport) || !slots.includes(args.position)) {
        throw new Refusal(`This league has no champions at ${args.position}.`, 'invalid_request');
      }
      const leg = findLeg(state, args.round, roster);
      // The present week is still open: with `settings.leg` at 5, round 4 is refused and round 5
      // goes on.
      if (args.round < settings.leg) throw new Refusal(`Week ${args.round} is over.`);
      refuseIf(objectToChampion(world, state, leg, list, args.position));
      // Each list holds one champion for a position, so a second choice there replaces the first
      // and leaves the other positions alone.
      leg[list] = { ...leg[list], [args.position]: args.hero_id };
      announceLeg(world, leg);
      return legRecord(world, leg);
    },
  );

export const rosterMutations: Record<string, Resolver> = {
  // These two have no forced form: a commissioner who edits somebody's team sends them as they are.
  roster_update_starters: byOwner<{ starters?: string[] }>(
    ({ world, state, roster, person, args }) => {
      // `either` has already let in only owners and commissioners, so whoever does not own the
      // team is a commissioner, and his change is forced. A commissioner's change to his own team
      // is not.
      const isForced = !isOwnedBy(roster, person.user_id);
      changeLineup(world, state, roster, state.league.settings.leg, args.starters ?? [], isForced);
    },
    () => 'either',
  ),

  roster_update_reserve: byOwner<{ reserve?: string[] }>(
    ({ world, state, roster, person, args }) => {
      // For a commissioner the condition ends at its first half, and the lock is not looked up.
      refuseIf(!isCommissioner(state, person) && findLock(world, state, roster, 'reserve'));
      changeSideList(world, state, roster, 'reserve', args.reserve ?? []);
    },
    () => 'either',
  ),

  roster_update_taxi: byOwner<{ taxi?: string[]; force?: boolean }>(
    ({ world, state, roster, args }) =>
      changeSideList(world, state, roster, 'taxi', args.taxi ?? [], args.force),
    ({ force }) => (force ? 'commissioner' : 'owner'),
  ),

  update_matchup_leg: updateLeg(false),
  force_update_matchup_leg: updateLeg(true),
  add_matchup_leg_pick: chooseChampion('picks'),
  add_matchup_leg_ban: chooseChampion('bans'),

  roster_set_keepers: byOwner<{ keepers?: string[] }>(
    ({ world, state, roster, person, args: { keepers = [] } }) => {
      const draft = world.drafts.get(state.league.draft_id ?? '')?.draft;
      const isLate = areKeepersFixed(state.league, draft?.start_time, world.now());
      refuseIf(isLate && !isCommissioner(state, person) && 'The keeper deadline has passed.');
      // Without a setting one keeper is allowed; a limit of 0 stays 0, since `??` replaces only
      // null and undefined.
      if (keepers.length > (state.league.settings.max_keepers ?? 1)) {
        throw new Refusal('These are more keepers than the league allows.', 'refused');
      }
      // An empty list passes and clears the keepers. The list is stored only after all checks, so
      // a refused one leaves the old keepers standing.
      if (!keepers.every((id) => roster.players.includes(id))) {
        throw new Refusal('Only players of the team can be kept.', 'refused');
      }
      roster.keepers = keepers;
      announceRoster(world, roster);
    },
    () => 'either',
  ),

  configure_divisions: changeSettings<{ roster_ids?: number[]; roster_divisions?: number[] }>(
    'division',
    (args, roster) => valueBeside(args.roster_ids, args.roster_divisions, roster),
  ),
  remove_divisions: changeSettings('division', () => undefined),
  league_update_custom_standings: changeSettings<{ k_rank_map?: number[]; v_rank_map?: number[] }>(
    'rank',
    (args, roster) => valueBeside(args.k_rank_map, args.v_rank_map, roster),
    reseedPlayoffs,
  ),

  roster_update_metadata: byOwner<{ k_metadata?: string[]; v_metadata?: string[] }>(
    ({ world, state, roster, args }) => {
      // `Object.assign` below writes into the same object, so the old values have to be copied
      // first for the happening to show a difference.
      const before = { ...roster.metadata };
      Object.assign(roster.metadata, mapOf(args.k_metadata, args.v_metadata));
      announceRoster(world, roster);
      world.tell('roster_metadata_changed', { state, roster, before });
    },
  ),

  roster_update_settings: (_parent, args, context) => {
    const { world } = context;
    const state = findManagedLeague(world, args.league_id, requireUser(context));
    const roster = findRoster(state, args.roster_id);
    // The values sent are merged into the settings and other keys stay, unlike in
    // `changeSettings`, where leaving a team out removes its value.
    Object.assign(roster.settings, mapOf(args.k_settings, args.v_settings));
    announceRoster(world, roster);
    return rosterRecord(world, roster);
  },
};
