/*
 * Describes the query for all the marks in a chat and the mutation that moves one's own.
 */
import { mutation, query } from '@/core/api';
import type { ReadReceipt } from './reducer';

/**
 * Shared by both requests, so either answer fills a whole `ReadReceipt` and can go through the
 * same reducer change.
 */
const RECEIPT_FIELDS = 'type parent_id dm_id user_id last_read_id';

const PARENT = { parent_type: 'String!', parent_id: 'String!' } as const;
interface ParentArgs {
  parent_type: string;
  parent_id: string;
}

export const readReceiptsRequest = query<ParentArgs, ReadReceipt[]>(
  'read_receipts',
  PARENT,
  RECEIPT_FIELDS,
);

export const sendReadReceiptRequest = mutation<
  ParentArgs & { message_id: string; channel_id?: string; topic_id?: string },
  ReadReceipt
>(
  'send_read_receipt',
  { ...PARENT, message_id: 'String!', channel_id: 'String', topic_id: 'String' },
  RECEIPT_FIELDS,
);
