import { Refusal, type Resolver, refuseIf, requireUser, type World } from '../domain';
import { createRandom } from '../random';
import { announceLeg } from './announcements';
import { followCorrection } from './corrections';
import { scoreLeg } from './scoring';
import { findManagedLeague, legRecord } from './state';
import type { LeagueState, MatchupLeg } from './types';
import { followNewOpponents, legsOf, upToDate } from './weeks';

declare module '../domain' {
  interface Happenings {
    /** A commissioner has set a leg's points by hand, or given it back its own. */
    score_overridden: { state: LeagueState; leg: MatchupLeg };
  }
}

interface WeekArguments {
  league_id: string;
  round: number;
}

/** A commissioner's change of the legs of a week, of which the league and its table hear. */
const changeWeek =
  <Arguments extends WeekArguments>(
    change: (
      legs: Map<number, MatchupLeg>,
      args: Arguments,
      world: World,
      state: LeagueState,
    ) => void,
    answer: (legs: MatchupLeg[], world: World) => unknown = () => true,
  ): Resolver =>
  (_parent, args, context) => {
    const { world } = context;
    const state = findManagedLeague(world, args.league_id, requireUser(context));
    const week: number = args.round;
    const legs = state.legs.get(week);
    if (!legs) throw new Refusal(`There is no matchup in week ${week}.`, 'not_found');
    for (const leg of legs.values()) upToDate(world, state, leg);
    change(legs, args, world, state);
    for (const leg of legs.values()) announceLeg(world, leg);
    followCorrection(world, state, week);
    return answer([...legs.values()], world);
  };

const asRecords = (legs: MatchupLeg[], world: World) => legs.map((leg) => legRecord(world, leg));

function findLeg(legs: Map<number, MatchupLeg>, rosterId: number): MatchupLeg {
  const leg = legs.get(rosterId);
  if (!leg) throw new Refusal('This team has no matchup in that week.', 'not_found');
  return leg;
}

export const scheduleMutations: Record<string, Resolver> = {
  update_matchup_leg_custom_points: changeWeek<
    WeekArguments & { roster_id: number; custom_points?: number | null }
  >((legs, args, world, state) => {
    const leg = findLeg(legs, args.roster_id);
    leg.custom_points = args.custom_points ?? null;
    world.tell('score_overridden', { state, leg });
  }),

  update_opponents: changeWeek<WeekArguments & { roster_ids?: number[]; matchup_ids?: number[] }>(
    (legs, { round, roster_ids: rosterIds = [], matchup_ids: matchupIds = [] }, world, state) => {
      if (rosterIds.length !== matchupIds.length) {
        throw new Refusal('Every team needs a matchup.', 'invalid_request');
      }
      const changed = rosterIds.map((rosterId) => findLeg(legs, rosterId));
      for (const [index, leg] of changed.entries()) leg.matchup_id = matchupIds[index];
      followNewOpponents(world, state, round);
    },
    asRecords,
  ),

  /** Draws the matchups anew for all weeks of the regular season that are not over. */
  randomize_opponents: (_parent, args, context) => {
    const { world } = context;
    const state = findManagedLeague(world, args.league_id, requireUser(context));
    const { last_scored_leg: lastScored = 0, playoff_week_start: playoffs } = state.league.settings;
    const weeks = [...state.legs.keys()].filter(
      (week) => week > lastScored && (!playoffs || week < playoffs),
    );
    refuseIf(weeks.length === 0 && 'There are no matchups left to draw.');
    const random = createRandom(world.nextId());
    return weeks.flatMap((week) => {
      const legs = legsOf(world, state, week);
      const places = legs
        .map(({ matchup_id }) => ({ matchup_id, order: random() }))
        .sort((first, second) => first.order - second.order);
      for (const [index, leg] of legs.entries()) leg.matchup_id = places[index].matchup_id;
      followNewOpponents(world, state, week);
      for (const leg of legs) announceLeg(world, leg);
      return asRecords(legs, world);
    });
  },

  recalculate_matchup_scoring: changeWeek((legs, _args, world, state) => {
    for (const leg of legs.values()) scoreLeg(world, state, leg);
  }),
};
