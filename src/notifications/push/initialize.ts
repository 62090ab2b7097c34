import { logException } from '@/core/crash';
import { ChunkedStorage } from '@/core/storage';
import { getPlatformName } from '@/platform/device_info';
import { localNotifications, type PushNotification, pushMessaging } from '@/platform/push';
import { USER_ID } from '@/state/session';
import { createChannels } from './channels';
import { displayNotification, isNotificationForUser } from './display';

/** The store may not be read back yet, and the system may end the app once this has settled. */
async function showInBackground(message: PushNotification): Promise<void> {
  const userId = await ChunkedStorage.getItem(USER_ID);
  // On iOS the system shows it.
  if (!userId || !isNotificationForUser(message, userId) || getPlatformName() !== 'android') return;
  const badgeCount = Number.parseInt(message.data.badge_count, 10) || 0;
  await Promise.all([displayNotification(message), localNotifications.setBadgeCount(badgeCount)]);
}

/** Once, before the first screen: a push may start the app without any. */
export function initialize(): Promise<void> {
  pushMessaging.setBackgroundMessageHandler((message) =>
    showInBackground(message).catch(logException),
  );
  return createChannels().catch(logException);
}
