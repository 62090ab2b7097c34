import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { ChatText } from '@/features/chat/row/chat_text';
import { CommentItem } from '@/features/chat/row/comment_item';
import type { ChatPlace } from '@/features/chat/types';
import { getPermissions } from '@/state/role';
import { EmptyView, LoadingView } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import type { Highlights } from './use_highlights';

const SECTIONS = [
  { list: 'pinnedComments', title: 'Pinned Messages', icon: 'pin', tone: 'mint' },
  { list: 'hotComments', title: 'Hot Takes', icon: 'flame', tone: 'orange' },
] as const;

interface HighlightListsProps extends ChatPlace {
  highlights: Highlights | undefined;
  /** The user is on the way to the chat. */
  onLeave: () => void;
}

export function HighlightLists({ highlights, onLeave, ...place }: HighlightListsProps) {
  const theme = useAppTheme();
  const permissions = useAppSelector((state) => getPermissions(state, place.channelId));
  const sections = SECTIONS.filter(({ list }) => highlights?.[list].length);
  if (!highlights) return <LoadingView />;
  if (sections.length === 0) return <EmptyView icon="flame" title="There are no hot takes yet." />;
  return sections.map(({ list, title, icon, tone }) => (
    <View key={list} style={[styles.section, { borderTopColor: theme.gray500 }]}>
      <Row style={styles.heading}>
        <Icon color={theme[tone]} name={icon} size={16} />
        <ChatText look="title" role="heading">
          {title}
        </ChatText>
      </Row>
      {highlights[list].map((comment) => (
        <CommentItem
          {...place}
          comment={comment}
          isShowGoToComment
          isShowPinned={list === 'pinnedComments'}
          isShowUser
          key={comment.message_id}
          onPressGoToComment={onLeave}
          permissions={permissions}
        />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  section: { marginTop: 12, paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth },
  heading: { gap: 8, paddingHorizontal: 16 },
});
