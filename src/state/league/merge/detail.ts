/*
 * Puts what a league's tabs show into the league state, either replacing or only filling.
 * setDetail passes the state through members, rosters, weeks, transactions and playoffs, each step
 * building on the result of the one before. fillDetail takes the same path but first sifts out
 * what the given state already holds.
 */
import { withEntry } from '@/utils/records';
import type { LeagueState } from '../state';
import type { LeagueUser, Matchup, Playoffs, Roster, Transaction } from '../types';
import { mergeWeekLegs, setWeekLegs } from './matchups';
import { setMembers } from './members';
import { setRosters } from './rosters';
import { mergeTransactions } from './transactions';

/** What a league's tabs open with. */
export interface LeagueDetail {
  leagueId: string;
  users: readonly LeagueUser[];
  rosters: readonly Roster[];
  transactions: readonly Transaction[];
  /** Week → legs. */
  matchups: Readonly<Record<string, readonly Matchup[]>>;
  playoff?: Playoffs;
}

export const setUsersAndRosters = (
  state: LeagueState,
  { leagueId, users, rosters }: Pick<LeagueDetail, 'leagueId' | 'users' | 'rosters'>,
): LeagueState => setRosters(setMembers(state, leagueId, users), leagueId, rosters);

/**
 * Object keys are strings, hence Number(round). A week that matchups does not name is not passed
 * on at all.
 */
export const setWeeks = (
  state: LeagueState,
  { leagueId, matchups }: Pick<LeagueDetail, 'leagueId' | 'matchups'>,
): LeagueState =>
  Object.entries(matchups).reduce(
    (next, [round, legs]) => setWeekLegs(next, leagueId, Number(round), legs),
    state,
  );

/**
 * A missing playoff keeps the one held so far; it does not clear it.
 */
function setPlayoffs(state: LeagueState, leagueId: string, playoff?: Playoffs): LeagueState {
  if (!playoff) return state;
  return { ...state, playoffsInLeague: withEntry(state.playoffsInLeague, leagueId, playoff) };
}

export function setDetail(state: LeagueState, detail: LeagueDetail): LeagueState {
  const { leagueId, transactions, playoff } = detail;
  const withTeams = setWeeks(setUsersAndRosters(state, detail), detail);
  return setPlayoffs(mergeTransactions(withTeams, leagueId, transactions), leagueId, playoff);
}

/** The device's copy only fills gaps: whatever the store holds already is newer. */
export function fillDetail(state: LeagueState, detail: LeagueDetail): LeagueState {
  const { leagueId, users, rosters, transactions, matchups, playoff } = detail;
  const weeks = state.matchupsInLeagueMap[leagueId];
  // An empty list in the store counts as held too, since an empty array is truthy.
  const withTeams = setUsersAndRosters(state, {
    leagueId,
    users: state.usersInLeague[leagueId] ? [] : users,
    rosters: state.rostersInLeague[leagueId] ? [] : rosters,
  });
  // Chosen leg by leg, not by week: if the store has only roster 2 of week 5, the copy still
  // supplies roster 3 of that week.
  const withLegs = mergeWeekLegs(
    withTeams,
    leagueId,
    Object.values(matchups)
      .flat()
      .filter(({ round, roster_id }) => !weeks?.[round]?.[roster_id]),
  );
  const next = mergeTransactions(
    withLegs,
    leagueId,
    transactions.filter(({ transaction_id }) => !state.transactionsMap[transaction_id]),
  );
  return setPlayoffs(next, leagueId, state.playoffsInLeague[leagueId] ?? playoff);
}
