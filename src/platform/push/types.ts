export type PushPermission = 'not_determined' | 'denied' | 'authorized' | 'provisional';

/** A remote message, or a notification that was shown for one. Its `data` hold texts only. */
export interface PushNotification {
  title?: string | null;
  body?: string | null;
  data: Record<string, string>;
}

/** Adds a listener; the returned function removes it. */
type Subscription<Event> = (listener: (event: Event) => void) => () => void;

/** The service that delivers remote messages and owns the device's token. Any call may reject. */
export interface PushMessaging {
  getPermission(): Promise<PushPermission>;
  /** On iOS this is the Apple push token. */
  getToken(): Promise<string | undefined>;
  deleteToken(): Promise<void>;
  onTokenRefresh: Subscription<string>;
  /** Messages that come while the app is in front. Nothing shows them by itself. */
  onMessage: Subscription<PushNotification>;
  /** Set once, before the first screen: it may be called while the app has none. */
  setBackgroundMessageHandler(handler: (message: PushNotification) => unknown): void;
}

export interface NotificationChannel {
  id: string;
  name: string;
  description: string;
  sound: string;
  importance: 'default' | 'high';
  vibration: boolean;
  lights: boolean;
}

export interface LocalNotification extends PushNotification {
  /** A second one with the same id replaces the first. */
  id?: string;
  subtitle?: string;
  channelId?: string;
  sound?: string;
  /** The address of a picture, and the group: the phones' library draws neither. */
  largeIcon?: string;
  groupId?: string;
  isGroupSummary?: boolean;
  /** For want of groups, phones keep only the newest of the notifications with the same key. */
  collapseKey?: string;
}

/** The service that shows notifications, and the badge on the app's icon. Any call may reject. */
export interface LocalNotifications {
  requestPermission(): Promise<PushPermission>;
  createChannel(channel: NotificationChannel): Promise<void>;
  getChannel(id: string): Promise<{ id: string; sound?: string } | undefined>;
  display(notification: LocalNotification): Promise<void>;
  /** Shows it at that time, in milliseconds, or at once if it has passed. Resolves to its id. */
  schedule(notification: LocalNotification, time: number): Promise<string>;
  /** Also takes it out of the tray. */
  cancel(id: string): Promise<void>;
  /** Of those that are still to come. */
  cancelAll(): Promise<void>;
  /** Takes all of the app's notifications out of the tray. */
  dismissAll(): Promise<void>;
  /** Presses on any of the app's notifications, whether it is in front or not. */
  onPress: Subscription<PushNotification>;
  /** The one whose press started the app. Each press is told once, here or to `onPress`. */
  getInitialNotification(): Promise<PushNotification | undefined>;
  setBadgeCount(count: number): Promise<void>;
}
