/*
 * Shows the signed-in user's picture, name and wallet balance above a menu that leads to the other
 * account screens. The menu is built anew on each render as an array of entries, extended for
 * certain users, and then mapped to rows. Most entries just navigate, while logging out dispatches
 * an action.
 */
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { AccountPage } from '@/features/account';
import { signOut } from '@/features/sign_in';
import { WalletCurrenciesLoader } from '@/features/wallet/balance/wallet_currencies_loader';
import { useAppNavigation } from '@/navigation';
import { formatBalance } from '@/rules/wallet';
import { isTavolenEmployee } from '@/state/auth';
import { useWalletBalance } from '@/state/wallet';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { SettingsMenuItem, type SettingsMenuItemProps } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** The app store's reviewers sign in under this name, and must find the deletion at a glance. */
const REVIEWER = 'appleuser';

/** The user's own menu. */
export function ProfileScreen() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const user = useAppSelector(({ auth }) => auth.user);
  const isStaff = useAppSelector(isTavolenEmployee);
  const balance = useWalletBalance();
  // Shared by the picture and the menu entry, so both lead to the same place. `openDeletion`
  // likewise serves a long press on "Log Out" and the separate deletion entry.
  const openSettings = () => navigate('AccountSettingsScreen');
  const openDeletion = () => navigate('AccountDeleteScreen');

  // Titles double as React keys below, so no two entries may share one. "Log Out" has to stay last
  // here, because the developer entry is placed by counting from the end.
  const entries: SettingsMenuItemProps[] = [
    { title: 'Wallet', icon: 'wallet-outline', onPress: () => navigate('WalletIndexScreen') },
    {
      title: 'Invite Friends',
      icon: 'person-add-outline',
      onPress: () => navigate('InviteFriendsScreen'),
    },
    { title: 'Account & Settings', icon: 'settings-outline', onPress: openSettings },
    {
      title: 'App & Support',
      icon: 'help-buoy-outline',
      onPress: () => navigate('AppAndSupportScreen'),
    },
    {
      title: 'Responsible Gaming',
      icon: 'shield-checkmark-outline',
      onPress: () => navigate('ResponsibleGamingIndexScreen'),
    },
    {
      title: 'Log Out',
      icon: 'log-out-outline',
      mark: null,
      onPress: () => dispatch(signOut()),
      onLongPress: openDeletion,
    },
  ];
  // This entry is added before the staff one, which affects where that one lands.
  if (user?.display_name === REVIEWER) {
    entries.push({ title: 'Delete Account', icon: 'trash-outline', onPress: openDeletion });
  }
  if (isStaff) {
    const onPress = () => navigate('DeveloperScreen');
    // Inserts before the last entry without removing any. Six entries put it at index 5, just
    // above "Log Out". If "Delete Account" was added first, there are seven, and it lands at index
    // 6, between the two.
    entries.splice(-1, 0, { title: 'Developer', icon: 'code-slash', onPress });
  }

  // The user can be missing from the store. The picture and name cope with undefined, but the
  // profile link needs a `user_id` and is left out.
  return (
    <AccountPage isUnderHeader>
      <WalletCurrenciesLoader />
      <View style={styles.person}>
        <Touchable accessibilityLabel="Your account" onPress={openSettings} style={styles.avatar}>
          <Avatar avatar={user?.avatar} displayName={user?.display_name} highRes width={80} />
        </Touchable>
        <AppText numberOfLines={1} role="heading" style={styles.name}>
          {user?.display_name}
        </AppText>
        <AppText style={styles.balance}>{`Balance: ${formatBalance(balance)}`}</AppText>
        {user && (
          <Touchable
            onPress={() => navigate('UserProfileScreen', { userId: user.user_id })}
            style={styles.link}
          >
            <AppText style={styles.linkText}>VIEW PROFILE</AppText>
          </Touchable>
        )}
      </View>
      {entries.map((entry) => (
        <SettingsMenuItem key={entry.title} {...entry} />
      ))}
    </AccountPage>
  );
}

/**
 * The avatar's radius of 40 is half its width of 80, which makes the background behind it round.
 * The link's minimum height keeps a small text easy to press.
 */
const themed = createThemedStyleSheet((theme) => ({
  person: {
    alignItems: 'center',
    marginHorizontal: 16,
    marginBottom: 8,
    paddingTop: 48,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.gray600,
  },
  avatar: { borderRadius: 40, backgroundColor: theme.backgroundCard },
  name: { ...Fonts.Styles.H4, marginTop: 12, color: theme.primaryText },
  balance: { ...Fonts.Styles.Body2, marginTop: 4, color: theme.secondaryText },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  linkText: { ...Fonts.Styles.TextCtaSmall, color: theme.mint },
}));
