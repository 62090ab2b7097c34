import { isFromHost, rebuildEmbedText, regexMatchEmbedTokens } from './embed_text';
import type { TextEmbed, TextEmbeds } from './types';

export type TopicType = 'text' | 'article' | 'photo' | 'photo_raw' | 'video' | 'video_raw';

export interface TopicTitle {
  title?: string | null;
  title_map?: TextEmbeds | null;
  player_tags?: readonly unknown[] | null;
  author_is_bot?: boolean | null;
}

export interface TopicData {
  topicType: TopicType;
  parsedText: string;
  /** The last token of the title, and its embed. */
  token: string;
  embedData: TextEmbed;
}

const MEDIA_TYPES: Partial<Record<string, TopicType>> = {
  'video:raw': 'video_raw',
  'photo:raw': 'photo_raw',
  photo: 'photo',
  video: 'video',
};

function getTypeOfEmbed(embed: TextEmbed): TopicType | undefined {
  const info = embed.data?.info ?? {};
  if (embed.type !== 'url') return info.title ? 'article' : undefined;
  const mediaType = MEDIA_TYPES[embed.data?.embed?.type ?? ''];
  if (mediaType) return mediaType;
  if (isFromHost(embed, 'youtube.com')) return 'video';
  return Object.keys(info).length ? 'article' : undefined;
}

/** What kind of post a topic is, by the embeds of its title. A bot's news of players is always text. */
export function getTopicData({ title, title_map: embeds, ...topic }: TopicTitle): TopicData {
  const tokens = regexMatchEmbedTokens(title);
  const parsedText = rebuildEmbedText(title, tokens, embeds, true);
  const data: TopicData = { topicType: 'text', parsedText, token: '', embedData: {} };
  if ((topic.author_is_bot && topic.player_tags) || !embeds) return data;
  for (const token of tokens) {
    data.token = token;
    data.embedData = embeds[token] ?? {};
    data.topicType = getTypeOfEmbed(data.embedData) ?? data.topicType;
  }
  return data;
}
