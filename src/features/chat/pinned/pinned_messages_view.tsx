/*
 * Draws the pinned messages it is given as ordinary chat rows, in the order received, or a hint on
 * how to pin when there are none. It holds no state, and asks each row to show its pin and its
 * author, since neighbours here need not be neighbours in the chat.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { Comment } from '@/state/comment';
import { EmptyView } from '@/ui/feedback';
import { CommentItem } from '../row/comment_item';

interface PinnedMessagesViewProps {
  leagueId: string;
  pinnedComments: readonly Comment[];
}

export function PinnedMessagesView({ leagueId, pinnedComments }: PinnedMessagesViewProps) {
  if (pinnedComments.length === 0) {
    return (
      <EmptyView
        icon="pin"
        message="Tap on chat messages to pin messages"
        title="No Pinned Messages"
      />
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.list} keyboardShouldPersistTaps="handled">
      {pinnedComments.map((comment) => (
        <CommentItem
          chatType="league"
          comment={comment}
          isShowPinned
          isShowUser
          key={comment.message_id}
          parentId={leagueId}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 24 } });
