import { type RootState, useAppSelector } from '@/core/store';
import { getUnreadMentionCount } from '@/state/inbox';
import { getVisibleNotifications, RequestFilter } from '@/state/request';
import { CountBadge } from '@/ui/indicators';

const MOST_REQUESTS = 100;

/** What waits in the drawer. */
const getUnreadTotal = (state: RootState) =>
  (state.auth.user?.notifications?.unread_dms ?? 0) +
  getUnreadMentionCount(state) +
  getVisibleNotifications(state, MOST_REQUESTS, RequestFilter.INBOX).length;

/** How much waits for the user, at the corner of the picture that it is laid over. */
export function UnreadBadge({ borderColor }: { borderColor: string }) {
  return <CountBadge borderColor={borderColor} count={useAppSelector(getUnreadTotal)} />;
}
