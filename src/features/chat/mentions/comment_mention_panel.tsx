import { ScrollView, StyleSheet } from 'react-native';
import { messageStream } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { useUserSearch } from '@/features/invites/use_user_search';
import type { CachedComment, ParentType } from '@/state/comment';
import { getTopicParentData } from '@/state/inbox';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { useGetTheme } from '@/ui/theme';
import { ChatText } from '../row/chat_text';
import { findMentionable, MEMBERS } from './candidates';

const ROW_HEIGHT = 40;
const SEARCH_PAUSE = 200;

interface CommentMentionPanelProps {
  chatType: ParentType;
  parentId: string;
  /** The oldest first. */
  comments: readonly CachedComment[];
  /** The typed word, without its "@". */
  query: string;
  onDone: () => void;
}

/** Offers the people whom the word being typed could name. With nobody to offer it is not there. */
export function CommentMentionPanel(props: CommentMentionPanelProps) {
  const { chatType, parentId, comments, query, onDone } = props;
  const theme = useGetTheme();
  const ownId = useAppSelector((state) => state.auth.user?.user_id);
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const members = useAppSelector((state) => MEMBERS[chatType](state, parentId));
  const channelId = useAppSelector((state) => getTopicParentData(state, parentId).channel_id);
  const { users } = useUserSearch(channelId ? query : '', SEARCH_PAUSE, channelId);
  const people = findMentionable(query, { members, found: users, comments, ownId });
  if (people.length === 0) return null;

  function choose(name: string) {
    const text = `@${name} `;
    messageStream.onNext({ type: 'chat_input_text', action: 'updateText', parentId, text });
    onDone();
  }

  // Half a row shows that there are more.
  const maxHeight = ROW_HEIGHT * (isSmallScreen ? 3.5 : 4.5) + 6;
  return (
    <ScrollView
      contentContainerStyle={styles.rows}
      keyboardShouldPersistTaps="always"
      style={[styles.panel, { maxHeight, backgroundColor: theme.chatEmbedBackgroundColor }]}
      testID="mentions"
    >
      {people.map(({ user_id, avatar, display_name }) => (
        <Touchable key={user_id} onPress={() => choose(display_name)} style={styles.row}>
          <Avatar avatar={avatar} displayName={display_name} width={28} />
          <ChatText look="title" numberOfLines={1}>
            {display_name}
          </ChatText>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: 26,
    marginBottom: 6,
    borderRadius: 14,
    boxShadow: '0 4px 16px #00000088',
  },
  rows: { paddingVertical: 6 },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
  },
});
