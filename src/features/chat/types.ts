import type { OutgoingAttachment, ParentType } from '@/state/comment';

/** Which chat is meant. */
export interface ChatPlace {
  chatType: ParentType;
  parentId: string;
  /** Of the channel that holds a topic. */
  channelId?: string | null;
}

/** Shows a message at once, and sends it. */
export type SubmitMessage = (text: string | null, attachment?: OutgoingAttachment | null) => void;
