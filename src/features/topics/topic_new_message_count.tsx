/*
 * Shows a number that starts from the given count and grows by one with each new_message_count
 * event of the topic.
 */
import { useState } from 'react';
import { useChatEvents } from '@/features/chat/chat_events';
import { AppText, type AppTextProps } from '@/ui/text';

interface Props extends Pick<AppTextProps, 'style'> {
  topicId: string;
  /** To start from. */
  count?: number | null;
}

/** Counts along while the topic's chat is open. */
export function TopicNewMessageCount({ topicId, style, ...props }: Props) {
  // The prop is read at mount alone: a later change to it does not reset the number.
  const [count, setCount] = useState(props.count ?? 0);
  useChatEvents('chat_message_stream', topicId, {
    new_message_count: () => setCount((before) => before + 1),
  });
  return <AppText style={style}>{count}</AppText>;
}
