/*
 * Draws the line above a message with its author, time, role and one control, and the team's name
 * beneath it. What is shown follows from the props alone: a system message loses the author, the
 * role and the team but keeps the time and the control. The caller decides through onGoTo and
 * onReply which control there can be, and "GO TO" wins when both are given.
 */
import { StyleSheet } from 'react-native';
import type { CachedComment } from '@/state/comment';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { RelativeTime } from '@/ui/text';
import { Fonts, useAppTheme, useGetTheme } from '@/ui/theme';
import { ChatText } from './chat_text';

interface CommentHeaderProps {
  comment: CachedComment;
  /** The platform's own messages name no author. */
  isSystem: boolean;
  isOwn: boolean;
  roleName?: string;
  teamName?: string | null;
  onOpenProfile?: () => void;
  onReply?: () => void;
  /** Takes the place of "Reply". */
  onGoTo?: () => void;
}

/**
 * Hidden from screen readers, as it only parts the items to the eye.
 */
const Dot = () => (
  <ChatText aria-hidden isQuiet look="note" style={styles.whole}>
    •
  </ChatText>
);

/** Who wrote and when, above the first message of a group. */
export function CommentHeader({
  comment,
  isSystem,
  isOwn,
  roleName,
  ...props
}: CommentHeaderProps) {
  const { teamName, onOpenProfile, onReply, onGoTo } = props;
  const theme = useGetTheme();
  const { mint } = useAppTheme();
  const ownName = isOwn && [styles.own, { backgroundColor: theme.chatCurrentUserBackgroundColor }];
  // Nobody is offered a reply to their own message, except to a system message, which may carry
  // the viewer's id as author. "GO TO" has no such limit.
  const hasControl = !!onGoTo || (!!onReply && (isSystem || !isOwn));
  return (
    <>
      <Row style={styles.line}>
        {!isSystem && (
          <Touchable
            disabled={!onOpenProfile}
            onPress={onOpenProfile}
            style={[styles.name, ownName]}
          >
            <ChatText look="title" numberOfLines={1}>
              {comment.author_display_name}
            </ChatText>
          </Touchable>
        )}
        <ChatText isQuiet look="note" style={styles.whole}>
          <RelativeTime since={comment.created} />
        </ChatText>
        {!isSystem && !!roleName && (
          <>
            <Dot />
            <ChatText color={mint} look="label" numberOfLines={1}>
              {(roleName === 'Moderator' ? 'Mod' : roleName).toUpperCase()}
            </ChatText>
          </>
        )}
        {hasControl && (
          <>
            <Dot />
            <Touchable hitSlop={12} onPress={onGoTo ?? onReply} style={styles.control}>
              <ChatText isQuiet look="note" style={styles.controlText}>
                {onGoTo ? 'GO TO' : 'Reply'}
              </ChatText>
              {onGoTo && <Icon color={theme.secondaryTextColor} name="arrow-forward" size={12} />}
            </Touchable>
          </>
        )}
      </Row>
      {!isSystem && !!teamName && (
        <ChatText isQuiet look="note" numberOfLines={1}>{`(${teamName})`}</ChatText>
      )}
    </>
  );
}

/**
 * On a narrow line the name gives way, while the time and the control keep their full width. The
 * negative margin cancels the padding of the own name's background, so its letters stay aligned
 * with other names. The minimum height equals the line height of a title, so a line without a name
 * is as tall.
 */
const styles = StyleSheet.create({
  line: { gap: 6, minHeight: 19 },
  name: { maxWidth: 150, flexShrink: 1 },
  own: { paddingHorizontal: 5, marginLeft: -5, borderRadius: 5 },
  whole: { flexShrink: 0 },
  control: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  controlText: { fontFamily: Fonts.INTER_SEMIBOLD },
});
