/*
 * Lists what the signed-in person has done in topics, one kind of activity at a time. The kind
 * picks a function from DEEDS, which turns a topic into deeds; these are narrowed to the person's
 * own, joined with facts about the topic, and paged.
 */
import { chatOf } from '../chat/state';
import { Refusal, type Resolver, requireUser, type World } from '../domain';
import { pageBefore } from '../pages';
import { maySee, type Topic } from '../topics/state';

/**
 * type_id is the id of the topic or message that was made, and serves as the key for paging.
 */
interface Deed {
  type_id: string;
  user_id: string;
  created: number;
  details?: object;
}

/** What people have done in a topic, by the kind of activity. */
const DEEDS = new Map<string, (world: World, topic: Topic) => Deed[]>([
  [
    'create_topic',
    (_, { topic_id, author_id, created }) => [{ type_id: topic_id, user_id: author_id, created }],
  ],
  [
    'create_message',
    (world, topic) =>
      chatOf(world, topic.topic_id).messages.map(({ text, text_map, ...message }) => ({
        type_id: message.message_id,
        user_id: message.author_id,
        created: message.created,
        details: { text, text_map },
      })),
  ],
]);

export const listActivities: Resolver = (_, { type, before }, context) => {
  const { world } = context;
  const person = requireUser(context);
  // An unknown kind is refused, so a client does not take it for an empty list.
  const deedsIn = DEEDS.get(type);
  if (!deedsIn) throw new Refusal('There is no such kind of activity.', 'invalid_request');
  const activities = [...world.topics.values()]
    .filter((topic) => !topic.deleted && maySee(world, topic, person))
    .flatMap((topic) => {
      // Copies chosen fields, so the rest of the topic stays out of the metadata.
      const { topic_id, channel_id, title, title_map, channel_tags } = topic;
      const about = { topic_id, channel_id, title, title_map, channel_tags };
      return deedsIn(world, topic)
        .filter((deed) => deed.user_id === person.user_id)
        .map(({ details, ...deed }) => ({ ...deed, type, metadata: { ...about, ...details } }));
    });
  return pageBefore(activities, (activity) => activity.type_id, before);
};
