import { messageStream } from '@/core/message_bus';
import type { CachedComment } from '@/state/comment';

/** Asks the chat's composer to answer a message. */
export const startReply = (parentId: string, comment: CachedComment) =>
  messageStream.onNext({
    type: 'chat_input_text',
    action: 'reply',
    parentId,
    replacementText: comment.author_is_bot ? '' : `@${comment.author_display_name} `,
    originalComment: comment,
  });
