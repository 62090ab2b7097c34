/*
 * Draws the drawer's content from the signed-in user in the store and a small table of rows. The
 * first three rows navigate through the navigation service and leave the drawer as it is. The last
 * one asks for confirmation, and only then closes the drawer and signs the user out.
 */
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logException } from '@/core/crash';
import { KEYS, localize } from '@/core/localisation';
import { showAlert } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { logout } from '@/state/auth';
import { clearAutoLoginData } from '@/state/debug';
import { Avatar } from '@/ui/avatars';
import { Icon, type IconName } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { navigateMain } from '../navigation_service';

/** The left drawer: who is signed in, the ways to their account, and the way out. */
export function LeftDrawerContent({ onClose }: { onClose: () => void }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const user = useAppSelector((state) => state.auth.user);

  // Nothing is changed until the alert has been answered, so the drawer stays open behind the
  // question.
  const confirmLogout = async () => {
    const answer = await showAlert({
      title: localize(KEYS.navigation.logOutQuestion),
      buttons: [
        { text: localize(KEYS.common.Cancel), style: 'cancel' },
        { text: localize(KEYS.navigation.logOut), style: 'destructive' },
      ],
    });
    // The answer is matched against a button's place in the list above: 0 is cancel, 1 is log out.
    // Reordering the buttons means changing this number. Other answers also leave the session
    // alone.
    if (answer !== 1) return;
    onClose();
    // Started but not awaited: a failure is logged, and neither that nor a slow deletion holds up
    // the logout.
    clearAutoLoginData().catch(logException);
    dispatch(logout());
  };

  // The text doubles as the React key of its row, so no two rows may share one.
  const rows: [icon: IconName, text: string, onPress: () => void][] = [
    ['person-outline', 'Account', () => navigateMain('ProfileScreen')],
    ['settings-outline', 'Settings', () => navigateMain('AccountSettingsScreen')],
    ['help-buoy-outline', 'Help', () => navigateMain('AppAndSupportScreen')],
    ['log-out-outline', localize(KEYS.navigation.logOut), confirmLogout],
  ];

  // The fixed 24 is added to the safe area: a top inset of 40 gives 64, and no inset still leaves
  // 24.
  return (
    <View
      style={[styles.drawer, { paddingTop: insets.top + 24, paddingBottom: insets.bottom + 24 }]}
    >
      <View style={styles.person}>
        <Avatar avatar={user?.avatar} displayName={user?.display_name} width={56} />
        <AppText numberOfLines={1} style={styles.name}>
          {user?.display_name}
        </AppText>
      </View>
      {rows.map(([icon, text, onPress]) => (
        <Pressable
          accessibilityRole="button"
          key={text}
          onPress={onPress}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Icon color={theme.secondaryText} name={icon} size={24} />
          <AppText style={styles.rowText}>{text}</AppText>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The automatic margin below the person takes up the free height and pushes the rows to the foot
 * of the drawer.
 */
const themed = createThemedStyleSheet((theme) => ({
  drawer: {
    flex: 1,
    gap: 12,
    paddingHorizontal: 20,
    backgroundColor: theme.backgroundDark,
  },
  person: { marginBottom: 'auto', flexDirection: 'row', alignItems: 'center', gap: 16 },
  name: { ...Fonts.Styles.H4, flex: 1, color: theme.primaryText },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  pressed: { opacity: 0.7 },
  rowText: { ...Fonts.Styles.Subhead, color: theme.primaryText },
}));
