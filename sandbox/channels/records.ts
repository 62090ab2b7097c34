import { chatOf } from '../chat/state';
import type { Person, World } from '../domain';
import { isOpen, lastMessageId, topicsOf } from '../topics/state';
import { type ChannelState, isVisibleTo } from './state';

const byValue = (one: string, other: string) => Number(BigInt(one) - BigInt(other));

/** Without a viewer, as for an event to all members, nobody's own star and marks are told. */
export function channelRecord(world: World, state: ChannelState, viewer?: Person) {
  const { channel_id: id } = state.channel;
  const topics = topicsOf(world, id).filter(isOpen);
  const messageIds = topics.flatMap((topic) => lastMessageId(world, topic) ?? []);
  const member = viewer && state.members.get(viewer.user_id);
  const own = member && {
    is_favorite: member.isFavorite ?? false,
    display_order: member.order ?? 0,
    last_topic_read_id: member.lastTopicReadId ?? null,
    // A member always has a mark, or the app would never send one. A channel is older than its messages.
    last_message_read_id: chatOf(world, id).readMarks.get(viewer.user_id) ?? id,
  };
  return {
    ...state.channel,
    last_topic_id: topics[0]?.topic_id ?? null,
    last_message_id: messageIds.sort(byValue).at(-1) ?? null,
    ...own,
  };
}

/** Tells the person's devices, and gives the record that they get. */
export function announceToMember(world: World, state: ChannelState, person: Person, event: string) {
  const record = channelRecord(world, state, person);
  world.publish(`user:${person.user_id}`, event, record);
  return record;
}

/** To all who follow the channel, or those whom it `reaches`. Who has left a private one hears no more. */
export function announceInChannel(
  world: World,
  state: ChannelState,
  event: string,
  payload: Parameters<World['publish']>[2] = {},
  reaches: (person: Person) => boolean = () => true,
) {
  const hears = (person: Person) => isVisibleTo(state, person) && reaches(person);
  world.publish(`channel:${state.channel.channel_id}`, event, payload, hears);
}
