import { inChannel } from '../channels/state';
import { chatOf } from '../chat/state';
import { DAY } from '../clock';
import { type Context, type Resolver, requireUser, type World } from '../domain';
import { pageBefore } from '../pages';
import {
  findAnyTopic,
  findTopic,
  isOpen,
  maySee,
  newestFirst,
  type Topic,
  topicRecord,
  topicsOf,
} from './state';

interface PageArguments {
  before?: string;
  show_hidden?: boolean;
  show_shadowed?: boolean;
}

const recordsOf = ({ world, person }: Context, topics: Topic[]) =>
  topics.map((topic) => topicRecord(world, topic, person));

/** Talk and floaties make a topic hot, and it cools by the day. */
function hottestFirst(world: World) {
  const heatOf = ({ topic_id: id, upvotes, created }: Topic) =>
    (1 + upvotes + 3 * chatOf(world, id).messages.length) / (1 + (world.now() - created) / DAY);
  return (one: Topic, other: Topic) => heatOf(other) - heatOf(one);
}

/** The open topics of some channels; a channel that is gone or closed gives none. */
const ranked =
  (orderIn: (world: World) => typeof newestFirst): Resolver =>
  (_, { channel_id: one, channel_ids: ids = [one], limit }, context) => {
    const { world } = context;
    const topics = [...new Set<string>(ids)]
      .flatMap((id) => topicsOf(world, id))
      .filter((topic) => isOpen(topic) && maySee(world, topic, requireUser(context)));
    return recordsOf(context, topics.sort(orderIn(world)).slice(0, limit ?? undefined));
  };

const single =
  (find: typeof findTopic): Resolver =>
  (_, address, context) => {
    const person = requireUser(context);
    return topicRecord(context.world, find(context.world, address, person).topic, person);
  };

export const topicQueries: Record<string, Resolver> = {
  topics: inChannel<PageArguments>((inside, args) => {
    const { world, state, person } = inside;
    const isAskedFor = (topic: Topic) => {
      // To its author a shadowed topic is one like any other.
      const isShadowed = topic.shadowed && topic.author_id !== person.user_id;
      if (args.show_shadowed || isShadowed) return args.show_shadowed && isShadowed;
      return args.show_hidden ? topic.hidden : !topic.hidden && !topic.pinned;
    };
    const topics = topicsOf(world, state.channel.channel_id).filter(
      (topic) => maySee(world, topic, person) && isAskedFor(topic),
    );
    return recordsOf(
      inside,
      pageBefore(topics, (topic) => topic.topic_id, args.before),
    );
  }),

  pinned_topics: inChannel((inside) => {
    const topics = topicsOf(inside.world, inside.state.channel.channel_id);
    return recordsOf(
      inside,
      topics.filter((topic) => topic.pinned && isOpen(topic)),
    );
  }),

  topic: single(findTopic),
  get_topic: single(findAnyTopic),

  trending_channel_topics: ranked(hottestFirst),
  trending_topics: ranked(hottestFirst),
  feed_topics: ranked(hottestFirst),
  latest_topics: ranked(() => newestFirst),

  is_subscribed: (_, { type_id: topicId }, context) =>
    context.world.topics.get(topicId)?.subscriberIds.has(requireUser(context).user_id) ?? false,
};
