/*
 * Gives the store its types for notifications: the shape of the state slice, and the payload that
 * belongs to each action type. Action creators and reducer handlers are checked against these
 * entries.
 */
import type { Failure } from '@/core/api';
import type {
  InAppNotice,
  NavigationTarget,
  NotificationPayload,
  NotificationState,
} from './types';

/**
 * Since the file has imports, this block adds to the store's own interfaces instead of declaring a
 * new module.
 */
declare module '@/core/store/types' {
  interface RootState {
    notification: NotificationState;
  }
  // Keys must equal the dispatched type strings exactly: CLEAR_BADGE_COUNT_COMPLETED begins with
  // 'notifications/', as badge.ts sends it, while the others begin with 'notification/'.
  interface ActionPayloads {
    'notification/ONE_SIGNAL_ON_IDS': { data: { pushToken: string; userId: string } };
    'notification/ONE_SIGNAL_ON_REGISTERED': object;
    'notification/ONE_SIGNAL_ON_OPENED': { data: NotificationPayload };
    'notification/SYNC_ONE_SIGNAL_TAGS': object;
    'notification/RESET_ONE_SIGNAL_TAGS': object;
    'notification/NOTIFICATION_ON_OPENED': { data: NotificationPayload };
    'notification/SET_IN_APP_NOTIFICATION': { data: InAppNotice };
    'notification/RESET_NOTIFICATION': object;
    'notification/SET_REDIRECT_TO_DATA': { data: NavigationTarget };
    'notification/RESET_REDIRECT_TO_DATA': object;
    'notification/SYNC_PUSH_TOKEN_COMPLETED': { token: string };
    'notification/SYNC_PUSH_TOKEN_ERROR': Failure;
    'notification/SYNC_BADGE_COUNT_COMPLETED': { count: number };
    'notifications/CLEAR_BADGE_COUNT_COMPLETED': object;
    'notification/REGISTER_FOR_PUSH_NOTIFICATIONS': object;
    'notification/REGISTER_FOR_PUSH_NOTIFICATIONS_COMPLETED': { success: boolean };
    'notification/REGISTER_FOR_PUSH_NOTIFICATIONS_ERROR': { error: string; success: false };
    'notification/GET_NUM_UNREAD_LEAGUES': { numUnread: number };
  }
}
