import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { openAppSettings } from '@/platform/permissions';
import { setHasSeenNotificationPrompt } from '@/state/native_popup';
import { checkPermissions, registerForPushNotifications } from '@/state/notification';
import { useAppTheme } from '@/ui/theme';
import { AccountPage } from '../account_page';
import { SettingsItem, SettingsSection } from '../settings_item';
import { NOTIFICATION_OPTIONS } from './notification_options';
import { PreferenceSwitch } from './preference_switch';

interface NotificationScreenProps {
  /** Holds until the device has said whether it allows push. */
  showNotificationPrompt?: boolean;
}

export function AccountSettingsNotificationScreen({
  showNotificationPrompt = false,
}: NotificationScreenProps) {
  const dispatch = useAppDispatch();
  const { mint } = useAppTheme();
  const isInFront = useAppSelector(({ nativeUI }) => nativeUI.appState === 'active');
  const [isPushOff, setIsPushOff] = useState(showNotificationPrompt);

  // The user may have been in the system's settings.
  useEffect(() => {
    if (isInFront) dispatch(checkPermissions()).then(({ alert }) => setIsPushOff(!alert));
  }, [dispatch, isInFront]);

  function turnOn() {
    dispatch(setHasSeenNotificationPrompt());
    // A browser asks on the page, so there is no coming back to wait for.
    dispatch(registerForPushNotifications()).then(({ success }) => success && setIsPushOff(false));
    openAppSettings();
  }

  return (
    <AccountPage title="Notification Settings">
      {isPushOff && (
        <SettingsItem
          description="This way, you will see chats, league updates and news instantly."
          icon="notifications"
          name="Turn On Notifications"
          nameColor={mint}
          onPress={turnOn}
        />
      )}
      {Object.entries(NOTIFICATION_OPTIONS).map(([title, options]) => (
        <SettingsSection key={title} title={title}>
          {options.map((option) => (
            <PreferenceSwitch key={option.preference} {...option} />
          ))}
        </SettingsSection>
      ))}
    </AccountPage>
  );
}
