/*
 * Turns a written message into a request, and makes the actions for what surrounds sending:
 * temporary copies, uploads, attachments and voice recording. `createMessage` flattens its
 * attachment with `encodeAttachment`, sends everything in one mutation, and reports the answer to
 * the store. The other functions do not send a message; a caller passes a finished attachment to
 * `createMessage` itself. The client id ties a temporary copy to the message sent for it.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { messageStream } from '@/core/message_bus';
import { serverOperation, storeAction } from '@/core/store';
import { serializeShareData } from '@/rules/sharing';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import { uploadFile } from '../upload';
import { getMessages } from './pages';
import { createMessageRequest } from './requests';
import type { OutgoingAttachment, ParentType, UnsentComment } from './types';

/**
 * Types the bus event that `startRecordVoiceMessage` sends; it adds nothing at run time.
 */
declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    voice_message: { record: object };
  }
}

export interface NewMessage {
  text: string | null;
  /** A fresh `guid`. Sent again with the same one, a message is still stored once. */
  clientId: string;
  parentId: string;
  parentType: ParentType;
  /** These three are a topic's. */
  channelId?: string | null;
  shardMin?: number | null;
  shardMax?: number | null;
  attachment?: OutgoingAttachment | null;
  roleId?: string | null;
  pinned?: boolean;
  clientContext?: string | null;
}

/**
 * An id wins over data: with `type` and `id` set, `data` is dropped. Without a type, or with
 * neither id nor data, the result is empty and the message goes out with no attachment arguments.
 */
export function encodeAttachment({ type, id, data }: Partial<OutgoingAttachment>) {
  if (type && id) return { attachment_type: type, attachment_id: id };
  if (!type || !data) return {};
  // Tests for null and undefined alone, so 0 and empty texts survive: `{ a: 0, b: undefined }`
  // becomes `{ a: '0' }`.
  const given = Object.entries(data).filter(([, value]) => value !== undefined && value !== null);
  const texts = Object.fromEntries(given.map(([name, value]) => [name, String(value)]));
  return { attachment_type: type, ...encodeKeyValueLists('attachment_data', texts) };
}

export function createMessage(message: NewMessage) {
  const { parentId, parentType, channelId, attachment } = message;
  return serverOperation({
    start: { type: 'comment/CREATE_COMMENT' },
    async request() {
      // `|| undefined` leaves out null, empty texts and a false `pinned`. The shard bounds go
      // without it, because 0 would be lost.
      const answer = await createMessageRequest({
        text: message.text,
        client_id: message.clientId,
        parent_id: parentId,
        parent_type: parentType,
        channel_id: channelId || undefined,
        shard_min: message.shardMin,
        shard_max: message.shardMax,
        client_context: message.clientContext || undefined,
        ...encodeAttachment(attachment ?? {}),
        role_id: message.roleId || undefined,
        pinned: message.pinned || undefined,
      });
      const kind = attachment ? attachment.type || 'attachment' : 'text';
      // Comes after the await, so a request that rejects is not counted as a sent message.
      AnalyticsTracker.trackSendMessage(parentType, kind, { parentId, channelId });
      return answer;
    },
    // An empty answer gives no completed action, since there is no message to put into it.
    completed: (sent) =>
      sent && { type: 'comment/CREATE_COMMENT_COMPLETED', parentId, message: sent },
    failed: { type: 'comment/CREATE_COMMENT_ERROR' },
    reload: getMessages(parentId),
  });
}

export const cacheTemporaryComment = (parentId: string, message: UnsentComment) =>
  storeAction({ type: 'comment/CACHE_TEMPORARY_COMMENT', parentId, message });

/**
 * Goes by client id, because an unsent message has no `message_id` yet.
 */
export const discardTemporaryComment = (parentId: string, clientId: string) =>
  storeAction({ type: 'comment/DISCARD_TEMPORARY_COMMENT', parentId, clientId });

/**
 * The progress callback travels on the file object itself; without one, `uploadFile` gets
 * undefined.
 */
export const uploadFileWithMessage = (
  file: Blob & { progressCallback?: (percentage: number) => void },
) => uploadFile({ file }, file.progressCallback);

/**
 * Has no id, so `encodeAttachment` will send its data as key and value lists.
 */
export const createSharedAttachment = (shareData: object, shareParams?: object) =>
  storeAction({
    type: 'comment/CREATE_SHARED_ATTACHMENT',
    attachment: { type: 'share', data: serializeShareData(shareData, shareParams) },
  });

export const createVoiceAttachment = (voiceData: object) =>
  storeAction({
    type: 'comment/CREATE_VOICE_ATTACHMENT',
    attachment: { type: 'voice', data: serializeShareData(voiceData) },
  });

/**
 * The bus hears of the recording as soon as this is called, even if the returned action is never
 * dispatched.
 */
export function startRecordVoiceMessage() {
  messageStream.onNext({ type: 'voice_message', action: 'record' });
  return storeAction({ type: 'comment/RECORD_VOICE_MESSAGE' });
}
