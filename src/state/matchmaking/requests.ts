import { mutation, query } from '@/core/api';
import { REQUEST_FIELDS } from '@/core/services';
import type { GameName, MatchmakingGame, MatchmakingTags } from '@/rules/matchmaking';
import type { League } from '@/state/league';
import { LEAGUE_FIELDS } from '@/state/league/requests/leagues';
import type { FriendRequest } from '@/state/request';
import type {
  ListedLobby,
  LobbyActivity,
  MatchmakingLobby,
  MatchmakingPreferences,
  MatchmakingUser,
  OnWire,
} from './types';

const PREFERENCE_FIELDS =
  'game game_bucket user_id message is_open commitment_high commitment_low player_count metadata tags custom_tags';
const LOBBY_FIELDS =
  'game game_bucket lobby_id tags custom_tags message metadata current_players max_players commitment is_open owner_id join_type title display_icon';

const FILTERS = {
  sport: 'String',
  season_type: 'String',
  season: 'String',
  commitment_high: 'Int',
  commitment_low: 'Int',
  custom_tags: '[String]',
  tags: 'Map',
} as const;
export interface FilterArgs extends Partial<MatchmakingGame> {
  commitment_high: number | null;
  commitment_low: number | null;
  custom_tags: string[];
  tags: MatchmakingTags;
}

const PAGE = { from: 'Int', size: 'Int' } as const;
type PageArgs = { from: number; size: number };

const LEAGUE = { league_id: 'String' } as const;
type LeagueArgs = { league_id: string };

const GAME = { game: 'String', game_bucket: 'String' } as const;

export const preferencesRequest = query<object, OnWire<MatchmakingPreferences>[]>(
  'get_user_matchmaking_preferences',
  {},
  PREFERENCE_FIELDS,
);

export const setPreferencesRequest = mutation<
  FilterArgs & { is_open?: boolean; message: string },
  OnWire<MatchmakingPreferences>
>(
  'set_user_league_matchmaking_preferences',
  { ...FILTERS, is_open: 'Boolean', message: 'String' },
  PREFERENCE_FIELDS,
);

export const lobbySearchRequest = query<FilterArgs & PageArgs, OnWire<ListedLobby>[]>(
  'search_matchmaking_leagues',
  { ...FILTERS, ...PAGE },
  LOBBY_FIELDS,
);

export const userSearchRequest = query<LeagueArgs & PageArgs, MatchmakingUser[]>(
  'search_matchmaking_league_users',
  { ...LEAGUE, ...PAGE },
  `${PREFERENCE_FIELDS} username avatar display_name`,
);

export const lobbyRequest = query<LeagueArgs, OnWire<MatchmakingLobby>>(
  'get_matchmaking_league',
  LEAGUE,
  LOBBY_FIELDS,
);

export const activityRequest = query<LeagueArgs, LobbyActivity>(
  'get_matchmaking_league_activity',
  LEAGUE,
  'since totals',
);

interface LobbyArgs extends LeagueArgs {
  is_open?: boolean;
  commitment: number | null;
  custom_tags: string[];
  join_type?: number;
  message: string;
}

export const setLobbyRequest = mutation<LobbyArgs, OnWire<MatchmakingLobby>>(
  'set_league_matchmaking',
  {
    ...LEAGUE,
    is_open: 'Boolean',
    commitment: 'Int',
    custom_tags: '[String]',
    join_type: 'Int',
    message: 'String',
  },
  LOBBY_FIELDS,
);

export const sendingRequest = mutation<
  GameName & Record<'request_type' | 'type_id' | 'requestee_id' | 'lobby_id', string>,
  FriendRequest
>(
  'send_matchmaking_request',
  {
    request_type: 'String',
    type_id: 'String',
    requestee_id: 'String',
    ...GAME,
    lobby_id: 'String',
  },
  `${REQUEST_FIELDS} requester_is_bot requestee_is_bot`,
);

export const suggestionRequest = mutation<
  GameName & LeagueArgs & { requestee_id: string },
  unknown
>('suggest_matchmaking_user', { requestee_id: 'String', ...LEAGUE, ...GAME });

export const joiningRequest = mutation<GameName & { lobby_id: string }, League>(
  'join_matchmaking_league',
  { lobby_id: 'String', ...GAME },
  LEAGUE_FIELDS,
);
