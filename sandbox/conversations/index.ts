import { markRead } from '../chat/receipts';
import {
  type Context,
  type Domain,
  type Person,
  Refusal,
  type Resolver,
  requireUser,
  type World,
} from '../domain';
import { isAskedInto, requireReachable } from '../requests/state';
import { followChats } from './chat';
import { bringIn, findByPeople, joinConversation, leaveConversation } from './membership';
import { seedConversations } from './seeds';
import {
  addConversation,
  announceConversation,
  type Conversation,
  conversationsOf,
  countUnread,
  dmRecord,
  findOwnConversation,
  isUnread,
  lastMessageOf,
  participantIds,
  userSummary,
} from './state';

const LONGEST_TITLE = 60;

interface Inside {
  world: World;
  person: Person;
  conversation: Conversation;
}

/** A field about one conversation, for its members. */
const inside =
  <Arguments>(answer: (inside: Inside, args: Arguments) => unknown): Resolver =>
  (_, args, context) => {
    const { world } = context;
    const person = requireUser(context);
    const conversation = findOwnConversation(world, args.dm_id, person);
    return answer({ world, person, conversation }, args);
  };

/** A change to a conversation, which answers with its record. */
const changing = <Arguments>(change: (inside: Inside, args: Arguments) => void) =>
  inside<Arguments>((where, args) => {
    change(where, args);
    return dmRecord(where.world, where.conversation, where.person);
  });

/** Those of the user's conversations that pass, the liveliest first. */
function listOwn(context: Context, passes: (conversation: Conversation, ownId: string) => boolean) {
  const { world } = context;
  const person = requireUser(context);
  const timeOf = (one: Conversation) =>
    lastMessageOf(world, one, person.user_id)?.created ?? one.created;
  return conversationsOf(world, person.user_id)
    .filter((conversation) => passes(conversation, person.user_id))
    .sort((one, other) => timeOf(other) - timeOf(one))
    .map((conversation) => dmRecord(world, conversation, person));
}

const memberRecord = (world: World, { dm_id, members }: Conversation, userId: string) => ({
  dm_id,
  ...userSummary(world, userId),
  ...members.get(userId),
});

const findGuests = (world: World, host: Person, userIds: string[]) =>
  [...new Set(userIds)].map((userId) => requireReachable(world, host, userId));

function requireGroup({ dm_type: type }: Conversation) {
  if (type !== 'group') throw new Refusal('This can only be done in a group.', 'invalid_request');
}

const queries: Record<string, Resolver> = {
  my_dms: (_, { unread, limit }, context) =>
    listOwn(context, (one, ownId) => !unread || isUnread(context.world, one, ownId)).slice(
      0,
      limit ?? undefined,
    ),

  search_dms: (_, { term }, context) =>
    listOwn(context, (conversation, ownId) => {
      const names = participantIds(context.world, conversation)
        .filter((id) => id !== ownId)
        .map((id) => userSummary(context.world, id).display_name);
      return [conversation.title, ...names].some((text) =>
        text?.toLowerCase().includes(term.toLowerCase()),
      );
    }),

  dm(_, { dm_id: dmId }, context) {
    const { world } = context;
    const person = requireUser(context);
    const offered = isAskedInto(world, dmId, person) ? world.conversations.get(dmId) : undefined;
    return dmRecord(world, offered ?? findOwnConversation(world, dmId, person), person);
  },

  get_dm_by_members(_, { members }, context) {
    const { world } = context;
    const person = requireUser(context);
    const found = findByPeople(world, [person.user_id, ...members]);
    return found?.members.has(person.user_id) ? dmRecord(world, found, person) : null;
  },

  dm_members: inside(({ world, conversation }) =>
    [...conversation.members.keys()].map((id) => memberRecord(world, conversation, id)),
  ),

  get_dm_settings: inside(({ world, conversation, person }) =>
    memberRecord(world, conversation, person.user_id),
  ),
};

const mutations: Record<string, Resolver> = {
  create_dm(_, { dm_type: type, members }, context) {
    const { world } = context;
    const person = requireUser(context);
    const guests = findGuests(world, person, members);
    if (!(type === 'single' ? guests.length === 1 : type === 'group' && guests.length > 0)) {
      throw new Refusal('These people do not make such a conversation.', 'invalid_request');
    }
    const held = type === 'single' ? findByPeople(world, [person.user_id, ...members]) : undefined;
    const guestIds = guests.map((guest) => guest.user_id);
    const conversation = held ?? addConversation(world, type, person, guestIds);
    // Writing to somebody who has asked is as good as a yes.
    joinConversation(world, conversation, person);
    bringIn(world, conversation, person, guests);
    if (!held) announceConversation(world, conversation, 'dm_joined', [person.user_id]);
    return dmRecord(world, conversation, person);
  },

  invite_to_dm: changing<{ members: string[] }>(({ world, person, conversation }, { members }) => {
    requireGroup(conversation);
    bringIn(world, conversation, person, findGuests(world, person, members));
  }),

  update_dm_title: changing<{ title: string }>(({ world, conversation }, { title }) => {
    requireGroup(conversation);
    if (title.trim().length > LONGEST_TITLE) {
      throw new Refusal(`A name has at most ${LONGEST_TITLE} characters.`, 'invalid_request');
    }
    conversation.title = title.trim() || null;
    announceConversation(world, conversation, 'dm_updated');
  }),

  hide_dm: changing(({ world, conversation, person: { user_id: userId } }) => {
    conversation.members.get(userId)!.hidden_at = world.nextId();
    announceConversation(world, conversation, 'dm_updated', [userId]);
    countUnread(world, userId);
  }),

  leave_dm: changing(({ world, conversation, person }) => {
    requireGroup(conversation);
    leaveConversation(world, conversation, person.user_id);
  }),

  update_dm_member: inside<{ allow_pn: boolean; mention_pn: boolean }>(
    ({ world, conversation, person }, { allow_pn, mention_pn }) => {
      Object.assign(conversation.members.get(person.user_id)!, { allow_pn, mention_pn });
      return memberRecord(world, conversation, person.user_id);
    },
  ),

  clear_unread_dms(_, __, context) {
    const { world } = context;
    const person = requireUser(context);
    for (const conversation of conversationsOf(world, person.user_id)) {
      const last = lastMessageOf(world, conversation, person.user_id);
      if (last) markRead(world, { type: 'dm', id: conversation.dm_id }, person, last.message_id);
    }
    return true;
  },
};

export const conversationsDomain: Domain = {
  directory: __dirname,
  records: { conversations: () => new Map() },
  seed: seedConversations,
  hears: { ...followChats, counters_wanted: (world) => world.conversations },
  resolvers: { Query: queries, Mutation: mutations },
  topics: {
    dm: (id, person, world) => world.conversations.get(id)?.members.has(person.user_id) ?? false,
  },
};
