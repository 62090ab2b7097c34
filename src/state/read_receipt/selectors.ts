/*
 * Turns the marks of one chat, held by user, into lists of readers by message.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import type { ById } from '@/utils/records';
import type { ReceiptParentType } from './reducer';

/** Message id → the other people who have read up to it. */
export const getLastReadUsersMap = createSelector(
  (state: RootState, parentType: ReceiptParentType, parentId: string) =>
    state.readReceipt.readReceiptsMap[parentType]?.[parentId],
  (_state: RootState, _type: ReceiptParentType, _id: string, currentUserId?: string | null) =>
    currentUserId,
  (marks, currentUserId): ById<readonly string[]> => {
    // Marks of 1 and 2 at m9 and 3 at m7, seen by user 1, give m9: [2] and m7: [3]. Without a
    // `currentUserId` nobody is left out, and an unknown chat gives an empty map.
    const readers: Record<string, string[]> = {};
    for (const [userId, messageId] of Object.entries(marks ?? {})) {
      if (userId !== currentUserId) readers[messageId] = [...(readers[messageId] ?? []), userId];
    }
    return readers;
  },
);
