import { AnalyticsTracker } from '@/core/analytics';
import { cachedQuery, prepareQuery, sendQuery } from '@/core/api';
import { TeamService } from '@/core/services';
import { serverOperation, storeAction } from '@/core/store';
import { Duration } from '@/utils/duration';
import * as requests from './requests';

/** The start-up load brings them too. */
export const myChannels = () =>
  serverOperation({
    start: { type: 'channel/MY_CHANNELS' },
    request: () => sendQuery('joined_channels', { channels: requests.joinedChannelsField() }),
    completed: (found) =>
      found?.channels && { type: 'channel/MY_CHANNELS_COMPLETED', channels: found.channels },
    failed: { type: 'channel/MY_CHANNELS_ERRORS' },
  });

export const getTrendingChannels = (limit = 25) =>
  cachedQuery({
    query: prepareQuery('trending_channels', { channels: requests.trendingChannelsField(limit) }),
    queryKey: ['trending_channels', limit],
    cacheTime: Duration.hours(24),
    staleTime: Duration.hours(24),
    completed: ({ channels = [] }) => ({
      type: 'channel/GET_TRENDING_CHANNELS_COMPLETED',
      channels,
    }),
    failed: { type: 'channel/GET_TRENDING_CHANNELS_ERRORS' },
  });

export const getChannelsByParent = (parentId: string) =>
  serverOperation({
    start: { type: 'channel/GET_CHANNELS_BY_PARENT', parentId },
    request: () => requests.channelsByParentRequest({ parent_id: parentId }),
    completed: (channels = []) => ({
      type: 'channel/GET_CHANNELS_BY_PARENT_COMPLETED',
      channels,
      parentId,
    }),
    failed: { type: 'channel/GET_CHANNELS_BY_PARENT_ERRORS', parentId },
  });

/** Counts a visit. Nobody waits for it. */
export function _trackChannelJoin(channelId: string): void {
  requests.trackJoinRequest({ channel_id: channelId });
}

/** Following a team's channel is following the team. */
const reloadFavoriteTeams = () => TeamService.Cache.reloadFavoriteTeams();

/** Without a place, the channel comes last. */
export function joinChannel(channelId: string, place?: number) {
  const displayOrder = place !== undefined && place >= 0 ? place : undefined;
  return serverOperation({
    async request() {
      const answer = await requests.joinChannelRequest({
        channel_id: channelId,
        display_order: displayOrder,
      });
      AnalyticsTracker.trackChannelJoin(answer.data?.sport);
      return answer;
    },
    completed(channel) {
      if (!channel) return undefined;
      _trackChannelJoin(channel.channel_id);
      reloadFavoriteTeams();
      return { type: 'channel/JOIN_CHANNEL_COMPLETED', channel, displayOrder };
    },
    failed: { type: 'channel/JOIN_CHANNEL_ERRORS' },
    reload: myChannels(),
  });
}

export const joinChannels = (channelIds: readonly string[]) =>
  serverOperation({
    start: { type: 'channel/JOIN_MULTIPLE_CHANNELS', channelIds },
    request: () => requests.joinChannelsRequest({ channel_ids: channelIds }),
    completed(channels = []) {
      reloadFavoriteTeams();
      return { type: 'channel/JOIN_MULTIPLE_CHANNELS_COMPLETED', channels };
    },
    failed: { type: 'channel/JOIN_MULTIPLE_CHANNELS_ERRORS' },
    reload: myChannels(),
  });

export const leaveChannel = (channelId: string) =>
  serverOperation({
    request: () => requests.leaveChannelRequest({ channel_id: channelId }),
    completed(channel) {
      reloadFavoriteTeams();
      return channel && { type: 'channel/LEAVE_CHANNEL_COMPLETED', channel };
    },
    failed: { type: 'channel/LEAVE_CHANNEL_ERRORS' },
    reload: myChannels(),
  });

export const updateChannelFavorite = (channelId: string, isFavorite: boolean) =>
  serverOperation({
    request: () => requests.favoriteRequest({ channel_id: channelId, is_favorite: isFavorite }),
    completed: (channel) =>
      channel && { type: 'channel/UPDATE_CHANNEL_FAVORITE_COMPLETED', channel },
    failed: { type: 'channel/UPDATE_CHANNEL_FAVORITE_ERRORS' },
    reload: myChannels(),
  });

export const selectChannel = (channelType: string, channelId: string) =>
  storeAction({ type: 'channel/SELECT_CHANNEL', channelType, channelId });

export const hidePromotedItem = (itemKey: string) =>
  storeAction({ type: 'channel/HIDE_PROMOTED_ITEM', itemKey });

export const clearJustJoinedChannelsMap = () =>
  storeAction({ type: 'channel/CLEAR_JUST_JOINED_CHANNELS_MAP' });
