import { AnalyticsTracker } from '@/core/analytics';
import { serverOperation } from '@/core/store';
import { myChannels } from './membership';
import { loadChannelMeta } from './metadata';
import * as requests from './requests';
import type { ChannelEdit, NewChannel } from './types';

export const createChannel = (channelParams: NewChannel) =>
  serverOperation({
    start: { type: 'channel/CREATE_CHANNEL', channelParams },
    async request() {
      const answer = await requests.createChannelRequest({
        name: channelParams.name,
        description: channelParams.description || '',
        sport: channelParams.sport,
        sharding_enabled: !!channelParams.shardingEnabled,
        sort_order: channelParams.sortOrder || 'last_created',
        is_private: channelParams.isPrivate,
        avatar_url: channelParams.avatarUrl || undefined,
        parent_id: channelParams.parentId || undefined,
        default_moderator_role: channelParams.isDefaultModeratorRole || undefined,
      });
      AnalyticsTracker.trackChannelCreate();
      return answer;
    },
    completed: (channel) => channel && { type: 'channel/CREATE_CHANNEL_COMPLETED', channel },
    failed: { type: 'channel/CREATE_CHANNEL_ERRORS' },
    reload: myChannels(),
  });

export const updateChannel = (edited: ChannelEdit) =>
  serverOperation({
    start: { type: 'channel/UPDATE_CHANNEL', channel: edited },
    request: () =>
      requests.updateChannelRequest({
        ...edited,
        description: edited.description || '',
        sharding_enabled: !!edited.sharding_enabled,
        avatar_url: edited.avatar_url || undefined,
      }),
    completed: (channel) => channel && { type: 'channel/UPDATE_CHANNEL_COMPLETED', channel },
    failed: { type: 'channel/UPDATE_CHANNEL_ERRORS' },
    reload: myChannels(),
  });

export const deleteChannel = (channelId: string) =>
  serverOperation({
    request: () => requests.deleteChannelRequest({ channel_id: channelId }),
    completed: (channel) => channel && { type: 'channel/DELETE_CHANNEL_COMPLETED', channel },
    failed: { type: 'channel/DELETE_CHANNEL_ERRORS' },
    reload: myChannels(),
  });

type TagDetails = [
  channelId: string,
  color: string,
  description: string,
  name: string,
  tag: string,
];

const toTagArguments = ([channelId, color, description, name, tag]: TagDetails) => ({
  channel_id: channelId,
  color,
  description,
  name,
  tag,
  is_default: true,
  sound: 'alert',
});

export const createChannelTag = (...details: TagDetails) =>
  serverOperation({
    start: { type: 'channel/CREATE_CHANNEL_TAG' },
    request: () => requests.createTagRequest(toTagArguments(details)),
    completed: (tag) => tag && { type: 'channel/CREATE_CHANNEL_TAG_COMPLETED', tag },
    failed: { type: 'channel/CREATE_CHANNEL_TAG_ERRORS' },
    reload: loadChannelMeta(details[0]),
  });

export const updateChannelTag = (oldTag: string, ...details: TagDetails) =>
  serverOperation({
    start: { type: 'channel/UPDATE_CHANNEL_TAG' },
    request: () => requests.updateTagRequest(toTagArguments(details)),
    completed: (tag) => tag && { type: 'channel/UPDATE_CHANNEL_TAG_COMPLETED', tag, oldTag },
    failed: { type: 'channel/UPDATE_CHANNEL_TAG_ERRORS' },
    reload: loadChannelMeta(details[0]),
  });

export const deleteChannelTag = (channelId: string, key: string) =>
  serverOperation({
    start: { type: 'channel/DELETE_CHANNEL_TAG', channelId, tag: key },
    request: () => requests.deleteTagRequest({ channel_id: channelId, tag: key }),
    completed: (tag) => tag && { type: 'channel/DELETE_CHANNEL_TAG_COMPLETED', tag, channelId },
    failed: { type: 'channel/DELETE_CHANNEL_TAG_ERRORS' },
    reload: loadChannelMeta(channelId),
  });
