import { createSelector } from 'reselect';
import { type RootState, registerSelectors, storeAction } from '@/core/store';

// Watching and unwatching are operations of `@/state/draft`.

export const setWatchlistSyncTimestamp = (data: { sport: string; timestamp: number }) =>
  storeAction({ type: 'watch_list/SET_WATCHLIST_SYNC_TIMESTAMP', data });

/** The watched players of every sport whose code contains the text. */
export const getWatchlistIdsForSport = createSelector(
  [
    ({ watchlist }: RootState) => watchlist.watchlistPlayerIds,
    (_state: RootState, sport: string) => sport,
  ],
  (lists, sport) => [
    ...new Set(Object.entries(lists).flatMap(([code, ids]) => (code.includes(sport) ? ids : []))),
  ],
);

registerSelectors({ getWatchlistIdsForSport });
