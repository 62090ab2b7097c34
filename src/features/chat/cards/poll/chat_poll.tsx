/*
 * Frames a poll's question and leaves the rows and the voting to PollChoices. Whether one or
 * several options may be chosen is settled here, and both the rule under the question and the rows
 * go by it.
 */
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { Poll } from '@/state/poll';
import { ChatText } from '../../row/chat_text';
import { CardFrame } from '../card_frame';
import type { CardProps } from '../types';
import { PollChoices } from './poll_choices';

/** A poll in a message. The store's copy of it follows everybody's votes. */
export function ChatPoll({ data, comment }: CardProps<Poll>) {
  const poll = useAppSelector((state) => state.poll.pollsMap[data.poll_id]) ?? data;
  const { message_id: messageId, parent_id: parentId } = comment;
  // A vote is sent with both ids, so without them no poll is shown.
  if (!poll.prompt || !messageId || !parentId) return null;
  // Missing metadata or another type counts as multiple choice.
  const isSingle = poll.metadata?.poll_type === 'single';
  return (
    <CardFrame>
      <ChatText look="title">{poll.prompt}</ChatText>
      <ChatText isQuiet look="note" style={styles.rule}>
        {isSingle ? 'You can only choose 1 option' : 'You may choose more than 1 option'}
      </ChatText>
      <PollChoices poll={poll} messageId={messageId} parentId={parentId} isSingle={isSingle} />
    </CardFrame>
  );
}

const styles = StyleSheet.create({ rule: { marginBottom: 4 } });
