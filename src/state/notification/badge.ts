import { logException } from '@/core/crash';
import { type ActionResult, type Operation, serverOperation } from '@/core/store';
import { localNotifications } from '@/platform/push';
import type { NotificationCounters } from '@/state/auth';
import { clearNotificationsRequest, syncBadgeCountRequest } from './requests';

/** Counters whose names begin so have their dots in the app, but are not worth the icon's badge. */
const QUIET_COUNTERS = [
  'drafts_in_progress',
  'league_requests',
  'account_needs_password',
  'league_group_events',
  'kyc_promo',
];

type BadgeSync = Operation<Promise<ActionResult | undefined>>;

/** The icon follows the server's answer; with `setLocal` it also changes at once. */
export function syncBadgeCount(count = 0, setLocal = false): BadgeSync {
  return async (dispatch) => {
    const showOnIcon = () =>
      localNotifications
        .setBadgeCount(count)
        .then(() => dispatch({ type: 'notification/SYNC_BADGE_COUNT_COMPLETED', count }))
        .catch(logException);

    if (setLocal) showOnIcon();
    const { errors } = await syncBadgeCountRequest({ count });
    if (errors) return dispatch({ type: 'notification/SYNC_BADGE_COUNT_ERROR', errors });
    showOnIcon();
    return undefined;
  };
}

/** The number that these counters put on the app's icon. */
export const countBadge = (counters?: NotificationCounters | null): number =>
  Object.entries(counters ?? {})
    .filter(([name]) => !QUIET_COUNTERS.some((start) => name.startsWith(start)))
    .reduce((sum, [, count]) => (typeof count === 'number' && count > 0 ? sum + count : sum), 0);

/** Makes the badge the sum of the given counters, or of those that the store holds. */
export function updateBadgeNumber(counters?: NotificationCounters | null): BadgeSync {
  return (dispatch, getState) => {
    const total = countBadge(counters ?? getState().auth.user?.notifications);
    return dispatch(syncBadgeCount(total, !!counters));
  };
}

/** Sets counters to 0 on the server; their new values come by the user's topic. */
export const clearBadgeCount = (types: string[]) =>
  serverOperation({
    request: () => clearNotificationsRequest({ notification_types: types }),
    completed: () => ({ type: 'notifications/CLEAR_BADGE_COUNT_COMPLETED' }),
    failed: { type: 'notifications/CLEAR_BADGE_COUNT_ERROR' },
  });
