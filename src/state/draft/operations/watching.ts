import { type Operation, type Outcome, serverOperation } from '@/core/store';
import { takeTurns } from '@/utils/take_turns';
import * as requests from '../requests';

/** By sport: a list that is asked for after a change knows of it. */
const takeTurn = takeTurns();

export const getWatchedPlayers =
  (sport: string): Operation<Promise<Outcome<'draft/GET_WATCHED_PLAYERS_COMPLETED'>>> =>
  (dispatch, getState) => {
    const heldIds = getState().watchlist.watchlistPlayerIds[sport] ?? [];
    return dispatch(
      serverOperation({
        request: () => takeTurn(sport, () => requests.watchedRequest({ sport })),
        completed: (players = []) => ({
          type: 'draft/GET_WATCHED_PLAYERS_COMPLETED',
          players,
          sport,
          heldIds,
        }),
        failed: { type: 'draft/GET_WATCHED_PLAYERS_ERROR' },
      }),
    );
  };

/** The change shows at once, and is taken back when the server refuses. */
const switchWatch =
  (name: 'WATCH_PLAYER' | 'UNWATCH_PLAYER', send: typeof requests.watchRequest) =>
  (playerId: string, sport: string): Operation =>
  (dispatch, getState) => {
    const wasWatched = Boolean(getState().watchlist.watchlistPlayerIdsMap[sport]?.[playerId]);
    return dispatch(
      serverOperation({
        start: { type: `draft/${name}`, playerId, sport },
        request: () => takeTurn(sport, () => send({ sport, player_id: playerId })),
        completed: () => ({ type: `draft/${name}_COMPLETED`, playerId, sport }),
        failed: { type: `draft/${name}_ERROR` as const, playerId, sport, wasWatched },
        reload: getWatchedPlayers(sport),
      }),
    );
  };

export const watchPlayer = switchWatch('WATCH_PLAYER', requests.watchRequest);
export const unwatchPlayer = switchWatch('UNWATCH_PLAYER', requests.unwatchRequest);

export const unwatchAllPlayers = (sport: string) =>
  serverOperation({
    start: { type: 'draft/UNWATCH_ALL_PLAYERS', sport },
    request: () => requests.unwatchAllRequest({ sport }),
    completed: () => ({ type: 'draft/UNWATCH_ALL_PLAYERS_COMPLETED', sport }),
    failed: { type: 'draft/UNWATCH_ALL_PLAYERS_ERROR' },
  });
