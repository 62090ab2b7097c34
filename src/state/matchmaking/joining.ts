import { serverOperation } from '@/core/store';
import { type MatchmakingRequestType, nameGame } from '@/rules/matchmaking';
import { reloadLeagueList } from '@/state/league/operations/reloads';
import { getAllRequests, markRequestsStale } from '@/state/request';
import * as requests from './requests';

/** An application goes to the lobby's owner, an invitation to the user; `typeId` is the lobby's id. */
export const sendMatchmakingRequest = (
  requesteeId: string,
  lobbyId: string,
  requestType: MatchmakingRequestType,
  typeId: string,
  sport: string,
  seasonType: string,
  season: string,
) =>
  serverOperation({
    request: () =>
      requests
        .sendingRequest({
          request_type: requestType,
          type_id: typeId,
          requestee_id: requesteeId,
          lobby_id: lobbyId,
          ...nameGame({ sport, season, season_type: seasonType }),
        })
        .finally(markRequestsStale),
    completed: (request) =>
      request && {
        type: 'matchmaking/SEND_MATCHMAKING_REQUEST_COMPLETED',
        requestType,
        requesteeId,
        typeId,
        request,
      },
    failed: { type: 'matchmaking/SEND_MATCHMAKING_REQUEST_ERROR' },
    reload: getAllRequests(),
  });

/** Here the season stands before its type. */
export const suggestMatchmakingUser = (
  requesteeId: string,
  leagueId: string,
  sport: string,
  season: string,
  seasonType: string,
) =>
  serverOperation({
    request: () =>
      requests.suggestionRequest({
        requestee_id: requesteeId,
        league_id: leagueId,
        ...nameGame({ sport, season, season_type: seasonType }),
      }),
    completed: (preferences) => ({
      type: 'matchmaking/SUGGEST_MATCHMAKING_USER_COMPLETED',
      preferences,
    }),
    failed: { type: 'matchmaking/SUGGEST_MATCHMAKING_USER_ERROR' },
  });

/** For a lobby that lets people in without asking its commissioner. */
export const joinMatchmakingLeague = (
  lobbyId: string,
  sport: string,
  seasonType: string,
  season: string,
) =>
  serverOperation({
    request: () =>
      requests.joiningRequest({
        lobby_id: lobbyId,
        ...nameGame({ sport, season, season_type: seasonType }),
      }),
    completed: (league) =>
      league && { type: 'matchmaking/JOIN_MATCHMAKING_LEAGUE_COMPLETED', league },
    failed: { type: 'matchmaking/JOIN_MATCHMAKING_LEAGUE_ERROR' },
    reload: reloadLeagueList(),
  });
