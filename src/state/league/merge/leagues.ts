import { LEAGUE_STATUS } from '@/constants/league';
import { isGreaterThan } from '@/utils/ids';
import { type ById, keepEqual, mergeRecord, withEntry, withoutEntry } from '@/utils/records';
import type { ReadMark } from '../../read_receipt';
import type { LeagueState } from '../state';
import type { League, LeagueWithTeams } from '../types';
import { clearWeeks, mergeWeekLegs } from './matchups';
import { setMembers } from './members';
import { clearRosters, setRosters } from './rosters';

/** Fields of the slice that hold something for each league under its id. */
const MAPS_BY_LEAGUE = [
  'leaguesMap',
  'usersInLeague',
  'userIdsInLeague',
  'usersInLeagueMap',
  'leagueUsersGlobalMetadataMap',
  'rostersInLeague',
  'rosterIdsInLeague',
  'rostersInLeagueMap',
  'userRosterInLeagueMap',
  'matchupsInLeagueMap',
  'rosterMatchupInLeagueMap',
  'rosterMatchupsInLeague',
  'pendingLineups',
  'transactionsInLeague',
  'transactionsCountInLeague',
  'playoffsInLeague',
  'leaguePlayersStatusMap',
  'leaguePlayersWaiverStatusMap',
  'draftPickTradesInLeague',
  'draftsInLeague',
  'playersInLeague',
  'playersMapInLeague',
  'tournamentPicksInLeague',
  'allTournamentPicksInLeague',
  'manualLeagueHistoryMap',
] as const satisfies readonly (keyof LeagueState)[];

/** The user's whole list: what it no longer names leaves the store. */
export function setLeagues(
  state: LeagueState,
  answers: readonly (Partial<LeagueWithTeams> | null)[],
): LeagueState {
  const received = answers.filter((answer) => answer?.league_id) as LeagueWithTeams[];
  const ids = [...new Set(received.map((league) => league.league_id))];
  const remaining = state.leagues
    .filter((id) => !ids.includes(id))
    .reduce((next, id) => dropLeague(next, id), state);
  return withLeagueIndexes(received.reduce(foldLeague, remaining), ids);
}

/** Takes a league into the user's list, in which no league stands beside its own next season. */
export function mergeLeague(
  state: LeagueState,
  answer: Partial<LeagueWithTeams> | null | undefined,
): LeagueState {
  if (!answer?.league_id || typeof answer.league_id !== 'string') return state;
  const league = answer as LeagueWithTeams;
  const next = foldLeague(state, league);
  const ids = [...new Set([...state.leagues, league.league_id])];
  const renewed = new Set(ids.map((id) => next.leaguesMap[id]?.previous_league_id));
  return withLeagueIndexes(
    next,
    ids.filter((id) => !renewed.has(id)),
  );
}

/** Holds a league's record, and leaves it in the user's list or out of it. */
export const holdLeague = (state: LeagueState, league: Partial<LeagueWithTeams>) =>
  withLeagueIndexes(foldLeague(state, league as LeagueWithTeams), state.leagues);

/** Changes a league that the store holds; news about any other league is ignored. */
export function changeLeague(
  state: LeagueState,
  leagueId: string | undefined,
  change: Partial<League>,
): LeagueState {
  if (!leagueId || !state.leaguesMap[leagueId]) return state;
  return holdLeague(state, { ...change, league_id: leagueId });
}

/** The user's mark in a league's chat only moves forward. */
export const moveReadMarks = (state: LeagueState, marks: readonly ReadMark[]) =>
  marks.reduce(
    (held, { parentId, messageId }) =>
      isGreaterThan(messageId, held.leaguesMap[parentId]?.last_read_id)
        ? changeLeague(held, parentId, { last_read_id: messageId })
        : held,
    state,
  );

export function removeLeague(state: LeagueState, leagueId: string | undefined): LeagueState {
  if (!leagueId || !state.leaguesMap[leagueId]) return state;
  return withLeagueIndexes(
    dropLeague(state, leagueId),
    state.leagues.filter((id) => id !== leagueId),
  );
}

export function setDisplayOrder(state: LeagueState, orderMap: ById<number>): LeagueState {
  return Object.entries(orderMap).reduce(
    (next, [leagueId, position]) => changeLeague(next, leagueId, { display_order: position }),
    state,
  );
}

/** Numbered leagues first, by number; the others after them; negative numbers are hidden. */
function sortActiveLeagues(ids: readonly string[], leaguesMap: ById<League>): readonly string[] {
  const position = (id: string) => leaguesMap[id].display_order ?? Number.POSITIVE_INFINITY;
  return ids
    .filter((id) => position(id) >= 0)
    .sort((first, second) =>
      position(first) === position(second) ? 0 : position(first) - position(second),
    );
}

/** A league that goes back to its draft before a week was scored gets a new schedule. */
const startsOver = (held: League | undefined, { status, settings }: League) =>
  held?.status === LEAGUE_STATUS.IN_SEASON &&
  status === LEAGUE_STATUS.PRE_DRAFT &&
  !settings.last_scored_leg;

function foldLeague(state: LeagueState, answer: LeagueWithTeams): LeagueState {
  const { users, rosters, ...record } = answer;
  const leagueId = record.league_id;
  const held = state.leaguesMap[leagueId];
  // Whoever reads a league counts on its settings, whatever an event has left out.
  const league = mergeRecord(held, {
    ...record,
    settings: record.settings ?? held?.settings ?? {},
  });
  let next: LeagueState = { ...state, leaguesMap: withEntry(state.leaguesMap, leagueId, league) };
  if (startsOver(held, league)) next = clearWeeks(next, leagueId);
  if (users) next = setMembers(next, leagueId, users);
  if (rosters) next = setRosters(next, leagueId, rosters);
  if (record.matchup_legs) next = mergeWeekLegs(next, leagueId, record.matchup_legs);
  return next;
}

function dropLeague(state: LeagueState, leagueId: string): LeagueState {
  const next = clearRosters(state, leagueId);
  const maps = MAPS_BY_LEAGUE.map((field) => [field, withoutEntry<unknown>(next[field], leagueId)]);
  const transactionIds = state.transactionsInLeague[leagueId] ?? [];
  const transactionsMap = transactionIds.reduce(withoutEntry, state.transactionsMap);
  return { ...next, ...Object.fromEntries(maps), transactionsMap };
}

function withLeagueIndexes(state: LeagueState, leagues: readonly string[]): LeagueState {
  const numberOfLeagues: Record<string, number> = {};
  const numberOfLeaguesForSeason: Record<string, Record<string, number>> = {};
  for (const id of leagues) {
    const { sport, season } = state.leaguesMap[id];
    numberOfLeagues[sport] = (numberOfLeagues[sport] ?? 0) + 1;
    numberOfLeaguesForSeason[sport] ??= {};
    numberOfLeaguesForSeason[sport][season] = (numberOfLeaguesForSeason[sport][season] ?? 0) + 1;
  }
  return {
    ...state,
    ...keepEqual(
      {
        leagues: state.leagues,
        sortedActiveLeagues: state.sortedActiveLeagues,
        numberOfLeagues: state.numberOfLeagues,
        numberOfLeaguesForSeason: state.numberOfLeaguesForSeason,
      },
      {
        leagues,
        sortedActiveLeagues: sortActiveLeagues(leagues, state.leaguesMap),
        numberOfLeagues,
        numberOfLeaguesForSeason,
      },
    ),
  };
}
