import { expandCustomTagList, type GameName, parseGameInfo } from '@/rules/matchmaking';
import type { FriendRequest } from '@/state/request';
import type { OnWire } from './types';

/** A lobby or a user's preferences, as the client holds them. */
export function parseResponse<Answer extends OnWire<object>>({
  game,
  game_bucket,
  custom_tags,
  ...rest
}: Answer) {
  const { sport, season, seasonType } = parseGameInfo(game, game_bucket);
  return {
    ...rest,
    sport,
    season,
    season_type: seasonType,
    custom_tags: expandCustomTagList(sport, custom_tags),
  };
}

type RequestMetadata = Partial<GameName & { lobby_id: string }>;

const metadataOf = (request: FriendRequest): RequestMetadata => request.type_metadata ?? {};

export const lobbyIdOf = (request: FriendRequest) => metadataOf(request).lobby_id;

export function gameKeyOf(request: FriendRequest): string {
  const { game, game_bucket } = metadataOf(request);
  return parseGameInfo(game, game_bucket).key;
}
