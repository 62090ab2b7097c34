import { randomText } from '../random_text';
import { keyValueStorage } from '../storage';
import type {
  LocalNotification,
  LocalNotifications,
  NotificationChannel,
  PushMessaging,
  PushNotification,
  PushPermission,
} from './types';

const PERMISSION_KEY = 'push_permission';
const TOKEN_KEY = 'push_token';

function createSignal<Event>() {
  const listeners = new Set<(event: Event) => void>();
  return {
    listeners,
    tell(event: Event) {
      for (const listener of [...listeners]) listener(event);
    },
    on(listener: (event: Event) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

const tokens = createSignal<string>();
const messages = createSignal<PushNotification>();
const backgroundMessages = createSignal<PushNotification>();
const presses = createSignal<PushNotification>();
const channels = new Map<string, NotificationChannel>();

/** What a phone's system does about notifications. A page has to play that part itself. */
export const pushDevice = {
  /** What the user says when asked. */
  answer: 'authorized' as PushPermission,
  badgeCount: 0,
  tray: [] as readonly LocalNotification[],
  /** Pressed while nobody listened, as when the press starts the app. */
  initialNotification: undefined as PushNotification | undefined,

  setPermission: (status: PushPermission) => keyValueStorage.setItem(PERMISSION_KEY, status),

  deliver: (message: PushNotification, isInFront = true) =>
    (isInFront ? messages : backgroundMessages).tell(message),

  press(notification: LocalNotification) {
    pushDevice.tray = pushDevice.tray.filter((shown) => shown !== notification);
    if (presses.listeners.size === 0) pushDevice.initialNotification = notification;
    presses.tell(notification);
  },
};

export const pushMessaging: PushMessaging = {
  getPermission: async () =>
    ((await keyValueStorage.getItem(PERMISSION_KEY)) as PushPermission | null) ?? 'not_determined',

  async getToken() {
    const kept = await keyValueStorage.getItem(TOKEN_KEY);
    if (kept) return kept;
    const token = randomText(32);
    await keyValueStorage.setItem(TOKEN_KEY, token);
    tokens.tell(token);
    return token;
  },

  deleteToken: () => keyValueStorage.removeItem(TOKEN_KEY),
  onTokenRefresh: tokens.on,
  onMessage: messages.on,
  setBackgroundMessageHandler: backgroundMessages.on,
};

export const localNotifications: LocalNotifications = {
  async requestPermission() {
    await pushDevice.setPermission(pushDevice.answer);
    return pushDevice.answer;
  },

  createChannel: async (channel) => void channels.set(channel.id, channel),
  getChannel: async (id) => channels.get(id),

  async display(notification) {
    const others = pushDevice.tray.filter(({ id }) => !id || id !== notification.id);
    pushDevice.tray = [...others, notification];
  },

  onPress: presses.on,

  async getInitialNotification() {
    const { initialNotification } = pushDevice;
    pushDevice.initialNotification = undefined;
    return initialNotification;
  },

  async setBadgeCount(count) {
    pushDevice.badgeCount = count;
  },
};
