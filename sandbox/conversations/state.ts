/*
 * Keeps the conversations and works out how each looks to one person. Joined members are stored,
 * while those merely asked are read from the open requests, and `participantIds` puts both
 * together. `dmRecord` adds the chat's summary to this, and `announceConversation` publishes such
 * a record to each person it concerns. Unread counts are derived from message ids and written to
 * the account only when they change.
 */
import { setCounters } from '../accounts/own_record';
import { accountOf, requirePerson } from '../accounts/people';
import { chatOf, chatSummary, findLastShown } from '../chat/state';
import { type Person, Refusal, type World } from '../domain';
import { findRequests } from '../requests/state';

export interface Membership {
  is_owner: boolean;
  allow_pn: boolean;
  mention_pn: boolean;
  /** An id in the order of the messages'. */
  hidden_at: string | null;
}

export interface Conversation {
  /**
   * Also the id of the chat that holds the messages, and the `type_id` of requests to join.
   */
  dm_id: string;
  dm_type: 'single' | 'group';
  /** Only a group has one. */
  title: string | null;
  created: number;
  /** Those who have joined, by user id. */
  members: Map<string, Membership>;
  /** A single conversation belongs to these two for good, also before the second has joined. */
  pairIds?: string[];
}

declare module '../domain' {
  interface WorldRecords {
    conversations: Map<string, Conversation>;
  }
}

/**
 * Makes a new object for each call, since a membership is changed in place, for instance when
 * ownership passes on.
 */
export const newMembership = (isOwner = false): Membership => ({
  is_owner: isOwner,
  allow_pn: true,
  mention_pn: true,
  hidden_at: null,
});

/** A conversation that nobody but its owner has joined. */
export function addConversation(
  world: World,
  type: Conversation['dm_type'],
  owner: Person,
  otherIds: string[],
): Conversation {
  // `otherIds` are kept only for a single conversation, as its pair. For a group they are dropped
  // here, so the caller has to add or ask those people itself.
  const conversation: Conversation = {
    dm_id: world.nextId(),
    dm_type: type,
    title: null,
    created: world.now(),
    members: new Map([[owner.user_id, newMembership(true)]]),
    pairIds: type === 'single' ? [owner.user_id, ...otherIds] : undefined,
  };
  world.conversations.set(conversation.dm_id, conversation);
  return conversation;
}

/**
 * In the order in which the conversations were added, found by going through all of them.
 */
export const conversationsOf = (world: World, userId: string) =>
  [...world.conversations.values()].filter(({ members }) => members.has(userId));

/** A conversation does not exist for outsiders. */
export function findOwnConversation(world: World, dmId: string, person: Person): Conversation {
  const conversation = world.conversations.get(dmId);
  if (!conversation?.members.has(person.user_id)) {
    throw new Refusal('There is no such conversation.', 'not_found');
  }
  return conversation;
}

/** The members, and those who have been asked and not answered. */
export function participantIds(world: World, { dm_id, members, pairIds }: Conversation): string[] {
  // A single conversation still shows both people after one has left. This is the stored array
  // itself, so callers must not change it.
  if (pairIds) return pairIds;
  const asked = findRequests(world, { type_id: dm_id }).map((request) => request.requestee_id);
  // Members come first, in the order of joining. The set is needed because someone can be a member
  // and still have an open request, as while `joinConversation` announces him.
  return [...new Set([...members.keys(), ...asked])];
}

export function userSummary(world: World, userId: string) {
  // Only these fields go out to others; email and phone stay behind.
  const { display_name, real_name, avatar } = requirePerson(world, userId);
  return { user_id: userId, display_name, real_name, avatar, is_bot: false };
}

export const lastMessageOf = (world: World, { dm_id }: Conversation, userId: string) =>
  findLastShown(world, dm_id, requirePerson(world, userId));

/** A hidden conversation does not count as unread. */
export function isUnread(world: World, conversation: Conversation, userId: string): boolean {
  const lastId = lastMessageOf(world, conversation, userId)?.message_id;
  const marks = [
    chatOf(world, conversation.dm_id).readMarks.get(userId),
    conversation.members.get(userId)?.hidden_at,
  ];
  // The last message must be newer than both marks. With last id 300, read 200 and hidden at 250
  // it is unread; hidden at 300 it is not. A missing mark counts as 0, and without messages 0 < 0
  // is false. Ids of 18 digits are beyond what a number holds exactly, hence `BigInt`.
  return marks.every((mark) => BigInt(mark ?? 0) < BigInt(lastId ?? 0));
}

export function countUnread(world: World, userId: string) {
  const person = requirePerson(world, userId);
  // Counts conversations, not messages.
  const { length } = conversationsOf(world, userId).filter((one) => isUnread(world, one, userId));
  if (length === (accountOf(world, person).notifications.unread_dms ?? 0)) return;
  setCounters(world, person, { unread_dms: length });
}

/**
 * Also works for a viewer who has just left: `hidden_at` is then null.
 */
export const dmRecord = (world: World, conversation: Conversation, viewer: Person) => ({
  ...chatSummary(world, conversation.dm_id, viewer),
  dm_id: conversation.dm_id,
  dm_type: conversation.dm_type,
  title: conversation.title,
  hidden_at: conversation.members.get(viewer.user_id)?.hidden_at ?? null,
  member_can_invite: conversation.dm_type === 'group',
  recent_users: participantIds(world, conversation).map((id) => userSummary(world, id)),
  last_author_real_name:
    lastMessageOf(world, conversation, viewer.user_id)?.author_real_name ?? null,
});

/** Tells those members, on every device, how the conversation now looks to them. */
export function announceConversation(
  world: World,
  conversation: Conversation,
  event: 'dm_joined' | 'dm_updated' | 'dm_left',
  userIds = [...conversation.members.keys()],
) {
  // Each person gets a record of his own, because `hidden_at` and the last message shown depend on
  // the viewer.
  for (const userId of userIds) {
    const record = dmRecord(world, conversation, requirePerson(world, userId));
    world.publish(`user:${userId}`, event, record);
  }
}
