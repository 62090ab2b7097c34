/*
 * Puts the channels domain together: an empty map that the seed fills, one table merged from the
 * resolvers of the neighbouring modules, the listener for read marks, and the rule for who may
 * follow a channel.
 */
import type { Domain } from '../domain';
import { mergeResolvers } from '../merge_tables';
import { followReadMarks } from './chat';
import { managementResolvers } from './management';
import { memberResolvers } from './members';
import { membershipResolvers } from './membership';
import { roleResolvers } from './roles';
import { recommendChannels, seedChannels } from './seeds';
import { isVisibleTo } from './state';
import { tagResolvers } from './tags';

export const channelsDomain: Domain = {
  directory: __dirname,
  records: { channels: () => new Map() },
  seed: seedChannels,
  hears: followReadMarks,
  resolvers: mergeResolvers(
    membershipResolvers,
    managementResolvers,
    memberResolvers,
    roleResolvers,
    tagResolvers,
    { Query: { recommended_categorized_channels: (_, __, { world }) => recommendChannels(world) } },
  ),
  topics: {
    channel(id, person, world) {
      const state = world.channels.get(id);
      // An unknown channel and a hidden one both give false, so they look the same to the asker.
      return !!state && isVisibleTo(state, person);
    },
  },
};
