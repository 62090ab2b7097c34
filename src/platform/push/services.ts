import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState, Platform } from 'react-native';
import { Duration } from '@/utils/duration';
import { occupyForPress } from '@/utils/occupations';
import { withinTime } from '@/utils/within_time';
import { randomText } from '../random_text';
import { getRemoteTrigger, readNotification } from './read_notification';
import type {
  LocalNotification,
  LocalNotifications,
  PushMessaging,
  PushNotification,
  PushPermission,
} from './types';

const BACKGROUND_TASK = 'background_push_message';

function readPermission(answer: Notifications.NotificationPermissionsStatus): PushPermission {
  if (answer.ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL) return 'provisional';
  if (answer.granted) return 'authorized';
  return answer.status === 'undetermined' ? 'not_determined' : 'denied';
}

/** The library tells the press that started the app to its listeners and keeps it as the last one. */
const toldPresses = new Set<string>();

function takePress({ notification }: Notifications.NotificationResponse) {
  Notifications.clearLastNotificationResponse();
  const key = `${notification.request.identifier} ${notification.date}`;
  if (toldPresses.has(key)) return undefined;
  toldPresses.add(key);
  return readNotification(notification);
}

/** Android's library puts up the bare title of a background message unasked, under this name. */
async function withdrawLibraryCopy(event: { data: Record<string, unknown>; messageId?: string }) {
  const identifier = event.data.tag ?? event.messageId;
  if (Platform.OS !== 'android' || typeof identifier !== 'string') return;
  await Notifications.dismissNotificationAsync(identifier).catch(() => undefined);
}

const toRemover = (subscription: Notifications.EventSubscription) => () => subscription.remove();

/** Android asks the push service, and goes on giving the old token meanwhile. */
let deletion: Promise<unknown> = Promise.resolve();
const LONGEST_DELETION = Duration.minutes(1);

export const pushMessaging: PushMessaging = {
  getPermission: async () => readPermission(await Notifications.getPermissionsAsync()),

  async getToken() {
    await deletion;
    return (await Notifications.getDevicePushTokenAsync()).data || undefined;
  },

  deleteToken() {
    const deleted = Notifications.unregisterForNotificationsAsync();
    deletion = withinTime(deleted, LONGEST_DELETION).catch(() => undefined);
    return deleted;
  },

  onTokenRefresh(listener) {
    try {
      return toRemover(Notifications.addPushTokenListener(({ data }) => listener(data)));
    } catch {
      // Expo Go has no pushes on Android.
      return () => undefined;
    }
  },

  onMessage: (listener) =>
    toRemover(
      Notifications.addNotificationReceivedListener((notification) => {
        if (getRemoteTrigger(notification)) listener(readNotification(notification));
      }),
    ),

  setBackgroundMessageHandler(handler) {
    defineTask<Notifications.NotificationTaskPayload>(BACKGROUND_TASK, async ({ data: event }) => {
      // The task also runs for presses, and for messages that `onMessage` gets.
      if ('actionIdentifier' in event || AppState.currentState === 'active') return;
      await handler({ data: event.data as PushNotification['data'] });
      await withdrawLibraryCopy(event);
    });
    // A build without push has no such tasks, and no messages to miss.
    Notifications.registerTaskAsync(BACKGROUND_TASK).catch(() => undefined);
  },
};

/** In front, the library shows nothing unless told: ours are shown, remote ones are ours to judge. */
const showOwnInFront = () =>
  Notifications.setNotificationHandler({
    async handleNotification(notification) {
      const isOwn = !getRemoteTrigger(notification);
      return {
        shouldShowBanner: isOwn,
        shouldShowList: isOwn,
        shouldPlaySound: isOwn,
        shouldSetBadge: false,
      };
    },
  });

function toRequest({ id, collapseKey, channelId, ...notification }: LocalNotification) {
  const { title, subtitle, body, data, sound } = notification;
  const priority = Notifications.AndroidNotificationPriority.HIGH;
  return {
    identifier: id ?? collapseKey,
    content: { title, subtitle, body, data, sound, priority },
    trigger: channelId ? { channelId } : null,
  };
}

export const localNotifications: LocalNotifications = {
  requestPermission: async () => readPermission(await Notifications.requestPermissionsAsync()),

  async createChannel({ id, importance, vibration, lights, ...texts }) {
    const { HIGH, DEFAULT } = Notifications.AndroidImportance;
    await Notifications.setNotificationChannelAsync(id, {
      ...texts,
      importance: importance === 'high' ? HIGH : DEFAULT,
      enableVibrate: vibration,
      enableLights: lights,
    });
  },

  // The library does not tell a sound's name; the channel plays it all the same.
  getChannel: async (id) =>
    (await Notifications.getNotificationChannelAsync(id)) ? { id } : undefined,

  async display(notification) {
    // Without groups a summary would stand beside its notification as a second one.
    if (notification.isGroupSummary) return;
    showOwnInFront();
    await Notifications.scheduleNotificationAsync(toRequest(notification));
  },

  schedule(notification, time) {
    showOwnInFront();
    const request = toRequest({ id: randomText(16), ...notification });
    const { DATE } = Notifications.SchedulableTriggerInputTypes;
    return Notifications.scheduleNotificationAsync(
      // iOS counts whole seconds, and refuses what is less than one away.
      time >= Date.now() + 1000
        ? { ...request, trigger: { ...request.trigger, type: DATE, date: time } }
        : request,
    );
  },

  async cancel(id) {
    await Notifications.cancelScheduledNotificationAsync(id);
    await Notifications.dismissNotificationAsync(id);
  },

  cancelAll: () => Notifications.cancelAllScheduledNotificationsAsync(),

  dismissAll: () => Notifications.dismissAllNotificationsAsync(),

  onPress(listener) {
    // One that was scheduled before the app's last start may come while it is in front.
    showOwnInFront();
    return toRemover(
      Notifications.addNotificationResponseReceivedListener((response) => {
        const pressed = takePress(response);
        if (!pressed) return;
        occupyForPress();
        listener(pressed);
      }),
    );
  },

  async getInitialNotification() {
    const response = Notifications.getLastNotificationResponse();
    return response ? takePress(response) : undefined;
  },

  // Android's launchers count what is in the tray. For a 0 its library would empty the tray, and
  // leave a number that it has put on the icon.
  async setBadgeCount(count) {
    if (Platform.OS === 'ios') await Notifications.setBadgeCountAsync(count);
  },
};
