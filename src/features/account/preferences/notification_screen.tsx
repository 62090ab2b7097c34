/*
 * Draws the notification settings: a row for turning push on, the switches from the option list,
 * links to the alert screens of leagues and channels, and two tools that fold out. Two separate
 * facts about push meet here. The device's permission is kept in local state and decides whether
 * the turn-on row shows, while the user's own 'allow_pn' preference comes from the store and
 * decides which switches are disabled. Permission is checked again when the app comes to the
 * front, and the turn-on flow relies on that after sending the user to the settings.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leadToSettings } from '@/core/prompts';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { NotificationClearTool, NotificationDiagnosisScreen } from '@/notifications';
import { openAppSettings } from '@/platform/permissions';
import { getLeaguesAndArchivedData } from '@/state/league';
import { setHasSeenNotificationPrompt } from '@/state/native_popup';
import { checkPermissions, registerForPushNotifications } from '@/state/notification';
import { getUserPreferencesItem } from '@/state/preference';
import { AvatarChannel, AvatarLeague } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { SettingsMenuItem, type SettingsMenuItemProps, SettingsSection } from '@/ui/settings';
import { useAppTheme } from '@/ui/theme';
import { AccountPage } from '../account_page';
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
  const { navigate } = useAppNavigation();
  const { activeLeagues: leagues } = useAppSelector(getLeaguesAndArchivedData);
  const { channels: channelIds, channelsMap } = useAppSelector(({ channel }) => channel);
  // An id without an entry in the map becomes an empty array, which flatMap drops. With ids 'a'
  // and 'b' and an entry for 'b' alone, one row is drawn and nothing reads from undefined.
  const channels = channelIds.flatMap((id) => channelsMap[id] ?? []);
  // Switched off by the user, that is: before he has ever chosen, the kinds are his to choose.
  const isSilent = useAppSelector(
    (state) => getUserPreferencesItem(state, 'allow_pn')?.value === 'off',
  );
  // Reduced to a boolean, so the effect below runs again on entering or leaving 'active' and not
  // on a change between two other states.
  const isInFront = useAppSelector(({ nativeUI }) => nativeUI.appState === 'active');
  // The prop is just the starting value; later changes to it have no effect, because the
  // permission check takes over.
  const [isPushOff, setIsPushOff] = useState(showNotificationPrompt);

  // The user may have been in the system's settings.
  useEffect(() => {
    // Runs on mount if the app is active, and again on each return to it. While the app is away
    // nothing is asked and the last answer stands.
    if (isInFront) dispatch(checkPermissions()).then(({ alert }) => setIsPushOff(!alert));
  }, [dispatch, isInFront]);

  // Ends in one of three ways: the settings open and the effect above notices the outcome,
  // registration succeeds and the row goes at once, or the user is led to the settings by a
  // prompt.
  async function turnOn() {
    dispatch(setHasSeenNotificationPrompt());
    // Kept as a promise and not awaited here, so that opening the settings does not wait for
    // registration to finish. Its result is read only when they did not open.
    const registration = dispatch(registerForPushNotifications());
    if (await openAppSettings()) return;
    // A browser asks on the page, so there is no coming back to wait for.
    if ((await registration).success) setIsPushOff(false);
    else leadToSettings();
  }

  // The 'Reach me by' switches have no default set, so they stay usable when push is off and the
  // user can switch it on again. Each option is spread after `disabled`, so an option with a
  // `disabled` of its own would override the value computed here. The league and channel sections
  // are left out when they would be empty.
  return (
    <AccountPage title="Notification Settings">
      {isPushOff && (
        <SettingsMenuItem
          description="This way, you will see chats, league updates and news instantly."
          icon="notifications"
          title="Turn On Notifications"
          tintColor={mint}
          onPress={turnOn}
        />
      )}
      {Object.entries(NOTIFICATION_OPTIONS).map(([title, options]) => (
        <SettingsSection key={title} title={title}>
          {options.map((option) => (
            <PreferenceSwitch
              // All kinds come by push.
              disabled={isSilent && option.isOnByDefault}
              key={option.preference}
              {...option}
            />
          ))}
        </SettingsSection>
      ))}
      {leagues.length > 0 && (
        <SettingsSection title="Leagues">
          {leagues.map((league) => (
            <SettingsMenuItem
              key={league.league_id}
              onPress={() =>
                navigate('AccountSettingsLeagueAlertScreen', { leagueId: league.league_id })
              }
              picture={<AvatarLeague {...league} width={40} />}
              title={league.name}
            />
          ))}
        </SettingsSection>
      )}
      {channels.length > 0 && (
        <SettingsSection title="Channels">
          {channels.map(({ channel_id: channelId, name, avatar }) => (
            <SettingsMenuItem
              key={channelId}
              onPress={() => navigate('AccountSettingsChannelAlertScreen', { channelId })}
              picture={<AvatarChannel avatar={avatar} hideSportsIcon name={name} width={40} />}
              title={name}
            />
          ))}
        </SettingsSection>
      )}
      <SettingsSection title="Troubleshooting">
        <Tool description="Find out why notices do not arrive." title="Diagnose Notifications">
          <NotificationDiagnosisScreen />
        </Tool>
        <Tool description="Remove a badge that will not go away." title="Clear Notifications">
          <NotificationClearTool />
        </Tool>
      </SettingsSection>
    </AccountPage>
  );
}

/** A row that unfolds what stands in it. */
function Tool({ children, ...item }: SettingsMenuItemProps & { children: ReactNode }) {
  const { secondaryText } = useAppTheme();
  // The children are mounted only while the row is open. Folding it unmounts them and drops their
  // local state, so they start afresh the next time.
  const [isOpen, setIsOpen] = useState(false);
  const arrow = (
    <Icon color={secondaryText} name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} />
  );
  return (
    <>
      <SettingsMenuItem {...item} onPress={() => setIsOpen(!isOpen)} mark={arrow} />
      {isOpen && <View style={styles.tool}>{children}</View>}
    </>
  );
}

const styles = StyleSheet.create({ tool: { paddingHorizontal: 16, paddingBottom: 12 } });
