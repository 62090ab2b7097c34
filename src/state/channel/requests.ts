import { field, mutation, query } from '@/core/api';
import { possibleRolesField, userRolesField } from '@/state/role/requests';
import type { Channel, ChannelTag } from './types';

const SHORT_CHANNEL =
  'avatar channel_id description is_private is_favorite name sort_order sport sharding_enabled';
const CHANNEL = `${SHORT_CHANNEL} parent_id`;
const FULL_CHANNEL = `${CHANNEL} last_topic_id last_message_id last_topic_read_id last_message_read_id`;
const TAG = 'channel_id color description display_order is_default name tag';

const IN_CHANNEL = { channel_id: 'String!' } as const;
interface InChannel {
  channel_id: string;
}

export const joinedChannelsField = () => field<Channel[]>('joined_channels', {}, FULL_CHANNEL);

export const trendingChannelsField = (limit: number) =>
  field<Channel[]>('trending_channels', { limit: ['Int', limit] }, CHANNEL);

export const channelsByParentRequest = query<{ parent_id: string }, Channel[]>(
  'channels_by_parent',
  { parent_id: 'String!' },
  CHANNEL,
);

const SETTINGS = {
  name: 'String!',
  description: 'String',
  sport: 'String',
  sharding_enabled: 'Boolean',
  sort_order: 'String',
  is_private: 'Boolean',
  avatar_url: 'String',
} as const;
type Settings = Pick<Channel, Exclude<keyof typeof SETTINGS, 'avatar_url'>> & {
  avatar_url?: string;
};

export const createChannelRequest = mutation<
  Settings & { parent_id?: string; default_moderator_role?: boolean },
  Channel
>(
  'create_channel',
  { ...SETTINGS, parent_id: 'String', default_moderator_role: 'Boolean' },
  FULL_CHANNEL,
);

export const updateChannelRequest = mutation<InChannel & Settings, Channel>(
  'update_channel',
  { ...IN_CHANNEL, ...SETTINGS },
  FULL_CHANNEL,
);

export const deleteChannelRequest = mutation<InChannel, Channel>(
  'delete_channel',
  IN_CHANNEL,
  SHORT_CHANNEL,
);

const MEMBERSHIP = { record: ({ channel_id }: InChannel) => `membership/${channel_id}` };

export const joinChannelRequest = mutation<InChannel & { display_order?: number }, Channel>(
  'join_channel',
  { ...IN_CHANNEL, display_order: 'Int' },
  FULL_CHANNEL,
  MEMBERSHIP,
);

export const joinChannelsRequest = mutation<{ channel_ids: readonly string[] }, Channel[]>(
  'join_channels',
  { channel_ids: '[String!]!' },
  `${FULL_CHANNEL} display_order`,
);

export const leaveChannelRequest = mutation<InChannel, Channel>(
  'leave_channel',
  IN_CHANNEL,
  SHORT_CHANNEL,
  MEMBERSHIP,
);

export const favoriteRequest = mutation<InChannel & { is_favorite: boolean }, Channel>(
  'channel_update_favorite',
  { ...IN_CHANNEL, is_favorite: 'Boolean!' },
  FULL_CHANNEL,
);

export const trackJoinRequest = mutation<InChannel, boolean>('track_channel_join', IN_CHANNEL);

export const metadataFields = (channelId: string) => ({
  channelTags: field<ChannelTag[]>('channel_tags', { channel_id: ['String!', channelId] }, TAG),
  possibleRoles: possibleRolesField(channelId),
  userRoles: userRolesField(channelId),
});

const tagMutation = (name: string) =>
  mutation<Omit<ChannelTag, 'display_order'> & { sound: string }, ChannelTag>(
    name,
    {
      ...IN_CHANNEL,
      color: 'String!',
      description: 'String',
      name: 'String!',
      is_default: 'Boolean',
      sound: 'String',
      tag: 'String!',
    },
    TAG,
  );

export const createTagRequest = tagMutation('create_channel_tag');

export const updateTagRequest = tagMutation('update_channel_tag');

export const deleteTagRequest = mutation<InChannel & { tag: string }, ChannelTag>(
  'delete_channel_tag',
  { ...IN_CHANNEL, tag: 'String!' },
  TAG,
);
