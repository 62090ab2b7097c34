import { field, mutation, query } from '@/core/api';
import type { Embed } from '@/state/comment';
import type { Topic, TopicPageOptions } from './types';

const SHORT_TOPIC =
  'author_avatar author_display_name author_id author_is_bot channel_id channel_tags created hidden last_message_id last_read_id num_messages pinned player_tags pushed_by title title_map topic_id shard_min shard_max';
const TOPIC = `${SHORT_TOPIC} attachment`;
const FULL_TOPIC = `${TOPIC} last_pinned_message_id upvotes`;

/** What a link will show as in a topic that isn't posted yet. */
export const linkPreviewRequest = query<{ url: string }, Embed>('link_preview', { url: 'String!' });

const PLACE = { topic_id: 'String!', channel_id: 'String!' } as const;
type Place = Record<keyof typeof PLACE, string>;

export const topicsField = (channelId: string, options: TopicPageOptions) =>
  field<Topic[]>(
    'topics',
    {
      channel_id: ['String!', channelId],
      before: ['String', options.before || undefined],
      order_by: ['String', options.orderBy || undefined],
      show_hidden: ['Boolean', options.showHidden],
      show_shadowed: ['Boolean', options.showShadowed],
    },
    FULL_TOPIC,
  );

export const pinnedTopicsField = (channelId: string) =>
  field<Topic[]>('pinned_topics', { channel_id: ['String!', channelId] }, FULL_TOPIC);

/** Refused for a deleted topic, which `getTopicRequest` answers with. */
export const topicField = (topicId: string, channelId: string) =>
  field<Topic>(
    'topic',
    { topic_id: ['String!', topicId], channel_id: ['String!', channelId] },
    FULL_TOPIC,
  );

export const getTopicRequest = query<Place, Topic>('get_topic', PLACE, `${FULL_TOPIC} deleted`);

export const trendingInChannelRequest = query<{ channel_id: string; limit: number }, Topic[]>(
  'trending_channel_topics',
  { channel_id: 'String!', limit: 'Int' },
  FULL_TOPIC,
);

const feedQuery = (name: string) =>
  query<{ channel_ids: readonly string[]; limit: number }, Topic[]>(
    name,
    { channel_ids: '[String!]!', limit: 'Int' },
    FULL_TOPIC,
  );

export const trendingTopicsRequest = feedQuery('trending_topics');
export const latestTopicsRequest = feedQuery('latest_topics');
export const feedTopicsRequest = feedQuery('feed_topics');

export const createTopicRequest = mutation<
  {
    channel_id: string;
    title: string;
    channel_tags: readonly string[];
    attachment_type?: string;
    k_attachment_data?: string[];
    v_attachment_data?: string[];
  },
  Topic
>(
  'create_topic',
  {
    channel_id: 'String!',
    title: 'String!',
    channel_tags: '[String!]',
    attachment_type: 'String',
    k_attachment_data: '[String!]',
    v_attachment_data: '[String!]',
  },
  TOPIC,
  { needsMakeOnce: true },
);

export const changeTitleRequest = mutation<Place & { title: string }, Topic>(
  'change_topic_title',
  { ...PLACE, title: 'String!' },
  TOPIC,
);

const tagChange = (name: string) =>
  mutation<Place & { channel_tag: string }, Topic>(
    name,
    { ...PLACE, channel_tag: 'String!' },
    SHORT_TOPIC,
  );

export const addChannelTagRequest = tagChange('add_channel_tag');
export const removeChannelTagRequest = tagChange('remove_channel_tag');

export const updateChannelTagsRequest = mutation<
  Place & { channel_tags: readonly string[] },
  Topic
>('update_channel_tags', { ...PLACE, channel_tags: '[String!]!' }, SHORT_TOPIC);

const playerTagChange = (name: string) =>
  mutation<Place & { player_id: string; sport: string }, unknown>(
    name,
    { ...PLACE, player_id: 'String!', sport: 'String!' },
    'topic_id player_tags',
  );

export const addPlayerTagRequest = playerTagChange('add_player_tag');
export const removePlayerTagRequest = playerTagChange('remove_player_tag');

export const deleteTopicRequest = mutation<Place, boolean>('delete_topic', PLACE, undefined, {
  isShared: true,
});
const PIN = { record: ({ topic_id }: Place) => `pin/${topic_id}` };
export const pinTopicRequest = mutation<Place, boolean>('pin_topic', PLACE, undefined, PIN);
export const unpinTopicRequest = mutation<Place, boolean>('unpin_topic', PLACE, undefined, PIN);
export const shadowTopicRequest = mutation<Place, boolean>('shadow_topic', PLACE);

export const pushTopicRequest = mutation<Place & { channel_tag?: string }, Topic>(
  'push_topic',
  { ...PLACE, channel_tag: 'String' },
  SHORT_TOPIC,
);
