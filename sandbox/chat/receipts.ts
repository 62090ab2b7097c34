/*
 * Keeps for each chat how far each person has read, as a map from user id to message id.
 * send_read_receipt checks the request and hands over to markRead, which moves the mark, publishes
 * the receipt and tells the world. read_receipts lists the marks of the chat's present members.
 */
import { type Person, Refusal, type Resolver, type World } from '../domain';
import { enterChat } from './kinds';
import { chatOf, topicOf } from './state';
import type { ChatAddress } from './types';

const receiptRecord = ({ type, id }: ChatAddress, userId: string, messageId: string) => ({
  type,
  parent_id: id,
  dm_id: type === 'dm' ? id : null,
  user_id: userId,
  last_read_id: messageId,
});

export const receiptQueries: Record<string, Resolver> = {
  read_receipts: (_root, args, context) => {
    const { world, parent } = enterChat(context, args.parent_id);
    // Marks stay in the map by user id, so those of people no longer in the chat are filtered out
    // here.
    const memberIds = new Set(parent.memberIds());
    return [...chatOf(world, parent.id).readMarks]
      .filter(([userId]) => memberIds.has(userId))
      .map(([userId, messageId]) => receiptRecord(parent, userId, messageId));
  },
};

/** A mark only moves forward. Gives the receipt that stands afterwards. */
export function markRead(
  world: World,
  chat: ChatAddress,
  person: Person,
  messageId: string,
  topicId?: string,
) {
  const { readMarks } = chatOf(world, chat.id);
  const held = readMarks.get(person.user_id);
  // Ids are compared as numbers, because as text '9' would come after '10'. An equal id counts as
  // already read, and the receipt returned then names the held mark, not the one asked for.
  if (held && BigInt(held) >= BigInt(messageId)) {
    // In a channel the mark among the topics moves by itself.
    if (topicId) world.tell('chat_read', { chat, person, topicId });
    return receiptRecord(chat, person.user_id, held);
  }
  readMarks.set(person.user_id, messageId);
  const receipt = receiptRecord(chat, person.user_id, messageId);
  world.publish(topicOf(chat), 'read_receipt', receipt);
  // The person's own topic gets the receipt as well as the chat's.
  world.publish(`user:${person.user_id}`, 'read_receipt', receipt);
  world.tell('chat_read', { chat, person, topicId });
  return receipt;
}

export const receiptMutations: Record<string, Resolver> = {
  send_read_receipt: (_root, args, context) => {
    const { world, person, parent } = enterChat(context, args.parent_id);
    // BigInt throws on text that is no number, so the id must be shown to be digits before
    // markRead sees it.
    if (!/^\d+$/.test(args.message_id)) throw new Refusal('This is not an id.', 'invalid_request');
    return markRead(world, parent, person, args.message_id, args.topic_id);
  },
};
