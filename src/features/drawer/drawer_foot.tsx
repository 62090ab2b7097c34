/*
 * Draws the row of entries at the bottom of the drawer: three open a page, and the last signs out
 * once the user has confirmed it. While the drawer is open with no page over it, the row also
 * claims room for itself, so that toasts keep clear of it.
 */
import { useDrawerStatus } from '@react-navigation/drawer';
import { useIsFocused } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS, localize } from '@/core/localisation';
import { ask } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { signOut } from '@/features/sign_in';
import { navigateMain } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { useToastClearance } from '@/ui/feedback';
import { Icon, type IconName } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * Both the height of an entry and the room claimed from toasts. The bottom inset is added to the
 * row as padding and is not part of it: with an inset of 34 the row is 98 tall, and the claim
 * stays 64.
 */
const HEIGHT = 64;

/** The ways to the user's account, and the way out. */
export function DrawerFoot({ onClose }: { onClose: () => void }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  // Below, the focus hook stands before `&&` for a reason: the other way round, a closed drawer
  // would skip the hook, and React needs the same hooks on each render.
  const isOpen = useDrawerStatus() === 'open';
  // Pages lie over an open drawer.
  const isInFront = useIsFocused() && isOpen;
  // Zero gives the room back when the drawer closes or a page covers it.
  useToastClearance(isInFront ? HEIGHT : 0);

  const confirmLogout = async () => {
    const isWanted = await ask({
      title: localize(KEYS.navigation.logOutQuestion),
      confirm: localize(KEYS.navigation.logOut),
      isDestructive: true,
    });
    // A declined question ends here, with the drawer still open and the user signed in. Otherwise
    // the drawer is told to close before the sign-out starts.
    if (!isWanted) return;
    onClose();
    dispatch(signOut());
  };

  // The text is also the key of its entry, so the translations must differ from one another.
  // Building the list during render picks up the current language each time.
  const entries: [icon: IconName, text: string, onPress: () => void][] = [
    ['person-outline', localize(KEYS.navigation.account), () => navigateMain('ProfileScreen')],
    [
      'settings-outline',
      localize(KEYS.navigation.settings),
      () => navigateMain('AccountSettingsScreen'),
    ],
    [
      'help-buoy-outline',
      localize(KEYS.navigation.help),
      () => navigateMain('AppAndSupportScreen'),
    ],
    ['log-out-outline', localize(KEYS.navigation.logOut), confirmLogout],
  ];

  return (
    <Row style={[styles.foot, { paddingBottom: bottom }]}>
      {entries.map(([icon, text, onPress]) => (
        <Touchable key={text} onPress={onPress} style={styles.entry}>
          <Icon color={theme.gray200} name={icon} size={22} />
          <AppText numberOfLines={1} style={styles.text}>
            {text}
          </AppText>
        </Touchable>
      ))}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  foot: { paddingHorizontal: 8, backgroundColor: theme.backgroundDark },
  entry: { flexGrow: 1, height: HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 4 },
  text: { ...Fonts.Styles.Body3Bold, color: theme.secondaryText },
}));
