import { tell } from '@/core/analytics';
import { logException } from '@/core/crash';
import { messageStream } from '@/core/message_bus';
import { appStore, getIsRehydrated, type StoreAction } from '@/core/store';
import { getDeviceUniqueId } from '@/platform/device_info';
import { pushMessaging } from '@/platform/push';
import { syncPushToken } from '@/state/notification';
import { startLinkIntake } from './links/link_intake';

/** Outside callbacks may come amid a drawing; the store hears of them just after it. */
const dispatchSoon = (action: StoreAction) => setTimeout(() => appStore.dispatch(action), 1);

async function syncRefreshedToken(token: string): Promise<void> {
  const deviceId = await getDeviceUniqueId();
  if (!appStore.getState().auth.token) return;
  await appStore.dispatch(syncPushToken({ hasPermission: true, token, deviceId }));
}

/** Links, opened notifications and new push tokens, heard from before the first screen on. */
export class OutsideWorld {
  /** Opened during the start: reading the store back erases it, so it is told again afterwards. */
  private launchAction?: StoreAction;
  private endWaitForStore?: () => void;
  private readonly storeIsRead = new Promise<void>((resolve) => {
    this.endWaitForStore = resolve;
  });

  /** Gives a way to stop. */
  listen(): () => void {
    tell('facebook', '$start');
    tell('singular', '$start', { skAdNetworkEnabled: true });
    const notifications = messageStream
      .filter(({ type }) => type === 'background_notification')
      .subscribe(({ value }) => {
        if (!value?.payload) return;
        const action = {
          type: 'notification/NOTIFICATION_ON_OPENED',
          data: value.payload,
        } as const;
        if (!getIsRehydrated(appStore.getState())) this.launchAction = action;
        dispatchSoon(action);
      });
    const stops = [
      () => notifications.dispose(),
      startLinkIntake(this.storeIsRead),
      pushMessaging.onTokenRefresh((token) => syncRefreshedToken(token).catch(logException)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }

  onStoreRead(): void {
    this.endWaitForStore?.();
    if (this.launchAction) dispatchSoon(this.launchAction);
    this.launchAction = undefined;
    dispatchSoon({ type: 'native_nav/SET_LAUNCH_NAV' });
  }
}
