/*
 * Turns lobbies, preferences and requests from the shape in which they travel into the one the
 * client works with. The game and its bucket become sport, season and season type, and custom tags
 * are expanded for that sport. What a request tells of its lobby lies in its metadata, which the
 * readers here reach through metadataOf.
 */
import {
  type CustomTags,
  expandCustomTagList,
  flattenCustomTagList,
  type GameName,
  parseGameInfo,
  type TagValues,
} from '@/rules/matchmaking';
import type { FriendRequest } from '@/state/request';
import type { ListedLobby, OnWire } from './types';

/** A lobby or a user's preferences, as the client holds them. */
export function parseResponse<Answer extends OnWire<object>>({
  game,
  game_bucket,
  custom_tags,
  ...rest
}: Answer) {
  // Must come first, as the custom tags are expanded by sport. The two wire fields are taken out
  // of the rest, so the result no longer carries them.
  const { sport, season, seasonType } = parseGameInfo(game, game_bucket);
  return {
    ...rest,
    sport,
    season,
    season_type: seasonType,
    custom_tags: expandCustomTagList(sport, custom_tags),
  };
}

/** Both sides of a request see the lobby, and what whoever would join looks for. */
export interface LobbyRequestMetadata extends Partial<GameName> {
  /**
   * May be missing: describeLobby then takes the request's type_id, while lobbyIdOf gives
   * undefined.
   */
  lobby_id?: string;
  lobby_display_name?: string;
  lobby_display_icon?: string | null;
  lobby_tags?: TagValues | null;
  /**
   * Comes as CustomTags, not as the list of texts in a lobby's own record, so describeLobby
   * flattens it before expanding.
   */
  lobby_custom_tags?: CustomTags | null;
  sport?: string;
  requester_message?: string;
  requestee_message?: string;
  requestee_tags?: TagValues | null;
  requestee_custom_tags?: CustomTags | null;
}

/**
 * A missing request or missing metadata reads as an empty object, so that readers get undefined
 * fields instead of an exception.
 */
export const metadataOf = (request?: FriendRequest): LobbyRequestMetadata =>
  request?.type_metadata ?? {};

export const lobbyIdOf = (request: FriendRequest) => metadataOf(request).lobby_id;

/** As much of a lobby's record as the request tells. */
export function describeLobby(request: FriendRequest): ListedLobby {
  const metadata = metadataOf(request);
  const { sport, season, seasonType } = parseGameInfo(metadata.game, metadata.game_bucket);
  return {
    lobby_id: metadata.lobby_id ?? request.type_id,
    title: metadata.lobby_display_name,
    display_icon: metadata.lobby_display_icon,
    tags: metadata.lobby_tags,
    custom_tags: expandCustomTagList(sport, flattenCustomTagList(metadata.lobby_custom_tags)),
    sport,
    season,
    season_type: seasonType,
  };
}

/**
 * The sent tallies are filed under this key, and the selectors by game compare it with the one
 * from getGameKey.
 */
export function gameKeyOf(request: FriendRequest): string {
  const { game, game_bucket } = metadataOf(request);
  return parseGameInfo(game, game_bucket).key;
}
