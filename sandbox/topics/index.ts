import type { Domain } from '../domain';
import { followChats, topicChat } from './chat';
import { company } from './company';
import { topicMutations } from './mutations';
import { topicQueries } from './queries';
import { seedTopics } from './seeds';

/** The posts of channels; not to be taken for the socket's topics, of which each has one. */
export const topicsDomain: Domain = {
  directory: __dirname,
  records: { topics: () => new Map() },
  seed: seedTopics,
  hears: { ...followChats, world_began: company.began },
  resolvers: { Query: topicQueries, Mutation: topicMutations },
  topics: { topic: (id, person, world) => topicChat(world, id)?.may(person, 'read') ?? false },
  inTopic: company.inTopic,
  commands: { feed: company.feed },
};
