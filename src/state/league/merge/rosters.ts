import { type ById, indexBy, keepEqual, withEntry } from '@/utils/records';
import type { LeagueState } from '../state';
import type { Roster } from '../types';
import {
  type LineupChange,
  type LineupStep,
  mergeAnswer,
  mergeAnswers,
  type Pending,
} from './lineups';

export type RosterAnswer = Partial<Roster> & Pick<Roster, 'roster_id'>;

/**
 * Replaces the rosters of a league; those in both lists keep the fields that are not new. Every
 * league has rosters: an empty list is an answer that failed, and changes nothing.
 */
export function setRosters(
  state: LeagueState,
  leagueId: string,
  answers: readonly RosterAnswer[],
): LeagueState {
  if (!answers.length) return state;
  const held = state.rostersInLeagueMap[leagueId];
  const [rosters, { pendingLineups }] = mergeAnswers(state, { leagueId }, held, answers);
  return withRosters({ ...state, pendingLineups }, leagueId, rosters);
}

export const clearRosters = (state: LeagueState, leagueId: string) =>
  withRosters(state, leagueId, []);

/** Adds a roster, or merges the returned fields into the held one. */
export function mergeRoster(
  state: LeagueState,
  leagueId: string,
  answer: RosterAnswer | null | undefined,
): LeagueState {
  if (!answer?.roster_id) return state;
  const owner = { leagueId, rosterId: answer.roster_id };
  const held = state.rostersInLeagueMap[leagueId]?.[answer.roster_id];
  return withRoster(state, leagueId, held, mergeAnswer(state, owner, held, answer));
}

export function mergeRosters(
  state: LeagueState,
  leagueId: string,
  answers: readonly RosterAnswer[],
): LeagueState {
  return answers.reduce<LeagueState>((next, answer) => mergeRoster(next, leagueId, answer), state);
}

export const removeRoster = (state: LeagueState, leagueId: string, rosterId: number) =>
  withRosters(
    state,
    leagueId,
    (state.rostersInLeague[leagueId] ?? []).filter((roster) => roster.roster_id !== rosterId),
  );

/** Carries out one step of a change to a roster's lineup. */
export const changeRosterLineup =
  (step: LineupStep) =>
  (state: LeagueState, change: LineupChange & { roster?: Partial<Roster> | null }): LeagueState => {
    const { leagueId, rosterId, roster } = change;
    const held = state.rostersInLeagueMap[leagueId]?.[rosterId];
    return held ? withRoster(state, leagueId, held, step(state, change, held, roster)) : state;
  };

function withRoster(
  state: LeagueState,
  leagueId: string,
  held: Roster | undefined,
  [roster, { pendingLineups }]: [Roster, Pending],
): LeagueState {
  const rosters = state.rostersInLeague[leagueId] ?? [];
  return withRosters(
    { ...state, pendingLineups },
    leagueId,
    held ? rosters.map((other) => (other === held ? roster : other)) : [...rosters, roster],
  );
}

/** The one place that stores rosters: every index over them follows here. */
function withRosters(
  state: LeagueState,
  leagueId: string,
  rosters: readonly Roster[],
): LeagueState {
  const before = state.rostersInLeague[leagueId];
  const list = keepEqual(before, rosters);
  if (list === before) return state;
  const follow = <Value>(map: ById<Value>, value: Value) =>
    withEntry(map, leagueId, keepEqual(map[leagueId], value));
  return {
    ...state,
    rostersInLeague: withEntry(state.rostersInLeague, leagueId, list),
    rostersInLeagueMap: withEntry(
      state.rostersInLeagueMap,
      leagueId,
      indexBy(list, (roster) => roster.roster_id),
    ),
    rosterIdsInLeague: follow(
      state.rosterIdsInLeague,
      list.map((roster) => roster.roster_id),
    ),
    userRosterInLeagueMap: follow(state.userRosterInLeagueMap, indexOwners(list)),
  };
}

/**
 * User → his roster; an owned one counts before a co-owned one. Where somebody owns several, every
 * owner has a list and co-owners are left out.
 */
function indexOwners(rosters: readonly Roster[]): ById<number | readonly number[]> {
  const owned: Record<string, number[]> = {};
  const coOwned: Record<string, number> = {};
  for (const { owner_id, co_owners, roster_id } of rosters) {
    if (!owner_id) continue;
    owned[owner_id] ??= [];
    owned[owner_id].push(roster_id);
    for (const user of co_owners ?? []) coOwned[user] = roster_id;
  }
  if (Object.values(owned).some((ids) => ids.length > 1)) return owned;
  const single = Object.entries(owned).map(([user, [rosterId]]) => [user, rosterId]);
  return { ...coOwned, ...Object.fromEntries(single) };
}
