import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { openExternalLink } from '@/core/prompts';
import type { CachedComment } from '@/state/comment';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme, useGetTheme } from '@/ui/theme';
import { ChatText } from './chat_text';
import { getTextRuns, type TextRun } from './text_runs';

interface CommentTextProps {
  comment: CachedComment;
  /** Without it no token can be pressed. */
  onOpenProfile?: (userId: string) => void;
  /** Ends the last line. */
  children?: ReactNode;
}

/** A message's words, with its mentions, players and links set apart. */
export function CommentText({ comment, onOpenProfile, children }: CommentTextProps) {
  const theme = useGetTheme();
  const { mint } = useAppTheme();
  const runs = getTextRuns(comment);
  if (runs.every(({ text }) => !text.trim())) return null;
  const colors = { mention: mint, hashtag: theme.actionTextColor, link: theme.linkTextColor };

  function getAction({ userId, url }: TextRun) {
    if (!onOpenProfile) return undefined;
    if (userId) return () => onOpenProfile(userId);
    return url ? () => openExternalLink(url) : undefined;
  }

  function renderRun(run: TextRun, index: number) {
    if (!run.kind) return run.text;
    const action = getAction(run);
    return (
      <AppText
        color={colors[run.kind]}
        inheritStyles
        key={index}
        onPress={action}
        role={action && 'link'}
        style={run.kind !== 'hashtag' && styles[run.kind]}
      >
        {run.text}
      </AppText>
    );
  }

  return (
    <ChatText style={!comment.message_id && styles.pending}>
      {runs.map(renderRun)}
      {!!comment.edited && (
        <AppText color={theme.secondaryTextColor} style={styles.edited}>
          {' (Edited)'}
        </AppText>
      )}
      {children}
    </ChatText>
  );
}

const styles = StyleSheet.create({
  pending: { opacity: 0.7 },
  mention: { fontFamily: Fonts.INTER_BOLD },
  link: { textDecorationLine: 'underline' },
  edited: { fontSize: 11 },
});
