import { hasBlocked } from '../accounts/blocks';
import { requirePerson } from '../accounts/people';
import { chatOf, countBefore } from '../chat/state';
import type { ParentType } from '../chat/types';
import type { Happenings, World } from '../domain';
import { isSwitchedOff, plainText, sendPush } from './send';

type Switch = 'allow_pn' | 'mention_pn';

interface Audience {
  /** What the push says of the chat. */
  about: object;
  /** Those who have that switch of the chat on. */
  listIds(name: Switch): string[];
}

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
  // Anybody may write here, so only those who are named hear of it.
  topic(world, id) {
    const channelId = world.topics.get(id)?.channel_id ?? '';
    const memberIds = [...(world.channels.get(channelId)?.members.keys() ?? [])];
    const listens = (userId: string) =>
      !isSwitchedOff(world, requirePerson(world, userId), channelId, 'mention_pn');
    return {
      about: { topic_id: id, channel_id: channelId },
      listIds: (name) => (name === 'mention_pn' ? memberIds.filter(listens) : []),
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
    if (userId === authorId || isMuted || hasBlocked(world, person, authorId)) continue;
    const type = named.includes(userId) ? 'mention' : chatType;
    sendPush(world, person, {
      title: message.author_display_name,
      body: plainText(message.text) || 'Sent an attachment',
      type,
      data,
    });
  }
}

/** A topic that a moderator has pushed is breaking news for the channel's members. */
export function pushTopic(world: World, { topic }: Happenings['topic_pushed']): void {
  const { topic_id, channel_id } = topic;
  const state = world.channels.get(channel_id);
  for (const userId of state?.members.keys() ?? []) {
    const person = requirePerson(world, userId);
    if ([userId, channel_id].some((id) => isSwitchedOff(world, person, id))) continue;
    sendPush(world, person, {
      title: state?.channel.name,
      body: plainText(topic.title),
      type: 'topic_push',
      android_sound: 'push',
      data: { topic_id, channel_id },
    });
  }
}
