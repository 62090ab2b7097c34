import { storeAction } from '@/core/store';
import type { NavigationTarget } from './types';

export { clearBadgeCount, countBadge, syncBadgeCount, updateBadgeNumber } from './badge';
export { NOTIFICATION_TYPE, type NotificationType } from './notification_types';
export {
  checkPermissions,
  getsPushes,
  registerForPushNotifications,
  syncPushToken,
  updatePushNotificationRegisteredFlag,
} from './registration';
export type * from './types';
export {
  countUnreadLeagues,
  getNumberOfUnreadLeagues,
  getUnreadLeagueData,
} from './unread_leagues';

export const resetNotification = () => storeAction({ type: 'notification/RESET_NOTIFICATION' });

export const setRedirectToData = (data: NavigationTarget) =>
  storeAction({ type: 'notification/SET_REDIRECT_TO_DATA', data });

export const resetRedirectToData = () =>
  storeAction({ type: 'notification/RESET_REDIRECT_TO_DATA' });
