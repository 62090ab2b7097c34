/*
 * Draws the account settings page: a card with the avatar and a row for each editor, then sections
 * of rows that lead to further screens. The signed-in user comes from the store and may be absent,
 * so reads of it are optional. The screen itself changes no account data; a tap navigates on, the
 * avatar asks for photo permission first, and the biometrics row handles its own switch. The hook
 * above the screen yields one boolean that is used twice: it puts an alert mark on the
 * notifications row and travels to that row's screen as `showNotificationPrompt`.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { logException } from '@/core/crash';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { requestPhotoPermissions } from '@/features/photo_upload';
import { useAppNavigation } from '@/navigation';
import { getPlatformName, isLiteBuild } from '@/platform/device_info';
import { checkPermissions } from '@/state/notification';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { SettingsMenuItem, SettingsSection } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { AccountPage } from './account_page';
import { BiometricsItem } from './biometrics_item';
import { CARD_AVATAR_WIDTH, PersonCard } from './person_card';

/** iOS asks for push only once, so there a user who has not been asked yet is pointed to it. */
function useNotificationWarning(): boolean {
  const dispatch = useAppDispatch();
  // On platforms other than iOS this is true at once, whatever the stored flag says. On iOS it
  // turns true when `hasSeenNotificationPrompt` does.
  const isSettled = useAppSelector(
    ({ nativePopup }) => getPlatformName() !== 'ios' || nativePopup.hasSeenNotificationPrompt,
  );
  // Starts as false, so no warning flashes up while the permission check is still running.
  const [isOff, setIsOff] = useState(false);
  useEffect(() => {
    // Asks for the current permissions just while the question is open. `alert` being false is
    // what counts as notifications being off.
    if (!isSettled) dispatch(checkPermissions()).then(({ alert }) => setIsOff(!alert));
  }, [dispatch, isSettled]);
  // `isOff` is not reset when the prompt has been seen, because the effect then does nothing. The
  // second condition is what takes the warning away: with `isOff` true, the result goes from true
  // to false as soon as `isSettled` becomes true.
  return isOff && !isSettled;
}

/** The way to everything that the user can change about their account. */
export function AccountSettingsScreen() {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { navigate } = useAppNavigation();
  const user = useAppSelector(({ auth }) => auth.user);
  const isShowNotificationWarning = useNotificationWarning();
  // The selector hook has to stay on the left of `&&`. Behind `isLiteBuild()` it could be skipped
  // in some renders, and React needs the same hooks in the same order each time.
  const isShowPicksSettings = !useAppSelector(getIsSelfExclusionActive) && !isLiteBuild();

  // The computed key puts the present value under the name of its type: 'phone' gives `{ type:
  // 'phone', phone: user.phone }`. A missing value becomes an empty string, which the target
  // screen takes as adding an address instead of updating one.
  const editContact = (type: 'phone' | 'email') =>
    navigate('AccountSettingsPhoneEmailScreen', { type, [type]: user?.[type] ?? '' });
  // The label is also the React key of its row below, so two editors must not share one.
  const editors: [label: string, icon: IconName, open: () => void][] = [
    ['Username', 'person', () => navigate('AccountSettingsUsernameScreen')],
    ['Phone', 'call', () => editContact('phone')],
    ['Email', 'mail', () => editContact('email')],
    ['Password', 'lock-closed', () => navigate('AccountSettingsPasswordScreen')],
  ];

  // Waits for the permission before it opens the selector, and stays here when the answer is
  // falsy. A rejected request is handed to `logException`, so it doesn't escape from the press
  // handler as an unhandled rejection.
  async function editAvatar() {
    if (await requestPhotoPermissions().catch(logException)) navigate('AvatarSelectorScreen');
  }

  const avatar = (
    <Touchable accessibilityLabel="Change avatar" onPress={editAvatar}>
      <Avatar
        avatar={user?.avatar}
        displayName={user?.display_name}
        highRes
        width={CARD_AVATAR_WIDTH}
      />
      <Center style={styles.badge}>
        <Icon color={theme.dark} name="camera" size={16} />
      </Center>
    </Touchable>
  );
  // The wrapper gives the bare icon a spoken label, since its colour and shape tell a screen
  // reader nothing.
  const warning = (
    <View accessible aria-label="Notifications are off" role="img">
      <Icon color={theme.salmon} name="alert-circle" size={22} />
    </View>
  );

  return (
    <AccountPage contentStyle={styles.content} isUnderHeader>
      <PersonCard avatar={avatar} name={user?.display_name}>
        {editors.map(([label, icon, open]) => (
          <Touchable key={label} onPress={open} style={styles.editor}>
            <Center style={styles.editorIcon}>
              <Icon color={theme.secondaryText} name={icon} size={16} />
            </Center>
            <AppText style={styles.editorLabel}>{label}</AppText>
            <AppText style={styles.edit}>EDIT</AppText>
          </Touchable>
        ))}
      </PersonCard>
      <SettingsSection title="Preferences">
        <SettingsMenuItem
          icon="notifications-outline"
          title="Notifications Settings"
          onPress={() =>
            navigate('AccountSettingsNotificationScreen', {
              showNotificationPrompt: isShowNotificationWarning,
            })
          }
          mark={isShowNotificationWarning ? warning : undefined}
        />
        <SettingsMenuItem
          icon="search-outline"
          title="Matching"
          onPress={() => navigate('MatchmakingToggleScreen')}
        />
        <SettingsMenuItem
          icon="settings-outline"
          title="System Settings"
          onPress={() => navigate('AccountSettingsSystemScreen')}
        />
        {isShowPicksSettings && (
          <SettingsMenuItem
            icon="flash-outline"
            title="VUZER Settings"
            onPress={() =>
              navigate('PicksSquadSettingsIndexScreen', { previousScreen: 'UserSettings' })
            }
          />
        )}
      </SettingsSection>
      <SettingsSection title="Security">
        {!!user?.notifications?.account_needs_email_or_phone && (
          <SettingsMenuItem
            description="Without an email or a phone, a lost password locks you out"
            icon="alert-circle-outline"
            title="Verify Your Account"
            tintColor={theme.salmon}
            onPress={() => navigate('AccountConfirmationScreen')}
          />
        )}
        <BiometricsItem />
        <SettingsMenuItem
          description="Repeat verification to update banking info"
          icon="id-card-outline"
          title="Identity Verification"
          onPress={() => navigate('KYCVerificationScreen', { ignoreCurrentVerification: true })}
        />
      </SettingsSection>
    </AccountPage>
  );
}

/**
 * The round shapes depend on a radius of half the side: 18 for the badge of 36, 16 for the editor
 * icon of 32. Change both numbers together.
 */
const themed = createThemedStyleSheet((theme) => ({
  content: { paddingTop: 32 },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 3,
    borderColor: theme.backgroundDark,
    backgroundColor: theme.mint,
  },
  editor: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 20,
  },
  editorIcon: { width: 32, height: 32, borderRadius: 16, backgroundColor: theme.backgroundDark },
  editorLabel: { ...Fonts.Styles.Body1, flex: 1, color: theme.primaryText },
  edit: { ...Fonts.Styles.TextCtaSmall, color: theme.mint },
}));
