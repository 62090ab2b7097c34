/*
 * Reads the statuses a league keeps for its players and future picks, and changes them one player
 * at a time: trade block, like and note. The changes come from one factory, which takes the stem
 * of an action name and a request and gives back a function of league and player. Each change
 * names the read of the whole league's statuses as its reload, so a lost answer is made good from
 * the server's full list and not by guessing at one player.
 */
import { AnalyticsTracker } from '@/core/analytics';
import type { Answered } from '@/core/api';
import { serverOperation } from '@/core/store';
import * as requests from '../requests/transactions';
import type { LeaguePlayerStatus } from '../types';

export const getLeaguePlayersStatus = (leagueId: string) =>
  serverOperation({
    request: () => requests.playerStatusesRequest({ league_id: leagueId }),
    // Without players the result is that empty value and no action is built; an empty list or
    // object is truthy and still makes one.
    completed: (players) =>
      players && {
        type: 'league/GET_LEAGUE_PLAYERS_STATUS_COMPLETED',
        players,
        leagueId,
        timeStampPath: [leagueId],
      },
    failed: { type: 'league/GET_LEAGUE_PLAYERS_STATUS_ERROR' },
  });

type StatusChange =
  | `${'ADD' | 'REMOVE'}_LEAGUE_PLAYER_${'TRADE_BLOCK' | 'NOTE'}`
  | `${'LIKE' | 'UNLIKE'}_LEAGUE_PLAYER`;

/** For a future pick, its `getPickKey` takes the place of the player's id. */
const changeStatus =
  (
    name: StatusChange,
    request: (args: requests.PlayerArgs) => Promise<Answered<LeaguePlayerStatus>>,
  ) =>
  (leagueId: string, playerId: string) =>
    serverOperation({
      request: () => request({ league_id: leagueId, player_id: playerId }),
      // The default stands in only when the answer is undefined: a status with nothing but the two
      // ids, so the action then carries no mark or note for this player. A null is passed on as it
      // is.
      completed: (leaguePlayerStatus = { league_id: leagueId, player_id: playerId }) => ({
        type: `league/${name}_COMPLETED`,
        leagueId,
        playerId,
        leaguePlayerStatus,
      }),
      failed: { type: `league/${name}_ERROR` },
      reload: getLeaguePlayersStatus(leagueId),
    });

/**
 * `finally` runs the tracker whether the request succeeds or fails, and hands the request's own
 * answer or error on unchanged.
 */
export const addPlayerOrPickTradeBlock = changeStatus('ADD_LEAGUE_PLAYER_TRADE_BLOCK', (args) =>
  requests.addToTradeBlockRequest(args).finally(AnalyticsTracker.trackLeaguePutOnTradeBlock),
);

export const removePlayerOrPickTradeBlock = changeStatus(
  'REMOVE_LEAGUE_PLAYER_TRADE_BLOCK',
  requests.removeFromTradeBlockRequest,
);

export const likePlayerOrPick = changeStatus('LIKE_LEAGUE_PLAYER', (args) =>
  requests.likeRequest(args).finally(AnalyticsTracker.trackLeagueLikePlayer),
);

export const unlikePlayerOrPick = changeStatus('UNLIKE_LEAGUE_PLAYER', requests.unlikeRequest);

/**
 * The factory's request receives only the two ids, so the note is held in a closure and the
 * operation is built anew for each call.
 */
export const addLeaguePlayerNote = (leagueId: string, playerId: string, note: string) =>
  changeStatus('ADD_LEAGUE_PLAYER_NOTE', (args) => requests.addNoteRequest({ ...args, note }))(
    leagueId,
    playerId,
  );

export const removeLeaguePlayerNote = changeStatus(
  'REMOVE_LEAGUE_PLAYER_NOTE',
  requests.removeNoteRequest,
);
