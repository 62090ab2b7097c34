import { pretend, pretended } from '../pretend';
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

declare module '../pretend' {
  interface DeviceAnswers {
    /** Holds until the user is asked. */
    pushPermission: PushPermission;
    /** What the user says when asked. */
    pushAnswer: PushPermission;
    /** The notification whose press started the app. */
    openedBy: PushNotification;
  }
}

const PERMISSION_KEY = 'push_permission';
const TOKEN_KEY = 'push_token';

export interface ShownNotification extends LocalNotification {
  id: string;
}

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
const changes = createSignal<void>();
const channels = new Map<string, NotificationChannel>();

/** Those to come, by their ids. They last as long as the page. */
const alarms = new Map<string, ReturnType<typeof setTimeout>>();

/** A longer wait would ring at once. */
const LONGEST_WAIT = 2 ** 31 - 1;

function ringAt(time: number, id: string, ring: () => void) {
  const wait = Math.min(time - Date.now(), LONGEST_WAIT);
  const check = () => {
    alarms.delete(id);
    if (Date.now() < time) ringAt(time, id, ring);
    else ring();
  };
  alarms.set(id, setTimeout(check, wait));
}

function silence(id: string) {
  clearTimeout(alarms.get(id));
  alarms.delete(id);
}

function change(fields: Partial<Pick<typeof pushDevice, 'tray' | 'badgeCount'>>) {
  Object.assign(pushDevice, fields);
  changes.tell();
}

/** What a phone's system does about notifications. A page has to play that part itself. */
export const pushDevice = {
  badgeCount: 0,
  /** The oldest first. */
  tray: [] as readonly ShownNotification[],
  onChange: changes.on,

  setPermission: (status: PushPermission) => keyValueStorage.setItem(PERMISSION_KEY, status),

  deliver: (message: PushNotification, isInFront = true) =>
    (isInFront ? messages : backgroundMessages).tell(message),

  /** A summary goes with the last notification of its group. */
  dismiss(notification: ShownNotification): void {
    const left = pushDevice.tray.filter((shown) => shown !== notification);
    const groups = new Set(left.flatMap((shown) => (shown.isGroupSummary ? [] : shown.groupId)));
    change({ tray: left.filter((shown) => groups.has(shown.groupId)) });
  },

  press(notification: ShownNotification) {
    pushDevice.dismiss(notification);
    if (presses.listeners.size === 0) pretend({ openedBy: notification });
    presses.tell(notification);
  },
};

export const pushMessaging: PushMessaging = {
  getPermission: async () =>
    ((await keyValueStorage.getItem(PERMISSION_KEY)) as PushPermission | null) ??
    pretended('pushPermission') ??
    'not_determined',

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
    const answer = pretended('pushAnswer') ?? 'authorized';
    await pushDevice.setPermission(answer);
    return answer;
  },

  createChannel: async (channel) => void channels.set(channel.id, channel),
  getChannel: async (id) => channels.get(id),

  async display({ id = randomText(16), ...notification }) {
    const others = pushDevice.tray.filter((shown) => shown.id !== id);
    change({ tray: [...others, { id, ...notification }] });
  },

  async schedule({ id = randomText(16), ...notification }, time) {
    silence(id);
    const show = () => localNotifications.display({ id, ...notification });
    if (time > Date.now()) ringAt(time, id, show);
    else await show();
    return id;
  },

  async cancel(id) {
    silence(id);
    change({ tray: pushDevice.tray.filter((shown) => shown.id !== id) });
  },

  cancelAll: async () => [...alarms.keys()].forEach(silence),

  dismissAll: async () => change({ tray: [] }),
  onPress: presses.on,

  async getInitialNotification() {
    const notification = pretended('openedBy');
    if (notification) pretend({ openedBy: undefined });
    return notification;
  },

  setBadgeCount: async (badgeCount) => change({ badgeCount }),
};
