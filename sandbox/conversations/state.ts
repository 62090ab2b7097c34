import type { World } from '../domain';

export interface Conversation {
  dm_id: string;
  /** Only a group has one. */
  title: string | null;
  memberIds: string[];
}

declare module '../domain' {
  interface WorldRecords {
    conversations: Map<string, Conversation>;
  }
}

export function addConversation(world: World, memberIds: string[], title: string | null = null) {
  const conversation: Conversation = { dm_id: world.nextId(), title, memberIds };
  world.conversations.set(conversation.dm_id, conversation);
  return conversation;
}

export const conversationsOf = (world: World, userId: string) =>
  [...world.conversations.values()].filter(({ memberIds }) => memberIds.includes(userId));
