import type { SocketEvents } from '@/core/realtime';
import { receiptReceived } from './operations';

export const readReceiptSocketEvents: SocketEvents = { user: { read_receipt: receiptReceived } };
