import { StyleSheet } from 'react-native';
import { type RootState, useAppSelector } from '@/core/store';
import { BareView } from '@/platform/bare_view';
import type { ParentType } from '@/state/comment';
import { Avatar } from '@/ui/avatars';
import type { PicturedUser } from '@/ui/avatars/user_record';
import { AppText } from '@/ui/text';
import { useGetTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';

const MOST_AVATARS = 11;
const AVATAR_SIZE = 13;
const PLACE_WIDTH = AVATAR_SIZE + 2;
/** The count of the others is about as wide as two avatars. */
const MOST_PLACES = MOST_AVATARS + 2;

interface Chat {
  chatType: ParentType;
  parentId: string;
}

function selectMembers(state: RootState, chat: Chat): ById<PicturedUser> | undefined {
  if (chat.chatType === 'league') return state.league.usersInLeagueMap[chat.parentId];
  return chat.chatType === 'dm' ? state.dm.membersMap[chat.parentId] : undefined;
}

function ReadIndicatorsItem({ member }: { member?: PicturedUser }) {
  const theme = useGetTheme();
  const avatar = member?.metadata?.avatar || member?.avatar;
  if (!avatar) return null;
  return (
    <Avatar
      avatar={avatar}
      backgroundColor={theme.avatarBackgroundColor}
      displayName={member?.display_name}
      width={AVATAR_SIZE}
    />
  );
}

interface ReadIndicatorsProps extends Chat {
  readIndicators: readonly string[];
  /** On a line of their own; else they lie over the placeholder at the end of a text. */
  isNewLine?: boolean;
}

/** The people who have read up to a message. */
export function ReadIndicators({ readIndicators, isNewLine, ...chat }: ReadIndicatorsProps) {
  const theme = useGetTheme();
  const members = useAppSelector((state) => selectMembers(state, chat));
  const names = readIndicators.flatMap((id) => members?.[id]?.display_name ?? []);
  if (names.length === 0) return null;
  const others = readIndicators.length - MOST_AVATARS;
  return (
    <BareView
      aria-label={`Read by ${names.join(', ')}`}
      role="img"
      style={[styles.readers, !isNewLine && styles.corner]}
    >
      {readIndicators.slice(0, MOST_AVATARS).map((userId) => (
        <ReadIndicatorsItem key={userId} member={members?.[userId]} />
      ))}
      {others > 0 && (
        <AppText color={theme.secondaryTextColor} style={styles.others}>{`+ ${others} `}</AppText>
      )}
    </BareView>
  );
}

/** Keeps the end of a text's last line free for so many readers. */
export function ReadersPlaceholder({ count }: { count: number }) {
  return (
    <BareView style={{ width: Math.min(count, MOST_PLACES) * PLACE_WIDTH, height: AVATAR_SIZE }} />
  );
}

const styles = StyleSheet.create({
  readers: { flexDirection: 'row-reverse', alignItems: 'center', gap: 2 },
  corner: { position: 'absolute', right: 0, bottom: 3 },
  others: { fontSize: 11 },
});
