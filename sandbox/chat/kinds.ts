import { channelChat } from '../channels/chat';
import { conversationChat } from '../conversations/chat';
import { type Context, type Person, Refusal, requireUser, type World } from '../domain';
import { draftChat } from '../drafts/chat';
import { leagueChat } from '../leagues/chat';
import { topicChat } from '../topics/chat';
import type { ChatKind, ChatParent, ChatRight } from './types';

/** Every domain whose records have a chat. */
const CHAT_KINDS: ChatKind[] = [
  // One a line, so that additions merge.
  leagueChat,
  conversationChat,
  topicChat,
  channelChat,
  draftChat,
];

const REFUSALS: Record<ChatRight, string> = {
  read: 'You are not a member of this chat.',
  write: 'You may not write in this chat.',
  attach: 'You may not attach anything in this chat.',
  pin: 'You may not pin messages in this chat.',
  edit_any: 'You may only edit your own messages.',
  delete_any: 'You may only delete your own messages.',
};

export function findChatParent(world: World, parentId: string): ChatParent | undefined {
  for (const kind of CHAT_KINDS) {
    const parent = kind(world, parentId);
    if (parent) return parent;
  }
  return undefined;
}

/** Whoever only has to join a channel first is told so. */
function explain(lacking: ChatRight, parent: ChatParent, { user_id: userId }: Person) {
  const isVisitor = parent.type === 'topic' && ![...parent.memberIds()].includes(userId);
  return lacking === 'write' && isVisitor
    ? `Join ${parent.name} to write here.`
    : REFUSALS[lacking];
}

/** The chat that a request names, if whoever asks may read it and has those further rights. */
export function enterChat(context: Context, parentId: string, ...rights: ChatRight[]) {
  const { world } = context;
  const person = requireUser(context);
  const parent = findChatParent(world, parentId);
  if (!parent) throw new Refusal('There is no such chat.', 'not_found');
  const lacking = (['read', ...rights] as const).find((right) => !parent.may(person, right));
  if (lacking) throw new Refusal(explain(lacking, parent, person), 'forbidden');
  return { world, person, parent };
}
