import { getImageUrl } from './image_urls';

/** What the picture of a topic is chosen by. */
interface PicturedTopic {
  /** Each a sport and a player's id, as in "nfl-4046". */
  player_tags?: readonly string[] | null;
  title_map?: Readonly<
    Record<string, { data?: { thumbnail?: { url?: string | null } | null } | null }>
  > | null;
}

export function getTopicPlayerData({ player_tags }: PicturedTopic) {
  if (!player_tags?.length) return undefined;
  const [sport, playerId] = player_tags[0].split('-');
  return { sport, playerId };
}

/** The first tagged player, or else the first preview of a link in the title. */
export function getTopicImageUrl(topic: PicturedTopic) {
  const player = getTopicPlayerData(topic);
  if (player) return getImageUrl('player', player);
  return Object.values(topic.title_map ?? {}).find(({ data }) => data?.thumbnail?.url)?.data
    ?.thumbnail?.url;
}
