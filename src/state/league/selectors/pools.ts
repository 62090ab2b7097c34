import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { countOpenGames, getFirstOpenRound, rankPoolEntries } from '@/rules/league';
import { NO_ENTRIES, selectLeague, selectMembersById, selectRosters } from './inputs';

type PoolView = [
  state: RootState,
  leagueId: string,
  userId: string | undefined,
  finalTotal?: number,
];

/** Nobody has won before the tournament has begun, whatever total is given. */
function selectFinalTotal(...[state, leagueId, , finalTotal = 0]: PoolView): number {
  const pool = selectLeague(state, leagueId);
  const { season = '', season_type, week = 0 } = state.sportInfo[pool?.sport ?? ''] ?? {};
  const isEarlier = !!pool && pool.season < season;
  const hasBegun = season_type === 'off' || (season_type === 'post' && week >= 1);
  return isEarlier || hasBegun ? finalTotal : 0;
}

/** A pool's table, without the entries of people who have left. `finalTotal` is 0 until the final is over. */
export const getBracketStandingsData = createSelector(
  [selectRosters, selectMembersById, (...[, , userId]: PoolView) => userId, selectFinalTotal],
  (rosters, members, userId, finalTotal) => {
    const all = rankPoolEntries(
      rosters.filter(({ owner_id }) => members[owner_id ?? '']),
      finalTotal,
    );
    const ownIds = new Set(
      rosters.filter(({ owner_id }) => owner_id === userId).map(({ roster_id }) => roster_id),
    );
    return {
      all,
      own: all.filter(({ rosterId }) => ownIds.has(rosterId)),
      others: all.filter(({ rosterId }) => !ownIds.has(rosterId)),
    };
  },
);

type EntryInWeek = [state: RootState, leagueId: string, rosterId: number | undefined, week: number];

/** Of the games that can be picked in that week of the tournament. */
export const getBracketPicksProgressData = createSelector(
  [
    (...[{ league }, leagueId, rosterId]: EntryInWeek) =>
      league.tournamentPicksInLeague[leagueId]?.[rosterId ?? ''] ?? NO_ENTRIES,
    selectLeague,
    (...[, , , week]: EntryInWeek) => week,
  ],
  (picks, pool, week) => ({
    currentNumPicked: Object.values(picks).filter(
      ({ round }) => !pool || round >= getFirstOpenRound(pool, week),
    ).length,
    currentTotalPicks: pool ? countOpenGames(pool, week) : 0,
  }),
);
