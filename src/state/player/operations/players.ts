import { cachedRead, pathOf, read } from '@/core/api';
import {
  buildFailedAction,
  type Operation,
  type Outcome,
  serverOperation,
  storeAction,
} from '@/core/store';
import { unlessFresh } from '@/state/unless_fresh';
import { getPlayerRequest } from '../requests';
import type { Player } from '../types';

/** How many players each trending list has. */
export const TRENDING_PLAYERS_SIZE = 50;

interface PlayersOptions {
  excludeInjury?: boolean;
}

/** A sport's whole player database. Resolves to the bare answer when the given tag still holds. */
export function getPlayersBySport(
  sport = 'nfl',
  { excludeInjury }: PlayersOptions = {},
  etag = '',
): Operation<
  Promise<Partial<Outcome<'player/GET_PLAYERS_BY_SPORT_COMPLETED'>> & { etagsMatch?: boolean }>
> {
  return async (dispatch) => {
    const params = { exclude_injury: excludeInjury || undefined };
    const answer = await read(pathOf`/players/${sport}`, params, etag);
    if (answer.etagsMatch) return answer;
    if (answer.errors || !answer.data) {
      return dispatch(buildFailedAction({ type: 'player/GET_PLAYERS_BY_SPORT_ERROR' }, answer));
    }
    return dispatch({
      type: 'player/GET_PLAYERS_BY_SPORT_COMPLETED',
      players: answer.data,
      sport,
      etag: answer.etag,
    });
  };
}

/** Puts a sport's player database, by player id or as a list, in the place of the held one. */
export const initializePlayerInfoBySport = (
  sport: string,
  players: Readonly<Record<string, Player>> | readonly Player[],
) =>
  storeAction({
    type: 'player/INITIALIZE_PLAYER_INFO_BY_SPORT',
    sport,
    players: Object.values(players),
  });

export const getPlayer = (sport: string, playerId: string) =>
  serverOperation({
    request: () => getPlayerRequest({ sport, player_id: playerId }),
    completed: (player) => player && { type: 'player/GET_PLAYER_COMPLETED', sport, player },
    failed: { type: 'player/GET_PLAYER_ERROR' },
  });

export const getInjuryStatuses = (sport = 'nfl') =>
  cachedRead({
    type: 'player/GET_INJURY_STATUSES_COMPLETED',
    path: [sport],
    minutes: 5,
    url: pathOf`/players/${sport}/injuries`,
    payload: (players: Record<string, Partial<Player>>) => ({ players, sport }),
    failed: { type: 'player/GET_INJURY_STATUSES_ERROR' },
  });

/** The players that most leagues add, and those that most drop. */
export function getTrendingPlayers(sport: string, limit = TRENDING_PLAYERS_SIZE) {
  const type = 'player/GET_TRENDING_PLAYERS_COMPLETED';
  const path = [sport, limit];
  const list = (direction: 'add' | 'drop') =>
    read(pathOf`/players/${sport}/trending/${direction}`, { limit });
  return unlessFresh(type, path, 5, async (dispatch) => {
    const [adds, drops] = await Promise.all([list('add'), list('drop')]);
    const errors = adds.errors ?? drops.errors;
    if (errors) return dispatch({ type: 'player/GET_TRENDING_PLAYERS_ERROR', errors });
    const lists = { adds: adds.data ?? [], drops: drops.data ?? [] };
    return dispatch({ type, sport, ...lists, timeStampPath: path });
  });
}
