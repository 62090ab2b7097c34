import { getLastMessageTextForAttachment } from '@/rules/messages';
import { areParted } from '../accounts/blocks';
import { requirePerson } from '../accounts/people';
import { chatOf, countBefore } from '../chat/state';
import type { ParentType } from '../chat/types';
import type { Happenings, Person, World } from '../domain';
import { maySee, type Topic } from '../topics/state';
import { isSwitchedOff, isSwitchedOn, plainText, sendPush } from './send';

type Switch = 'allow_pn' | 'mention_pn';

interface Audience {
  /** What the push says of the chat. */
  about: object;
  /** Those who have that switch of the chat on. */
  listIds(name: Switch): string[];
}

/** The members who may see a topic, haven't silenced its channel and want to hear this. */
const listListeners = (world: World, topic: Topic, wants: (person: Person) => boolean) =>
  [...(world.channels.get(topic.channel_id)?.members.keys() ?? [])]
    .map((userId) => requirePerson(world, userId))
    .filter(
      (person) =>
        !isSwitchedOff(world, person, topic.channel_id) &&
        maySee(world, topic, person) &&
        wants(person),
    );

const AUDIENCES: Partial<Record<ParentType, (world: World, id: string) => Audience | undefined>> = {
  league(world, id) {
    const state = world.leagues.get(id);
    return (
      state && {
        about: { league_id: id, league_name: state.league.name },
        listIds: (name) =>
          [...state.members].flatMap(([userId, { metadata }]) =>
            metadata?.[name] === 'off' ? [] : userId,
          ),
      }
    );
  },
  dm(world, id) {
    const conversation = world.conversations.get(id);
    return (
      conversation && {
        about: { dm_id: id, dm_title: conversation.title ?? undefined },
        listIds: (name) =>
          [...conversation.members].flatMap(([userId, member]) => (member[name] ? userId : [])),
      }
    );
  },
  // Anybody may write here, so only those who are named hear of it, and who wants to hear all.
  topic(world, id) {
    const topic = world.topics.get(id);
    if (!topic) return undefined;
    const { channel_id: channelId } = topic;
    return {
      about: { topic_id: id, channel_id: channelId },
      listIds: (name) =>
        listListeners(world, topic, (person) =>
          name === 'mention_pn'
            ? !isSwitchedOff(world, person, channelId, name)
            : isSwitchedOn(world, person, channelId, 'new_message_pn'),
        ).map((person) => person.user_id),
    };
  },
};

/** By so many predecessors a device can tell whether its copy of the chat has a gap. */
const PREDECESSORS = 3;

/** Tells a chat's members of what one of them wrote, as far as their switches allow. */
export function pushChatMessage(world: World, posted: Happenings['message_posted']): void {
  const { message, record, mentionedIds } = posted;
  const { parent_id: chatId, parent_type: chatType, author_id: authorId } = message;
  const audience = !message.author_is_bot && AUDIENCES[chatType]?.(world, chatId);
  if (!audience) return;

  const { messages } = chatOf(world, chatId);
  const place = countBefore(messages, message.message_id);
  const before = messages.slice(Math.max(0, place - PREDECESSORS), place);
  const data = {
    ...audience.about,
    author_avatar: message.author_avatar,
    author_display_name: message.author_display_name,
    message: record,
    previous_message_ids: before.map(({ message_id: id }) => id),
  };

  const named = audience.listIds('mention_pn').filter((id) => mentionedIds.includes(id));
  for (const userId of new Set([...audience.listIds('allow_pn'), ...named])) {
    const person = requirePerson(world, userId);
    const isMuted = isSwitchedOff(world, person, userId);
    if (userId === authorId || isMuted || areParted(world, person, authorId)) continue;
    const type = named.includes(userId) ? 'mention' : chatType;
    sendPush(world, person, {
      title: message.author_display_name,
      body: plainText(message.text) || getLastMessageTextForAttachment(message.attachment),
      type,
      data,
    });
  }
}

/** A topic that a moderator has pushed is breaking news for the channel's members. */
export const pushTopic = (world: World, { topic }: Happenings['topic_pushed']) =>
  announce(world, topic, () => true);

/** For those who want to hear of every topic, or of every hidden one. */
export const pushNewTopic = (world: World, { topic }: Happenings['topic_created']) =>
  announce(
    world,
    topic,
    (person) =>
      person.user_id !== topic.author_id &&
      !areParted(world, person, topic.author_id) &&
      isSwitchedOn(
        world,
        person,
        topic.channel_id,
        topic.hidden ? 'new_hidden_topic_pn' : 'new_topic_pn',
      ),
  );

function announce(world: World, topic: Topic, wants: (person: Person) => boolean): void {
  const { topic_id, channel_id } = topic;
  for (const person of listListeners(world, topic, wants)) {
    if (isSwitchedOff(world, person, person.user_id)) continue;
    sendPush(world, person, {
      title: world.channels.get(channel_id)?.channel.name,
      body: plainText(topic.title),
      type: 'topic_push',
      android_sound: 'push',
      data: { topic_id, channel_id },
    });
  }
}
