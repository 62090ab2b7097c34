import type { ComponentType } from 'react';
import { getLastMessageTextForAttachment } from '@/rules/messages';
import { ChatText } from '../row/chat_text';
import type { CardProps } from './types';

/** By the attachment's type. Each card says which data it takes. */
const CARDS: Record<string, ComponentType<CardProps<never>>> = {};

export interface CommentAttachmentProps extends Omit<CardProps<unknown>, 'data'> {
  hasText?: boolean;
}

/** The card under a message. A message with neither words nor a card says what it carries. */
export function CommentAttachment({ hasText, ...props }: CommentAttachmentProps) {
  const { attachment, text } = props.comment;
  if (!attachment) return null;
  if (attachment.data && Object.hasOwn(CARDS, attachment.type)) {
    const Card = CARDS[attachment.type];
    return <Card {...props} data={attachment.data as never} />;
  }
  if (hasText ?? text) return null;
  return <ChatText isQuiet>{getLastMessageTextForAttachment(attachment)}</ChatText>;
}
