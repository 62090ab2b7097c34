/*
 * Keeps how far each person has read in each chat, as confirmed by the server. The four actions
 * handled here share one change, which only moves a mark forward, so receipts may arrive late,
 * twice or out of order. `ReadReceipt` is the server's form and names the reader; `ReadMark` is
 * the client's form for the signed-in user.
 */
import { type Change, createReducer } from '@/core/store';
import { isGreaterThan } from '@/utils/ids';
import { type ById, withEntry } from '@/utils/records';
import type { ParentType } from '../comment/types';

export type ReceiptParentType = ParentType | 'channel';

/** The last message that somebody has read in a chat. */
export interface ReadReceipt {
  type: ReceiptParentType;
  parent_id: string;
  dm_id?: string | null;
  user_id: string;
  last_read_id: string;
}

/**
 * It has no user id, so only the signed-in user's own receipts may be turned into one.
 */
export interface ReadMark {
  parentType: ReceiptParentType;
  parentId: string;
  messageId: string;
}

export const toReadMark = ({ type, parent_id, last_read_id }: ReadReceipt): ReadMark => ({
  parentType: type,
  parentId: parent_id,
  messageId: last_read_id,
});

export interface ReadReceiptState {
  /** Parent type → parent id → user id → message id, as far as the server has confirmed it. */
  readReceiptsMap: ById<ById<ById<string>>>;
}

declare module '@/core/store/types' {
  interface RootState {
    readReceipt: ReadReceiptState;
  }
  interface ActionPayloads {
    // These three are always the signed-in user's own: the chat's parent moves `last_read_id` by them.
    'readReceipt/SEND_READ_RECEIPT': ReadMark & {
      channelId?: string | null;
      topicId?: string | null;
    };
    'readReceipt/UPDATE_CLIENT_READ_RECEIPT': { receipts: readonly ReadMark[] };
    'readReceipt/RECEIPT_RECEIVED': { receipts: readonly ReadReceipt[] };

    'readReceipt/SEND_READ_RECEIPT_COMPLETED': { receipts: readonly ReadReceipt[] };
    'readReceipt/GROUP_READ_RECEIPTS_COMPLETED': { receipts: readonly ReadReceipt[] };
    'readReceipt/MEMBER_RECEIPT_RECEIVED': { receipts: readonly ReadReceipt[] };
  }
}

/**
 * Each receipt is applied to the map left by the one before, so several for the same user end at
 * the furthest message.
 */
const moveMarksForward: Change<ReadReceiptState, 'readReceipt/RECEIPT_RECEIVED'> = (
  state,
  { receipts },
) => ({
  readReceiptsMap: receipts.reduce((map, { type, parent_id, user_id, last_read_id }) => {
    const marks = map[type]?.[parent_id] ?? {};
    // With a mark at 120, a receipt for 100 changes nothing and one for 130 moves it. Returning
    // the same map also keeps the chat's marks identical, so selectors built on them needn't
    // recalculate.
    if (!isGreaterThan(last_read_id, marks[user_id])) return map;
    const moved = withEntry(marks, user_id, last_read_id);
    // The moved marks are put back from the inside out: into their parent, then into the type,
    // either of which may be new.
    return withEntry(map, type, withEntry(map[type] ?? {}, parent_id, moved));
  }, state.readReceiptsMap),
});

const initialState: ReadReceiptState = { readReceiptsMap: {} };

/**
 * Sending alone has no case here; the mark moves once the server's receipt is back.
 */
export const reducer = createReducer(initialState, {
  'readReceipt/RECEIPT_RECEIVED': moveMarksForward,
  'readReceipt/MEMBER_RECEIPT_RECEIVED': moveMarksForward,
  'readReceipt/SEND_READ_RECEIPT_COMPLETED': moveMarksForward,
  'readReceipt/GROUP_READ_RECEIPTS_COMPLETED': moveMarksForward,
});
