/*
 * Asks for the people behind one reaction to a message, with just the fields of `ReactionMember`.
 */
import { query } from '@/core/api';
import { MESSAGE, type MessageArgs } from '../comment/requests';
import type { ReactionMember } from './reducer';

export const reactionMembersRequest = query<MessageArgs & { reaction: string }, ReactionMember[]>(
  'reactions',
  { ...MESSAGE, reaction: 'String!' },
  'reactor_display_name reactor_id reactor_avatar',
);
