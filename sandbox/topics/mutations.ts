import { requirePerson } from '../accounts/people';
import { announceInChannel } from '../channels/records';
import { type ChannelState, type Inside, inChannel, requirePermission } from '../channels/state';
import { findTag } from '../channels/tags';
import { MEDIA_TYPES } from '../chat/messages';
import { Refusal, type Resolver, refuseIf, requireUser } from '../domain';
import { mapOf } from '../leagues/key_value_lists';
import { findPlayer } from '../sport/sports';
import { announceTopic, removeTopic } from './events';
import {
  addTopic,
  findTopic,
  isOpen,
  markPushed,
  maySee,
  type Topic,
  topicRecord,
  writeTitle,
} from './state';

const LONGEST_TITLE = 1000;

interface TopicArguments {
  title: string;
  channel_tag: string;
  channel_tags: string[] | null;
  player_id: string;
  sport: string;
  user_ids: string[];
  attachment_type?: string;
  k_attachment_data?: string[];
  v_attachment_data?: string[];
}

type AtTopic = Inside & { topic: Topic };

/** What an author may do to a topic without the permission. */
const AUTHORS_OWN = ['topic_edit', 'topic_delete'];

const atTopic =
  (answer: (at: AtTopic, args: TopicArguments) => unknown): Resolver =>
  (_, args, context) => {
    const { world } = context;
    const person = requireUser(context);
    return answer({ world, person, ...findTopic(world, args, person) }, args);
  };

function requireRight({ world, state, person, topic }: AtTopic, permission: string): void {
  const isOwn = topic.author_id === person.user_id && AUTHORS_OWN.includes(permission);
  // Who is banned or has left can still take a topic back, but no longer change it.
  if (isOwn && permission === 'topic_delete') return;
  requirePermission(world, state, person, isOwn ? 'message_create' : permission);
}

/** Sets some fields of a topic, tells the channel, and answers with the record. */
const editing = (change: (at: AtTopic, args: TopicArguments) => Partial<Topic>) =>
  atTopic((at, args) => {
    const { world, topic, person } = at;
    requireRight(at, 'topic_edit');
    announceTopic(world, Object.assign(topic, change(at, args)), 'topic_updated');
    return topicRecord(world, topic, person);
  });

const setPinned = (pinned: boolean) =>
  atTopic((at) => {
    requireRight(at, 'topic_pin');
    announceTopic(at.world, Object.assign(at.topic, { pinned }), 'topic_updated');
    return true;
  });

function checkedTitle(typed: string): string {
  const title = typed.trim();
  if (title && title.length <= LONGEST_TITLE) return title;
  throw new Refusal('A topic has 1 to 1,000 characters.', 'invalid_request');
}

const checkedTags = (state: ChannelState, keys: string[] | null) =>
  [...new Set(keys)].map((key) => findTag(state, key).tag);

export const topicMutations: Record<string, Resolver> = {
  create_topic: inChannel<TopicArguments>(({ world, state, person }, args) => {
    const type = args.attachment_type;
    if (type) requirePermission(world, state, person, 'message_attach');
    refuseIf(!!type && !MEDIA_TYPES.includes(type) && 'A topic cannot carry this.', 'forbidden');
    const topic = addTopic(world, state, person, {
      title: checkedTitle(args.title),
      channel_tags: checkedTags(state, args.channel_tags),
      attachment: type
        ? { type, data: mapOf(args.k_attachment_data, args.v_attachment_data) }
        : null,
    });
    announceTopic(world, topic, 'topic_created');
    world.tell('topic_created', { topic });
    return topicRecord(world, topic, person);
  }, 'topic_create'),

  change_topic_title: editing(({ world, state }, { title }) =>
    writeTitle(world, state, checkedTitle(title)),
  ),

  add_channel_tag: editing(({ state, topic }, { channel_tag: key }) => ({
    channel_tags: [...new Set([...topic.channel_tags, findTag(state, key).tag])],
  })),

  remove_channel_tag: editing(({ topic }, { channel_tag: key }) => ({
    channel_tags: topic.channel_tags.filter((held) => held !== key),
  })),

  update_channel_tags: editing(({ state }, args) => ({
    channel_tags: checkedTags(state, args.channel_tags),
  })),

  add_player_tag: editing(({ world, topic }, { sport, player_id: playerId }) => {
    if (findPlayer(world, playerId)?.sport !== sport) {
      throw new Refusal('There is no such player.', 'not_found');
    }
    return { player_tags: [...new Set([...topic.player_tags, `${sport}-${playerId}`])] };
  }),

  remove_player_tag: editing(({ topic }, { sport, player_id: playerId }) => ({
    player_tags: topic.player_tags.filter((held) => held !== `${sport}-${playerId}`),
  })),

  pin_topic: setPinned(true),
  unpin_topic: setPinned(false),

  delete_topic: atTopic((at) => {
    requireRight(at, 'topic_delete');
    removeTopic(at.world, at.topic);
    return true;
  }),

  shadow_topic: atTopic(({ world, state, person, topic }) => {
    requirePermission(world, state, person, 'topic_delete');
    const before = { ...topic };
    Object.assign(topic, { shadowed: true, pinned: false });
    // For those who no longer see it, it is gone.
    const address = { topic_id: topic.topic_id, channel_id: topic.channel_id };
    const losesIt = (one: typeof person) =>
      maySee(world, before, one) && !maySee(world, topic, one);
    announceInChannel(world, state, 'topic_deleted', address, losesIt);
    announceTopic(world, topic, 'topic_updated');
    return true;
  }),

  push_topic: atTopic((at, { channel_tag: key }) => {
    const { world, state, person, topic } = at;
    requireRight(at, 'topic_push');
    if (topic.pushed_by) throw new Refusal('This topic has been pushed already.');
    if (!isOpen(topic)) throw new Refusal('The members cannot see this topic.');
    const tag = key ? findTag(state, key).tag : topic.channel_tags[0];
    markPushed(topic, person);
    announceTopic(world, topic, 'topic_pushed');
    world.tell('topic_pushed', { topic, tag });
    return topicRecord(world, topic, person);
  }),

  create_topic_subscriptions: atTopic(({ world, state, person, topic }, { user_ids: ids }) => {
    if (ids.some((id) => id !== person.user_id)) {
      requirePermission(world, state, person, 'topic_edit');
    }
    if (!ids.every((id) => maySee(world, topic, requirePerson(world, id)))) return false;
    for (const id of ids) topic.subscriberIds.add(id);
    return true;
  }),

  unsubscribe_from_topic(_, { topic_id: topicId }, context) {
    const topic = context.world.topics.get(topicId);
    topic?.subscriberIds.delete(requireUser(context).user_id);
    return !!topic;
  },
};
