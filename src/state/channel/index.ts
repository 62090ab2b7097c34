export { deliverChannelBatches, watchChannel } from './batches';
export {
  batchNewMessageReceivedInChannel,
  batchNewTopicReceivedInChannel,
  channelDeletedReceived,
  channelUpdatedReceived,
  createChannelReceived,
  joinChannelReceived,
  leftChannelReceived,
  newTopicReceivedInChannel,
  topicDeletedReceivedInChannel,
  topicPushedReceivedInChannel,
  topicUpdatedReceivedInChannel,
} from './events';
export {
  createChannel,
  createChannelTag,
  deleteChannel,
  deleteChannelTag,
  updateChannel,
  updateChannelTag,
} from './management';
export {
  _trackChannelJoin,
  clearJustJoinedChannelsMap,
  getChannelsByParent,
  getTrendingChannels,
  hidePromotedItem,
  joinChannel,
  joinChannels,
  leaveChannel,
  myChannels,
  selectChannel,
  updateChannelFavorite,
} from './membership';
export { getChannelMeta, getMetadataForChannels } from './metadata';
export { getChannel, getChannelTag } from './selectors';
export { channelSocketEvents } from './socket_events';
export {
  CHANNEL_ID,
  type Channel,
  type ChannelEdit,
  type ChannelMessage,
  type ChannelTag,
} from './types';
