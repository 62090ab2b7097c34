/*
 * Reads a league's transactions, one player's moves and the traded future picks into the store.
 * The two league-wide lists are cached queries, and `reloadMoves` dispatches both with nothing but
 * the league id, so their defaults must go on meaning the full list. Each filter and the limit are
 * part of the transactions' query key, so differently filtered lists do not share a cache entry.
 */
import { type CacheTimes, cachedQuery, prepareQuery } from '@/core/api';
import { serverOperation } from '@/core/store';
import { draftPicksField } from '../requests/draft_picks';
import { transactionsByPlayerRequest, transactionsField } from '../requests/transactions';

/** An empty filter lets everything through. */
export const getAllLeagueTransactions = (
  leagueId: string,
  rosterIds: readonly number[] = [],
  types: readonly string[] = [],
  legs: readonly number[] = [],
  statuses: readonly string[] = [],
  limit?: number,
  times?: CacheTimes,
) =>
  cachedQuery({
    query: prepareQuery('league_transactions_filtered', {
      transactions: transactionsField(leagueId, { rosterIds, types, legs, statuses, limit }),
    }),
    queryKey: ['league_transactions_filtered', leagueId, rosterIds, types, legs, statuses, limit],
    ...times,
    // The action carries the league but not the filters, so a reducer cannot tell from it whether
    // the list is a full or a filtered one.
    completed: ({ transactions = [] }) => ({
      type: 'league/GET_LEAGUE_TRANSACTIONS_COMPLETED',
      transactions,
      leagueId,
    }),
    failed: { type: 'league/GET_LEAGUE_TRANSACTIONS_ERROR' },
  });

/** A player's moves in the league and in its earlier seasons, the latest first. */
export const getTransactionsByPlayer = (
  leagueId: string,
  playerId: string,
  page: { limit?: number; offset?: number } = {},
) =>
  serverOperation({
    // `page` is spread in as it is: `{ limit: 20, offset: 40 }` adds both values, while the
    // default adds neither and leaves the extent to the server.
    request: () =>
      transactionsByPlayerRequest({ league_id: leagueId, player_id: playerId, ...page }),
    completed: (transactions = []) => ({
      type: 'league/GET_LEAGUE_TRANSACTIONS_BY_PLAYER_COMPLETED',
      leagueId,
      playerId,
      transactions,
    }),
    failed: { type: 'league/GET_LEAGUE_TRANSACTIONS_BY_PLAYER_ERROR', playerId },
  });

/** The future picks that have changed hands. */
export const getLeagueDraftPicks = (leagueId: string, times?: CacheTimes) =>
  cachedQuery({
    query: prepareQuery('roster_draft_picks', { rosterDraftPicks: draftPicksField(leagueId) }),
    queryKey: ['roster_draft_picks', leagueId],
    ...times,
    // A league without such picks yields an empty list, so the action is built all the same.
    completed: ({ rosterDraftPicks = [] }) => ({
      type: 'league/GET_LEAGUE_DRAFT_PICKS_COMPLETED',
      leagueId,
      rosterDraftPicks,
    }),
    failed: { type: 'league/GET_LEAGUE_DRAFT_PICKS_ERROR' },
  });
