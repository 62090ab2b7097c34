import { useMemo } from 'react';
import { showToast } from '@/core/message_bus';
import { type AppStore, useAppStore } from '@/core/store';
import { CHANNEL_IDS } from '@/notifications';
import { localNotifications } from '@/platform/push';
import { randomText } from '@/platform/random_text';
import { getApprovedEntitlements, type Mini } from '@/state/mini';
import { NOTIFICATION_TYPE, registerForPushNotifications } from '@/state/notification';
import type { MiniActions } from '../sdk/types';
import { PUSH_RIGHT, type ResolvedEntitlements } from './entitlements';
import { locateForMini } from './use_entitlements';

type Navigate = MiniActions['navigate'];

/** What the ids of a mini's notifications begin with: it can take back no others. */
const markOf = (miniId = '') => `mini/${encodeURIComponent(miniId)}/`;

const scheduleFor =
  (
    mini: Pick<Mini, 'id' | 'name' | 'category'>,
    { dispatch, getState }: AppStore,
  ): MiniActions['scheduleNotification'] =>
  async ({ title, body, timestamp }) => {
    // A mini may keep its actions for longer than the user lets it, or is signed in.
    const mayStill = () => getApprovedEntitlements(getState(), mini)?.[PUSH_RIGHT] === true;
    if (!mayStill()) return undefined;
    // The device has a say too: without its permission the notification would never be seen.
    const { success } = await dispatch(registerForPushNotifications());
    if (!success || !mayStill()) return undefined;
    const { id, name } = mini;
    const notification = {
      id: markOf(id) + randomText(16),
      title: name,
      subtitle: title,
      body,
      data: { type: NOTIFICATION_TYPE.MINI, data: JSON.stringify({ miniId: id }), threadId: id },
      groupId: id,
      channelId: CHANNEL_IDS.MINIS,
      sound: 'default',
    };
    return localNotifications.schedule(notification, timestamp || Date.now());
  };

const scheduleNothing = async () => undefined;

/** What this mini can ask the app to do, within its own rights. */
export function useActions(
  mini: Mini | undefined,
  entitlements: ResolvedEntitlements,
  navigate?: Navigate,
): MiniActions {
  const store = useAppStore();
  const { id, name, category } = mini ?? {};
  return useMemo(() => {
    const maySchedule = id !== undefined && name !== undefined && entitlements[PUSH_RIGHT] === true;
    return {
      navigate: (screen, params) => navigate?.(screen, params),
      requestLocation: () => void store.dispatch(locateForMini()),
      showToast,
      scheduleNotification: maySchedule
        ? scheduleFor({ id, name, category }, store)
        : scheduleNothing,
      cancelNotification: async (notificationId) => {
        if (notificationId.startsWith(markOf(id))) await localNotifications.cancel(notificationId);
      },
    };
  }, [store, entitlements, id, name, category, navigate]);
}
