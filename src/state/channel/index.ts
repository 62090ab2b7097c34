export { deliverChannelBatches } from './batches';
export * from './events';
export * from './management';
export * from './membership';
export { getChannelMeta, getMetadataForChannels } from './metadata';
export { getChannel, getChannelTag } from './selectors';
export * from './socket_events';
export * from './types';
