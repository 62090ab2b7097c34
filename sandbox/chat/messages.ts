/*
 * Answers the queries and mutations about a chat's messages: listing, sending, editing, deleting,
 * pinning and reporting them, and storing files to attach. Apart from link_preview, the resolvers
 * start with enterChat, directly or through a helper, naming the rights the action needs, and then
 * work on the chat's stored message objects. Changes are made in place and then published to the
 * chat's topic. A file or poll is created first and then named by its id in create_message, where
 * readAttachment checks that it belongs to the sender.
 */
import type { AttachmentType } from '@/rules/messages';
import { type Context, Refusal, type Resolver, refuseIf, requireUser } from '../domain';
import { mapOf } from '../leagues/key_value_lists';
import { enterChat } from './kinds';
import { embedOfLink } from './links';
import { postMessage } from './post';
import { chatOf, countBefore, findMessage, messageRecord, topicOf } from './state';
import { writeText } from './tokens';
import type { Attachment, ChatParent, ChatRight, Message } from './types';

/**
 * Also the ceiling for the limit a caller may ask for in messages_by_reaction.
 */
const PAGE_SIZE = 50;
const LONGEST_TEXT = 10_000;

/** What members attach to a message or a topic as plain data. */
export const MEDIA_TYPES: string[] = [
  'gif',
  'giphy',
  'mascot',
  'photo',
  'video',
  'voice',
] satisfies AttachmentType[];

/** With any other type a member could pass for the platform: a forged trade, a forged trophy. */
const OTHERS: AttachmentType[] = ['file', 'poll', 'reply', 'share'];
const SENT_BY_MEMBERS = new Set([...MEDIA_TYPES, ...OTHERS]);

/**
 * A trade_dm is the one type whose permission depends on the chat: it passes in a direct message
 * and is refused elsewhere.
 */
const maySend = (type: string, parent: ChatParent) =>
  SENT_BY_MEMBERS.has(type) || (type === 'trade_dm' && parent.type === 'dm');

/**
 * An attachment comes in one of two ways: by attachment_id for a poll or a stored file, or as
 * plain data in two lists, keys and values, which mapOf joins.
 */
interface Sending {
  parent_id: string;
  attachment_type?: string | null;
  attachment_id?: string | null;
  k_attachment_data?: string[];
  v_attachment_data?: string[];
}

function checkText(text: string | null | undefined): void {
  // The length is counted in UTF-16 units, so an emoji may count as two or more. Exactly 10,000
  // passes, and a missing text counts as 0.
  if ((text?.length ?? 0) > LONGEST_TEXT) {
    throw new Refusal('A message has at most 10,000 characters.', 'invalid_request');
  }
}

function readAttachment(args: Sending, context: Context): Attachment | null {
  const { attachment_type: type, attachment_id: id } = args;
  if (!type) return null;
  // A reply is no more than a quotation.
  const rights: ChatRight[] = type === 'reply' ? [] : ['attach'];
  // Enters the chat again although create_message has done so, because the right to attach depends
  // on the type read here.
  const { world, person, parent } = enterChat(context, args.parent_id, ...rights);
  refuseIf(!maySend(type, parent) && 'You may not send this kind of attachment.', 'forbidden');
  if (type === 'poll') {
    const poll = world.polls.get(id ?? '');
    // A missing poll gets the same answer as somebody else's. A poll already tied to a chat may be
    // sent there again, but not to another chat.
    if (poll?.creatorId !== person.user_id || (poll.chat && poll.chat.id !== parent.id)) {
      throw new Refusal('There is no such poll.', 'not_found');
    }
    // Ties the poll to this chat. From now on findPoll in polls.ts admits those who may enter the
    // chat, where before it admitted the creator alone. Since this changes state, create_message
    // checks the text first, so a message refused for its length leaves the poll untied.
    poll.chat = { type: parent.type, id: parent.id };
    return { type, data: poll.poll_id };
  }
  if (!id) return { type, data: mapOf(args.k_attachment_data, args.v_attachment_data) };
  const file = world.chatFiles.get(id);
  // An unknown id leaves file undefined, which differs from the person's id too, so both cases end
  // in the same refusal.
  if (file?.user_id !== person.user_id) throw new Refusal('There is no such file.', 'not_found');
  return { type, data: file };
}

/** The message that a request names; somebody else's only with that right. */
function takeMessage(args: Record<string, string>, context: Context, right: ChatRight) {
  const { world, person, parent } = enterChat(context, args.parent_id);
  const message = findMessage(world, parent.id, args.message_id);
  // Authors need no extra right for their own message. For somebody else's, the chat is entered a
  // second time with the right that the caller named.
  if (message.author_id !== person.user_id) enterChat(context, parent.id, right);
  return { world, person, parent, message };
}

/**
 * Builds the resolvers for both pin_message and unpin_message, which differ only in the flag they
 * write.
 */
const setPinned =
  (pinned: boolean): Resolver =>
  (_root, args, context) => {
    const { world, parent } = enterChat(context, args.parent_id, 'pin');
    const message = Object.assign(findMessage(world, parent.id, args.message_id), { pinned });
    // The record for the topic is made without a person because it goes to many readers. Records
    // returned to the caller are made with the person who asked.
    world.publish(topicOf(parent), 'message_updated', messageRecord(world, message));
    return true;
  };

/** A query that answers with some of a chat's messages. */
const listing =
  <Arguments>(choose: (messages: Message[], args: Arguments) => Message[]): Resolver =>
  (_root, args, context) => {
    const { world, person, parent } = enterChat(context, args.parent_id);
    const chosen = choose(chatOf(world, parent.id).messages, args);
    return chosen.map((message) => messageRecord(world, message, person));
  };

export const messageQueries: Record<string, Resolver> = {
  link_preview(_root, { url }, context) {
    requireUser(context);
    // The URL constructor throws on text it cannot parse, so that is tested first and such a link
    // simply has no preview.
    return URL.canParse(url) ? embedOfLink(context.world, new URL(url)) : undefined;
  },

  messages: listing<{ before?: string; order_by?: string }>((messages, { before, order_by }) => {
    // An undefined place means no cursor, which differs from 0: slice(0, undefined) takes the
    // whole list, slice(0, 0) nothing.
    const place = before ? countBefore(messages, before) : undefined;
    // Going up, place is where the page starts: 50 gives positions 50 to 99.
    if (order_by === 'asc') return messages.slice(place ?? 0, (place ?? 0) + PAGE_SIZE);
    // Going down, the page ends just before place and is turned newest first. With 120 messages
    // and no cursor it holds positions 119 down to 70; with place 70 it holds 69 down to 20.
    return messages.slice(0, place).slice(-PAGE_SIZE).reverse();
  }),

  pinned_messages: listing((messages) => messages.filter(({ pinned }) => pinned).reverse()),

  messages_by_reaction: listing<{ reaction: string; limit?: number }>((messages, args) => {
    // Asking for 'total' counts each reaction of whatever kind. With two hearts and one fire,
    // 'total' gives 3 and 'heart' gives 2.
    const count = ({ reactors }: Message) =>
      reactors.filter(({ reaction }) => ['total', reaction].includes(args.reaction)).length;
    // Messages with a count of 0 fall out. The filter also makes a new array, so the sort does not
    // reorder the chat's own list; messages with equal counts keep their chat order.
    return messages
      .filter(count)
      .sort((one, other) => count(other) - count(one))
      .slice(0, Math.min(args.limit ?? PAGE_SIZE, PAGE_SIZE));
  }),
};

export const messageMutations: Record<string, Resolver> = {
  create_message: (_root, args, context) => {
    const rights: ChatRight[] = args.pinned ? ['write', 'pin'] : ['write'];
    const { world, person, parent } = enterChat(context, args.parent_id, ...rights);
    // A client_id makes sending repeatable: a second request with the same one gets the stored
    // message back and posts nothing. postMessage records only client ids that are not empty, so
    // messages without one are not taken for repeats.
    const sentBefore = chatOf(world, parent.id).byClientId.get(args.client_id);
    if (sentBefore && sentBefore.author_id !== person.user_id) {
      throw new Refusal('Another message has this id.', 'invalid_request');
    }
    if (sentBefore) return messageRecord(world, sentBefore, person);
    checkText(args.text);
    const attachment = readAttachment(args, context);
    // A text of nothing but spaces counts as no text, though it may accompany an attachment.
    if (!attachment && !args.text?.trim()) {
      throw new Refusal('A message needs a text or an attachment.', 'invalid_request');
    }
    // The role is kept only if the chat knows roles and confirms that this person has the one
    // claimed; otherwise it is null.
    const message = postMessage(world, parent, {
      author: person,
      text: args.text,
      attachment,
      client_id: args.client_id,
      author_role_id: parent.hasRole?.(person, args.role_id) ? args.role_id : null,
      pinned: args.pinned,
    });
    return messageRecord(world, message, person);
  },

  edit_message: (_root, args, context) => {
    const { world, person, parent, message } = takeMessage(args, context, 'edit_any');
    // takeMessage asks for edit_any only when the message is somebody else's. The right to write
    // is needed in both cases.
    enterChat(context, parent.id, 'write');
    checkText(args.text);
    Object.assign(message, writeText(world, parent, args.text), { edited: true });
    world.publish(topicOf(parent), 'message_updated', messageRecord(world, message));
    return messageRecord(world, message, person);
  },

  delete_message: (_root, args, context) => {
    const { world, parent, message } = takeMessage(args, context, 'delete_any');
    const { messages } = chatOf(world, parent.id);
    // The message must come from this same list: for an object not in it, indexOf gives -1 and
    // splice would remove the last message instead.
    messages.splice(messages.indexOf(message), 1);
    // The content is cleared before the record is made, so the event names the deleted message
    // without carrying its text or attachment.
    const emptied = { text: null, text_map: null, attachment: null, pinned: false, reactors: [] };
    Object.assign(message, emptied);
    world.publish(topicOf(parent), 'message_deleted', messageRecord(world, message));
    world.tell('message_deleted', { message });
    return true;
  },

  report_message: (_root, args, context) => {
    const { world, person, parent } = enterChat(context, args.parent_id);
    const { message_id: id, author_id: authorId } = findMessage(world, parent.id, args.message_id);
    if (authorId === person.user_id) {
      throw new Refusal('You cannot report your own message.', 'invalid_request');
    }
    // The reporters of a message form a set, so a second report by the same person changes
    // nothing. For the first report the set is built from undefined, which gives an empty one.
    world.messageReports.set(id, new Set(world.messageReports.get(id)).add(person.user_id));
    return true;
  },

  pin_message: setPinned(true),
  unpin_message: setPinned(false),

  create_file: (_root, args, context) => {
    const { world, person, parent } = enterChat(context, args.parent_id, 'write', 'attach');
    // The fields set here come after the spread and so override the same names in args. That
    // matters for user_id, which readAttachment compares with the sender.
    const file = {
      ...args,
      parent_type: parent.type,
      file_id: world.nextId(),
      user_id: person.user_id,
      created: world.now(),
    };
    world.chatFiles.set(file.file_id, file);
    return file;
  },
};
