import { useEffect, useState } from 'react';
import { showToast } from '@/core/message_bus';
import { leadToSettings } from '@/core/prompts';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getPlatformName } from '@/platform/device_info';
import { openAppSettings } from '@/platform/permissions';
import { pushMessaging } from '@/platform/push';
import { checkPermissions, registerForPushNotifications } from '@/state/notification';
import { sendToken } from '../push/token_sync';

interface FetchedToken {
  token?: string;
  tokenError?: string;
}

const fetchToken = (): Promise<FetchedToken> =>
  pushMessaging.getToken().then(
    (token) => ({ token }),
    (error) => ({ tokenError: error instanceof Error ? error.message : String(error) }),
  );

/** What the device says about push, asked again whenever the user comes back, and the repairs. */
export function useDiagnosis() {
  const dispatch = useAppDispatch();
  const appState = useAppSelector((state) => state.nativeUI.appState);
  const [fetched, setFetched] = useState<FetchedToken>({});
  const [hasPermission, setHasPermission] = useState(false);

  const examine = () => {
    fetchToken().then(setFetched);
    dispatch(checkPermissions()).then(({ alert }) => setHasPermission(!!alert));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the settings change while the app is away
  useEffect(examine, [appState]);

  const sync = async (token?: string) => {
    const isSynced = !!token && (await sendToken(token, hasPermission).catch(() => false));
    showToast({ text: isSynced ? 'Sync complete' : 'Sync errored out :(' });
  };
  const register = async () => {
    const { success } = await dispatch(registerForPushNotifications());
    examine();
    return success;
  };

  return {
    ...fetched,
    hasPermission,
    register,
    async askForPermission() {
      // A browser has no settings page to lead to.
      const isInSettings = getPlatformName() === 'android' && (await openAppSettings());
      if (!isInSettings && !(await register())) await leadToSettings();
    },
    resync: () => fetched.token && sync(fetched.token),
    async reset() {
      const isDeleted = await pushMessaging.deleteToken().then(
        () => true,
        () => false,
      );
      if (!isDeleted) return sync();
      setFetched({});
      const fresh = await fetchToken();
      setFetched(fresh);
      await sync(fresh.token);
    },
  };
}
