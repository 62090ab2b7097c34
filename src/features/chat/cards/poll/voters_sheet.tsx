/*
 * Shows in a bottom sheet who voted for one option of a poll. It gets the votes of the whole poll
 * and picks out those of the option, so it makes no request itself. Whether it is open is up to
 * its parent, through isVisible and onClose.
 */
import { StyleSheet } from 'react-native';
import type { PollVote } from '@/state/poll';
import { Avatar } from '@/ui/avatars';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { useAppFullWindowDimensions } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { ChatText } from '../../row/chat_text';

export interface Voters {
  choiceId: string;
  /**
   * The text as shown: PollChoices has already unescaped it.
   */
  option: string;
  /** Of the whole poll. */
  votes: readonly PollVote[];
}

interface VotersSheetProps extends Voters {
  isVisible: boolean;
  onClose: () => void;
}

export function VotersSheet({ choiceId, option, votes, ...sheet }: VotersSheetProps) {
  const { height } = useAppFullWindowDimensions();
  // Matched by id, as two options may read the same.
  const chosen = votes.filter(({ choice_id }) => choice_id === choiceId);
  return (
    <BottomSheetModal {...SHEET_LOOK} {...sheet} title="Poll Response">
      <DragScrollView contentContainerStyle={styles.list} style={{ maxHeight: height - 200 }}>
        <ChatText isQuiet>{`Votes for ' ${option} '`}</ChatText>
        {chosen.map(({ user_id, avatar, name }) => (
          <Row key={user_id} style={styles.list}>
            <Avatar avatar={avatar} displayName={name} width={36} />
            <ChatText look="strong" numberOfLines={1}>
              {name}
            </ChatText>
          </Row>
        ))}
        {votes.length === 0 && <EmptyView icon="stats-chart" title="No Votes Yet" />}
      </DragScrollView>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 } });
