import { View } from 'react-native';
import { type RootState, useAppSelector } from '@/core/store';
import { getVisibleNotifications, RequestFilter } from '@/state/request';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

const MOST_REQUESTS = 100;

/** What waits in the drawer. */
const getUnreadTotal = (state: RootState) =>
  (state.auth.user?.notifications?.unread_dms ?? 0) +
  state.inbox.unreadMentions.length +
  getVisibleNotifications(state, MOST_REQUESTS, RequestFilter.INBOX).length;

export const formatUnread = (count: number) => (count > 99 ? '99+' : String(count));

/** How much waits for the user, at the corner of the picture that it is laid over. */
export function UnreadBadge({ borderColor }: { borderColor: string }) {
  const styles = themed.useThemedStyles();
  const unread = useAppSelector(getUnreadTotal);
  if (unread <= 0) return null;
  return (
    <View style={[styles.badge, { borderColor }]}>
      <AppText style={styles.text}>{formatUnread(unread)}</AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  badge: {
    position: 'absolute',
    top: -5,
    right: -10,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    backgroundColor: theme.red,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    pointerEvents: 'none',
  },
  text: { fontFamily: Fonts.INTER_BOLD, fontSize: 9, color: theme.white },
}));
