import { type Change, createReducer } from '@/core/store';
import { generateMap } from '@/utils/lists';
import { type ById, keepEqual, withEntry } from '@/utils/records';

/** Each by sport. */
export interface WatchlistState {
  /** What was watched on this device comes first, the latest in front. */
  watchlistPlayerIds: ById<readonly string[]>;
  /** Player id → the same id, while he is watched. */
  watchlistPlayerIdsMap: ById<ById<string>>;
  watchlistSyncTimestamp: ById<number>;
}

declare module '@/core/store/types' {
  interface RootState {
    watchlist: WatchlistState;
  }
  interface ActionPayloads {
    'watch_list/SET_WATCHLIST_SYNC_TIMESTAMP': { data: { sport: string; timestamp: number } };
  }
}

const initialState: WatchlistState = {
  watchlistPlayerIds: {},
  watchlistPlayerIdsMap: {},
  watchlistSyncTimestamp: {},
};

function changeList(
  { watchlistPlayerIds: lists, watchlistPlayerIdsMap: maps }: WatchlistState,
  sport: string,
  change: (ids: readonly string[]) => readonly string[],
) {
  const ids = keepEqual(lists[sport], [...new Set(change(lists[sport] ?? []))]);
  return {
    watchlistPlayerIds: withEntry(lists, sport, ids),
    watchlistPlayerIdsMap: withEntry(maps, sport, keepEqual(maps[sport], generateMap(ids))),
  };
}

const watch: Change<WatchlistState, 'draft/WATCH_PLAYER'> = (state, { sport, playerId }) =>
  changeList(state, sport, (ids) => [playerId, ...ids]);

const unwatch: Change<WatchlistState, 'draft/UNWATCH_PLAYER'> = (state, { sport, playerId }) =>
  changeList(state, sport, (ids) => ids.filter((id) => id !== playerId));

/** The server's list holds, except for what was changed here while it was on its way. */
const takeServerList: Change<WatchlistState, 'draft/GET_WATCHED_PLAYERS_COMPLETED'> = (
  state,
  { sport, players, heldIds },
) => {
  const listed = players.flatMap((one) => one?.player_id || []);
  const isNew = (id: string) => !heldIds.includes(id);
  return changeList(state, sport, (ids) => [
    ...ids.filter((id) => listed.includes(id) || isNew(id)),
    ...listed.filter(isNew),
  ]);
};

export const reducer = createReducer(initialState, {
  'watch_list/SET_WATCHLIST_SYNC_TIMESTAMP': ({ watchlistSyncTimestamp }, { data }) => ({
    watchlistSyncTimestamp: withEntry(watchlistSyncTimestamp, data.sport, data.timestamp),
  }),
  'draft/GET_WATCHED_PLAYERS_COMPLETED': takeServerList,
  'draft/WATCH_PLAYER': watch,
  'draft/WATCH_PLAYER_ERROR': (state, action) =>
    action.wasWatched ? undefined : unwatch(state, action),
  'draft/UNWATCH_PLAYER': unwatch,
  // Of a lost answer the reload that follows brings him back, if the server still has him.
  'draft/UNWATCH_PLAYER_ERROR': (state, action) =>
    action.wasWatched && !action.isLost ? watch(state, action) : undefined,
  'draft/UNWATCH_ALL_PLAYERS_COMPLETED': (state, { sport }) => changeList(state, sport, () => []),
});
