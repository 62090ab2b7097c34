/*
 * Builds the store operations that fetch players themselves: one by id, several by their ids, the
 * active ones of a sport, or those a search finds. Each pairs a request with the actions for its
 * outcomes. Missing answers are evened out on the way, so that the list actions carry an array.
 */
import { serverOperation } from '@/core/store';
import {
  type Fields,
  getActivePlayersRequest,
  getPlayerRequest,
  playerField,
  searchPlayersRequest,
} from '../requests';
import type { Player } from '../types';
import { askForEach } from './ask_for_each';

export const getPlayer = (sport: string, playerId: string) =>
  serverOperation({
    request: () => getPlayerRequest({ sport, player_id: playerId }),
    // A player the server doesn't know gives no completed action, so the store isn't handed an
    // empty player.
    completed: (player) => player && { type: 'player/GET_PLAYER_COMPLETED', sport, player },
    failed: { type: 'player/GET_PLAYER_ERROR' },
  });

/** The players in the order of their ids; the place of one who isn't known stays empty. */
export const getPlayers = (sport: string, playerIds: readonly string[]) =>
  serverOperation({
    request: () => askForEach('get_players', playerIds, (id) => playerField(sport, id)),
    // The answer is a map without the unknown ids, and mapping over playerIds restores order and
    // length. For ['4', '9', '4'] with 9 unknown, the list is player 4, undefined, player 4: a
    // repeated id is asked for once but fills both places.
    completed: (players = {}) => ({
      type: 'player/GET_PLAYERS_COMPLETED',
      players: playerIds.map((id) => players[id]),
    }),
    failed: { type: 'player/GET_PLAYERS_ERROR' },
  });

export const getActivePlayers = (sport = 'nfl', fields?: Fields<Player>) =>
  serverOperation({
    request: () => getActivePlayersRequest({ sport, fields }),
    // The default makes an undefined answer an empty list; a null would pass through as it is.
    completed: (players = []) => ({ type: 'player/GET_ACTIVE_PLAYERS_COMPLETED', players }),
    failed: { type: 'player/GET_ACTIVE_PLAYERS_ERROR' },
  });

/** Searches by the beginning of a name. */
export const queryPlayers = (prefix: string, sport = 'nfl', fields?: Fields<Player>) =>
  serverOperation({
    start: { type: 'player/QUERY_PLAYERS', query: prefix, fields },
    request: () => searchPlayersRequest({ sport, prefix, fields }),
    // Only the start action names the query; this one carries just the players found.
    completed: (players = []) => ({ type: 'player/QUERY_PLAYERS_COMPLETED', players }),
    failed: { type: 'player/QUERY_PLAYERS_ERRORS' },
  });
