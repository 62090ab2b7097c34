import { type Operation, serverOperation } from '@/core/store';
import { takeTurns } from '@/utils/take_turns';
import * as requests from '../requests';

const takeTurn = takeTurns();

export const getWatchedPlayers = (sport: string) =>
  serverOperation({
    request: () => requests.watchedRequest({ sport }),
    completed: (players = []) => ({ type: 'draft/GET_WATCHED_PLAYERS_COMPLETED', players, sport }),
    failed: { type: 'draft/GET_WATCHED_PLAYERS_ERROR' },
  });

/** The change shows at once, and is taken back when the server refuses. */
const switchWatch =
  (name: 'WATCH_PLAYER' | 'UNWATCH_PLAYER', send: typeof requests.watchRequest) =>
  (playerId: string, sport: string): Operation =>
  (dispatch, getState) => {
    const wasWatched = Boolean(getState().watchlist.watchlistPlayerIdsMap[sport]?.[playerId]);
    return dispatch(
      serverOperation({
        start: { type: `draft/${name}`, playerId, sport },
        request: () => takeTurn(playerId, () => send({ sport, player_id: playerId })),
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
