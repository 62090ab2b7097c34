import type { NotificationType } from './notification_types';

/** A notification that the user opened, with what it says about where to go. */
export interface NotificationPayload {
  title?: string | null;
  body?: string | null;
  data?: Record<string, string>;
  additionalData?: { type?: string; data?: Record<string, unknown> };
}

export interface NavigationTarget {
  screen?: string;
  params?: Record<string, unknown>;
}

/** Tells of a chat message that came while the app was open. */
export interface InAppNotice {
  type: NotificationType | '';
  title: string;
  message: string;
  navigationData: NavigationTarget;
}

export interface NotificationState {
  /** What the push service calls this device, and its user. */
  pushToken: string;
  userId: string;
  /** Empty once the navigation has acted on it. */
  payload: NotificationPayload;
  inApp: InAppNotice;
  /** Where to go later. */
  redirectToData: NavigationTarget;
  /** Push is known to be permitted. */
  registeredForPush: true | null;
  /** The server did not take the last token. */
  errorSyncToken: true | null;
  /** The token that the server last took for this device. */
  fbToken: string | null;
}
