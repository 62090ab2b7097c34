import type {
  GameName,
  MatchmakingGame,
  MatchmakingPreferences,
  MatchmakingTags,
  TagValues,
} from '@/rules/matchmaking';
import type { FriendRequest } from '@/state/request';
import type { ById } from '@/utils/records';

export type { MatchmakingPreferences };

/** A league's public listing. Of a league that has none, only the game is there: as empty texts. */
export interface MatchmakingLobby extends MatchmakingGame {
  /** The league's id. */
  lobby_id?: string;
  title?: string;
  display_icon?: string | null;
  tags?: TagValues | null;
  custom_tags?: MatchmakingTags;
  message?: string | null;
  metadata?: Readonly<Record<string, unknown>> | null;
  current_players?: number;
  max_players?: number;
  /** The league's dues, in whole dollars. */
  commitment?: number | null;
  is_open?: boolean;
  /** The commissioner to whom applications go. */
  owner_id?: string;
  join_type?: number;
}

export type ListedLobby = MatchmakingLobby & { lobby_id: string };

/** A record as it travels. */
export type OnWire<Held> = Omit<Held, keyof MatchmakingGame | 'custom_tags'> &
  Partial<GameName> & { custom_tags?: readonly string[] | null };

/** Somebody who looks for a league, as the search answers. */
export type MatchmakingUser = OnWire<MatchmakingPreferences> & {
  user_id: string;
  username?: string;
  display_name?: string;
  avatar?: string | null;
};

export interface LobbyActivity {
  since?: number;
  /** Counters, such as `contests_entered`. */
  totals?: Readonly<Record<string, number>>;
}

export interface MatchmakingState {
  /** By game key. */
  userPreferencesMap: ById<MatchmakingPreferences>;
  sortedUserPreferences: readonly MatchmakingPreferences[];

  /** The last page of a search, its number, and that of the page to ask for next. */
  lobbySearchResults: readonly ListedLobby[];
  lobbySearchResultsCurrentPage: number;
  lobbySearchResultsTargetPage: number;
  userSearchResults: readonly MatchmakingUser[];
  userSearchResultsCurrentPage: number;
  userSearchResultsTargetPage: number;

  /** Game key → how many the user has sent today. */
  dailyInvitesCountMap: ById<number>;
  dailyRequestsCountMap: ById<number>;
  /** By lobby id, "_" and the id of whoever is asked. */
  invitesSentMap: ById<FriendRequest>;
  requestsSentMap: ById<FriendRequest>;

  matchmakingLeagueMap: ById<MatchmakingLobby>;
  matchmakingUserMap: ById<MatchmakingUser>;
  /** By lobby id. */
  activityMap: ById<LobbyActivity>;
}
