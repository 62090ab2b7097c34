import { getLastMessageTextForAttachment } from '@/rules/messages';
import { requirePerson } from '../accounts/people';
import { chatOf, countBefore } from '../chat/state';
import type { Message, ParentType } from '../chat/types';
import type { Happenings, Person, World } from '../domain';
import { pushSettingsOf } from '../drafts/own_choices';
import { maySee, type Topic } from '../topics/state';
import { subjectOf } from './draft_pushes';
import { isSwitchedOff, isSwitchedOn, notify, type Push, plainText } from './send';

/** The switches of a message's own kind: all of them must be on, as far as the chat has them. */
const TALK = ['allow_pn', 'user_message_pn'];
const MENTION = ['mention_pn'];

/**
 * The platform's own messages that are pushed as they stand, by the switch of each. Moves and the
 * trade block have pushes in other words for each reader.
 */
const NEWS: Record<string, string> = {
  league_report: 'league_report_pn',
  player_nickname_update: 'player_nickname_update',
  team_name_update: 'team_name_update',
  mascot_message: 'mascot_message',
  join_league: 'allow_pn',
  leave_league: 'allow_pn',
  trophy: 'allow_pn',
};

interface Audience {
  /** What the push says of the chat. */
  about: object;
  /** The title of what the platform itself says there. */
  name?: string;
  /** Those who have none of these switches of the chat off. */
  listIds(switches: string[]): string[];
}

const isAnyOff = (switches: string[], values: object, off: unknown) =>
  switches.some((name) => (values as Record<string, unknown>)[name] === off);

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
        name: state.league.name,
        listIds: (switches) =>
          [...state.members].flatMap(([userId, { metadata }]) =>
            isAnyOff(switches, metadata, 'off') ? [] : userId,
          ),
      }
    );
  },
  dm(world, id) {
    const conversation = world.conversations.get(id);
    return (
      conversation && {
        about: { dm_id: id, dm_title: conversation.title ?? undefined },
        listIds: (switches) =>
          [...conversation.members].flatMap(([userId, member]) =>
            isAnyOff(switches, member, false) ? [] : userId,
          ),
      }
    );
  },
  draft(world, id) {
    const state = world.drafts.get(id);
    return (
      state && {
        about: subjectOf(world, state),
        listIds: (switches) =>
          [...state.userIds].filter(
            (userId) => !isAnyOff(['allow_pn', ...switches], pushSettingsOf(state, userId), false),
          ),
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
      listIds: (switches) =>
        listListeners(world, topic, (person) =>
          switches === MENTION
            ? !isSwitchedOff(world, person, channelId, 'mention_pn')
            : isSwitchedOn(world, person, channelId, 'new_message_pn'),
        ).map((person) => person.user_id),
    };
  },
};

/** Whose message of the topic is answered, while its first answers still count as news. */
const ANSWERS_TOLD = 5;

function findAnswered(
  world: World,
  { parent_id: chatId, attachment }: Message,
): string | undefined {
  const answeredId = quotedIn(attachment);
  const { messages } = chatOf(world, chatId);
  const answers = messages.filter((one) => quotedIn(one.attachment) === answeredId);
  if (!answeredId || answers.length > ANSWERS_TOLD) return undefined;
  return messages.find(({ message_id: id }) => id === answeredId)?.author_id;
}

const quotedIn = (attachment: Message['attachment']) =>
  attachment?.type === 'reply' ? (attachment.data as { messageId?: string }).messageId : undefined;

/** Whether somebody hears what happens to his own messages in a topic. */
const hearsOfOwn = (world: World, { parent_id: id }: Message, userId: string, name: string) => {
  const topic = world.topics.get(id);
  return (
    !!topic &&
    listListeners(world, topic, (person) => person.user_id === userId).some(
      (person) => !isSwitchedOff(world, person, topic.channel_id, name),
    )
  );
};

/** By so many predecessors a device can tell whether its copy of the chat has a gap. */
const PREDECESSORS = 3;

/** Tells a chat's members of what one of them wrote, as far as their switches allow. */
export function pushChatMessage(world: World, posted: Happenings['message_posted']): void {
  const { message, record, mentionedIds, actorId } = posted;
  const { parent_id: chatId, parent_type: chatType, author_is_bot: isNews } = message;
  const ownSwitch = NEWS[message.attachment?.type ?? ''];
  const audience = (ownSwitch || !isNews) && AUDIENCES[chatType]?.(world, chatId);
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

  const named = audience.listIds(MENTION).filter((id) => mentionedIds.includes(id));
  const answered = findAnswered(world, message);
  const hearing = audience.listIds(isNews ? [ownSwitch] : TALK);
  if (answered && hearsOfOwn(world, message, answered, 'topic_reply_pn')) hearing.push(answered);
  const type = chatType === 'topic' ? 'topic_reply' : chatType;
  const title = isNews ? audience.name : message.author_display_name;
  const body = plainText(message.text) || getLastMessageTextForAttachment(message.attachment);
  for (const userId of new Set([...hearing, ...named])) {
    const push = { title, body, type: named.includes(userId) ? 'mention' : type, data };
    notify(world, userId, push, actorId);
  }
}

/** Whoever wrote in a topic hears what others think of it. */
export function pushReaction(world: World, given: Happenings['reaction_given']): void {
  const { message, reactor } = given;
  const { parent_id: topicId, author_id: authorId, message_id } = message;
  if (message.author_is_bot || !hearsOfOwn(world, message, authorId, 'reaction_pn')) return;
  const push = {
    title: reactor.display_name,
    body: `${reactor.display_name} reacted to your message.`,
    type: 'reaction',
    data: {
      topic_id: topicId,
      channel_id: world.topics.get(topicId)?.channel_id,
      message_id,
      author_avatar: reactor.avatar,
    },
  };
  notify(world, authorId, push, reactor.user_id);
}

/** A topic that a moderator has pushed is breaking news for the channel's members. */
export const pushTopic = (world: World, { topic }: Happenings['topic_pushed']) =>
  announce(world, topic, { type: 'topic_push', android_sound: 'push' }, () => true);

/** For those who want to hear of every topic, or of every hidden one. */
export function pushNewTopic(world: World, { topic }: Happenings['topic_created']): void {
  const type = topic.hidden ? 'new_hidden_topic' : 'new_topic';
  const wants = (person: Person) => isSwitchedOn(world, person, topic.channel_id, `${type}_pn`);
  announce(world, topic, { type }, wants, topic.author_id);
}

function announce(
  world: World,
  topic: Topic,
  kind: Push,
  wants: (person: Person) => boolean,
  actorId?: string,
): void {
  const { topic_id, channel_id } = topic;
  for (const person of listListeners(world, topic, wants)) {
    const title = world.channels.get(channel_id)?.channel.name;
    const body = plainText(topic.title);
    const push = { ...kind, title, body, data: { topic_id, channel_id } };
    notify(world, person.user_id, push, actorId);
  }
}
