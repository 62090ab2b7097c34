import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { BareView } from '@/platform/bare_view';
import type { CachedComment } from '@/state/comment';
import { BarePressable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { FlexFill } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, useGetTheme } from '@/ui/theme';
import { openCardOf } from '../cards/player_link';
import type { CardPlayer } from '../cards/types';
import { ReadIndicators } from '../indicators/read_indicators';
import type { MenuSubject, OpenMenu } from '../menu/open_menu';
import { ReactionsBar } from '../reactions/reactions_bar';
import { ChatText } from '../row/chat_text';
import { rowLayout } from '../row/layout';
import { getPlainText } from '../row/text_runs';

type WordsProps = { comment: CachedComment };

function SystemMessageJoinOrLeave({ comment }: WordsProps) {
  const [name, ...rest] = getPlainText(comment).split(' ');
  return (
    <ChatText isQuiet look="detail" style={styles.words}>
      <AppText inheritStyles style={styles.name}>{`@${name} `}</AppText>
      {rest.join(' ')}
    </ChatText>
  );
}

function SystemMessagePlayerNote({ comment }: WordsProps) {
  const data = comment.attachment?.data ?? {};
  const { op, player, note } = data as { op?: string; player?: CardPlayer; note?: string | null };
  return (
    <ChatText isQuiet look="detail" style={styles.words}>
      {`Note ${op === 'update' ? 'edited' : 'added'} for `}
      <AppText
        inheritStyles
        onPress={player && (() => openCardOf(player, comment.parent_id))}
        role="link"
        style={[styles.name, styles.link]}
      >{`${player?.first_name ?? ''} ${player?.last_name ?? ''}`}</AppText>
      {`: "${note ?? ''}"`}
    </ChatText>
  );
}

const NOTICES = new Map<string | undefined, [IconName, ComponentType<WordsProps>]>([
  ['join_league', ['enter-outline', SystemMessageJoinOrLeave]],
  ['dm_joined', ['enter-outline', SystemMessageJoinOrLeave]],
  ['leave_league', ['exit-outline', SystemMessageJoinOrLeave]],
  ['dm_leave', ['exit-outline', SystemMessageJoinOrLeave]],
  ['player_note_added', ['document-text-outline', SystemMessagePlayerNote]],
]);

export const isNotice = ({ attachment }: CachedComment) => NOTICES.has(attachment?.type);

interface NoticeRowProps {
  subject: MenuSubject;
  readIndicators: readonly string[];
  openMenu: OpenMenu;
}

/** A quiet line without author or time: somebody came, went, or left a note on a player. */
export function NoticeRow({ subject, readIndicators, openMenu }: NoticeRowProps) {
  const theme = useGetTheme();
  const { comment, chatType, parentId } = subject;
  const [icon, Words] = NOTICES.get(comment.attachment?.type) ?? [];
  if (!icon || !Words) return null;
  return (
    <BarePressable
      accessible={false}
      onLongPress={openMenu}
      onPress={openMenu}
      style={[rowLayout.row, styles.notice]}
    >
      <BareView style={rowLayout.side}>
        <Icon color={theme.secondaryTextColor} name={icon} size={22} />
      </BareView>
      <FlexFill>
        <Words comment={comment} />
        {readIndicators.length > 0 && (
          <ReadIndicators
            chatType={chatType}
            parentId={parentId}
            readIndicators={readIndicators}
            isNewLine
          />
        )}
        <ReactionsBar comment={comment} onPressShowCommentReactionMenu={openMenu} />
      </FlexFill>
    </BarePressable>
  );
}

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
  notice: { marginTop: 8 },
  words: { marginTop: 2, fontFamily: Fonts.INTER_MEDIUM },
  name: { fontFamily: Fonts.INTER_BLACK },
});
