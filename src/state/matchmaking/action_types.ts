import type { League } from '@/state/league';
import type { FriendRequest, RequestKind } from '@/state/request';
import type {
  ListedLobby,
  LobbyActivity,
  MatchmakingLobby,
  MatchmakingPreferences,
  MatchmakingState,
  MatchmakingUser,
} from './types';

type AboutLobby = { leagueId: string; league: MatchmakingLobby };

declare module '@/core/store/types' {
  interface RootState {
    matchmaking: MatchmakingState;
  }
  interface ActionPayloads {
    'matchmaking/GET_USER_MATCHMAKING_PREFERENCES_COMPLETED': {
      preferences: MatchmakingPreferences[];
    };
    'matchmaking/SET_USER_MATCHMAKING_PREFERENCES_COMPLETED': {
      preferences: MatchmakingPreferences;
    };
    'matchmaking/SEARCH_MATCHMAKING_LEAGUES_COMPLETED': { lobbies: ListedLobby[]; page: number };
    'matchmaking/SEARCH_MATCHMAKING_LEAGUE_USERS_COMPLETED': {
      users: MatchmakingUser[];
      page: number;
    };
    'matchmaking/GET_MATCHMAKING_LEAGUE_COMPLETED': AboutLobby;
    'matchmaking/SET_LEAGUE_MATCHMAKING_COMPLETED': AboutLobby;
    'matchmaking/GET_MATCHMAKING_LEAGUE_ACTIVITY_COMPLETED': {
      leagueId: string;
      activity: LobbyActivity;
    };
    'matchmaking/SEND_MATCHMAKING_REQUEST_COMPLETED': {
      requestType: RequestKind;
      requesteeId: string;
      typeId: string;
      request?: FriendRequest;
    };
    'matchmaking/SUGGEST_MATCHMAKING_USER_COMPLETED': { preferences: unknown };
    'matchmaking/JOIN_MATCHMAKING_LEAGUE_COMPLETED': { league: League };
  }
}
