/*
 * Stores the weekly legs of a league's rosters and, derived from them, who plays whom. Replacing a
 * week, merging answers, filing points, changing a lineup and removing a leg all end in withWeek,
 * which writes legs and pairs together; clearWeeks drops them for the whole league. Pending
 * lineups come back from the helpers in lineups beside the legs, and are put into the state before
 * withWeek gets it.
 */
import { type ById, indexBy, keepEqual, withEntry, withoutEntry } from '@/utils/records';
import type { LeagueState } from '../state';
import type { Matchup } from '../types';
import {
  type LineupChange,
  type LineupStep,
  mergeAnswer,
  mergeAnswers,
  type Pending,
} from './lineups';

export type LegAnswer = Partial<Matchup> & Pick<Matchup, 'roster_id'>;

export type LegPoints = Pick<
  Matchup,
  'league_id' | 'round' | 'roster_id' | 'points' | 'proj_points' | 'max_points'
>;

/** Replaces the legs of one week; legs in both lists keep the fields that are not new. */
export function setWeekLegs(
  state: LeagueState,
  leagueId: string,
  round: number,
  answers: readonly LegAnswer[],
): LeagueState {
  // An empty answer leaves the held week as it is; clearWeeks is the way to drop a league's legs.
  if (!answers.length) return state;
  const held = state.matchupsInLeagueMap[leagueId]?.[round];
  const [legs, { pendingLineups }] = mergeAnswers(state, { leagueId, round }, held, answers);
  const week = indexBy(legs, (leg) => leg.roster_id);
  return withWeek({ ...state, pendingLineups }, leagueId, round, week);
}

export const clearWeeks = (state: LeagueState, leagueId: string): LeagueState => ({
  ...state,
  matchupsInLeagueMap: withoutEntry(state.matchupsInLeagueMap, leagueId),
  rosterMatchupInLeagueMap: withoutEntry(state.rosterMatchupInLeagueMap, leagueId),
  rosterMatchupsInLeague: withoutEntry(state.rosterMatchupsInLeague, leagueId),
});

/** Merges some legs, each into its own week. */
export function mergeWeekLegs(
  state: LeagueState,
  leagueId: string,
  answers: readonly (LegAnswer | null)[],
): LeagueState {
  // Each merge starts from the result of the one before, so two legs of the same week both stay.
  // Null answers and those without a round are passed over, as there is no week to file them
  // under.
  return answers.reduce<LeagueState>(
    (next, answer) => (answer?.round ? mergeLeg(next, leagueId, answer.round, answer) : next),
    state,
  );
}

/** Points alone make no leg: those of a week that has been let go meanwhile are dropped. */
export const mergePoints = (state: LeagueState, { legs }: { legs: readonly LegPoints[] }) =>
  legs.reduce((next, leg) => {
    const { league_id: leagueId, round, roster_id: rosterId } = leg;
    const isHeld = findLeg(next, { leagueId, round, rosterId });
    return isHeld ? mergeLeg(next, leagueId, round, leg) : next;
  }, state);

/** Carries out one step of a change to the starters of one week's leg. */
export const changeLegLineup =
  (step: LineupStep) =>
  (
    state: LeagueState,
    change: LineupChange & { round: number; matchupLeg?: Partial<Matchup> | null },
  ): LeagueState => {
    const held = findLeg(state, change);
    // A leg that isn't held is not created here: the step needs one to work on, so the state comes
    // back untouched.
    return held ? withLeg(state, change, step(state, change, held, change.matchupLeg)) : state;
  };

interface LegPlace {
  leagueId: string;
  round: number;
  rosterId: number;
}

export function removeLeg(
  state: LeagueState,
  { leagueId, round, rosterId }: LegPlace,
): LeagueState {
  const week = state.matchupsInLeagueMap[leagueId]?.[round];
  return week ? withWeek(state, leagueId, round, withoutEntry(week, rosterId)) : state;
}

function findLeg(state: LeagueState, { leagueId, round, rosterId }: LegPlace): Matchup | undefined {
  return state.matchupsInLeagueMap[leagueId]?.[round]?.[rosterId];
}

function mergeLeg(
  state: LeagueState,
  leagueId: string,
  round: number,
  answer: LegAnswer,
): LeagueState {
  const place = { leagueId, round, rosterId: answer.roster_id };
  return withLeg(state, place, mergeAnswer(state, place, findLeg(state, place), answer));
}

function withLeg(
  state: LeagueState,
  { leagueId, round, rosterId }: LegPlace,
  [leg, { pendingLineups }]: [Matchup, Pending],
): LeagueState {
  // The first leg to arrive for a week starts from an empty one.
  const week = state.matchupsInLeagueMap[leagueId]?.[round] ?? {};
  return withWeek({ ...state, pendingLineups }, leagueId, round, withEntry(week, rosterId, leg));
}

function withWeek(
  state: LeagueState,
  leagueId: string,
  round: number,
  legs: ById<Matchup>,
): LeagueState {
  const weeks = state.matchupsInLeagueMap[leagueId] ?? {};
  // An equal week keeps its old object, and the state is returned as it came in, including any
  // pendingLineups the caller has just put there. Readers that compare by identity then see no
  // change in the legs.
  const week = keepEqual(weeks[round], legs);
  if (week === weeks[round]) return state;
  const opponents = state.rosterMatchupInLeagueMap[leagueId] ?? {};
  const paired = keepEqual(opponents[round], pairOpponents(Object.values(week)));
  return {
    ...state,
    matchupsInLeagueMap: withEntry(
      state.matchupsInLeagueMap,
      leagueId,
      withEntry(weeks, round, week),
    ),
    rosterMatchupInLeagueMap: withEntry(
      state.rosterMatchupInLeagueMap,
      leagueId,
      withEntry(opponents, round, paired),
    ),
  };
}

/** Roster → the roster whose leg has the same matchup id; a free week has none. */
function pairOpponents(legs: readonly Matchup[]): ById<number> {
  const opponents: Record<string, number> = {};
  // Holds the first leg of a matchup until the second one finds it, and then both directions are
  // written. Rosters 1 and 4 in matchup 2 give 1 → 4 and 4 → 1; a leg whose partner isn't listed
  // gets no entry.
  const waiting = new Map<number, number>();
  for (const { matchup_id, roster_id } of legs) {
    // Catches undefined as well as null. Without this, free rosters would be paired with one
    // another under the same missing id.
    if (matchup_id == null) continue;
    const other = waiting.get(matchup_id);
    if (other === undefined) {
      waiting.set(matchup_id, roster_id);
    } else {
      opponents[other] = roster_id;
      opponents[roster_id] = other;
    }
  }
  return opponents;
}
