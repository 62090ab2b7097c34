/*
 * Builds the mutations that tell the server someone is typing. All call `typing` with the same
 * parent fields, under different names; the topic one also requires a channel id.
 */
import { mutation } from '@/core/api';

interface Chat {
  parent_type: string;
  parent_id: string;
}
const CHAT = { parent_type: 'String!', parent_id: 'String!' } as const;

export const typingOnTopicRequest = mutation<Chat & { channel_id: string }, unknown>(
  'typing',
  { ...CHAT, channel_id: 'String!' },
  undefined,
  { name: 'typing_on_topic' },
);

const typingRequest = (name: string) =>
  mutation<Chat, unknown>('typing', CHAT, undefined, { name });

export const typingOnDmRequest = typingRequest('typing_on_dm');
export const typingOnLeagueRequest = typingRequest('typing_on_league');
