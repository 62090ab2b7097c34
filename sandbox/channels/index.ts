import type { Domain } from '../domain';
import { memberResolvers } from './members';
import { seedChannels } from './seeds';

export const channelsDomain: Domain = {
  directory: __dirname,
  records: { channels: () => new Map() },
  seed: seedChannels,
  resolvers: memberResolvers,
};
