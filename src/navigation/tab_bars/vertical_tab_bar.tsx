/*
 * Draws a column pinned from top to bottom of one side, with the tabs above and, on request, a
 * profile button at its foot. The tabs come from the shared hook that the bar's props are handed
 * to, and each is drawn by the shared icon component with a label beneath it. A press on the
 * profile button goes through the bar's own navigation object and opens the drawer.
 */
import { DrawerActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VerticalTabBarWidth } from '@/constants/layout';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { Avatar } from '@/ui/avatars';
import { BarePressable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { UnreadBadge } from '../headers/unread_badge';
import type { TabBarProps } from '../main_stack/tab_scenes';
import { TabBarIcon, useOfferedTabs } from './tab_bar_icon';

const ICON_SCALE = 1.2;
const AVATAR_WIDTH = 32;
/**
 * Comes on top of the safe-area inset, never in place of it: an inset of 24 gives a padding of 36.
 */
const EDGE_SPACE = 12;

/**
 * The side picks the edge that the bar clings to, and puts the hairline on the opposite edge,
 * towards the content. Without `includeProfile` there is no profile button.
 */
interface VerticalTabBarProps extends TabBarProps {
  position: 'left' | 'right';
  includeProfile?: boolean;
}

/** The tabs at the side of a panel, on a tablet in landscape. */
export function VerticalTabBar({ position, includeProfile, ...bar }: VerticalTabBarProps) {
  const styles = themed.useThemedStyles();
  const { top, bottom } = useSafeAreaInsets();
  const tabs = useOfferedTabs(bar);

  return (
    <View
      style={[
        styles.bar,
        position === 'left' ? styles.atLeft : styles.atRight,
        { paddingTop: top + EDGE_SPACE, paddingBottom: bottom + EDGE_SPACE },
      ]}
    >
      <View accessibilityRole="tablist">
        {tabs.map((tab) => (
          <TabBarIcon key={tab.name} scale={ICON_SCALE} style={styles.cell} tab={tab}>
            <AppText numberOfLines={1} style={[styles.label, tab.isActive && styles.focusedLabel]}>
              {tab.label}
            </AppText>
          </TabBarIcon>
        ))}
      </View>
      {includeProfile && (
        <ProfileButton onPress={() => bar.navigation.dispatch(DrawerActions.openDrawer())} />
      )}
    </View>
  );
}

/**
 * The automatic top margin takes up the free height, which pushes the button to the foot of the
 * bar. The user may be missing, so the avatar has to cope with undefined values.
 */
function ProfileButton({ onPress }: { onPress: () => void }) {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  const user = useAppSelector((state) => state.auth.user);
  const label = localize(KEYS.navigation.profile);
  return (
    <View style={styles.profile}>
      <BarePressable
        accessibilityLabel={label}
        accessibilityRole="button"
        onPress={onPress}
        style={styles.cell}
      >
        <Avatar avatar={user?.avatar} displayName={user?.display_name} width={AVATAR_WIDTH} />
        <AppText style={styles.label}>{label.toUpperCase()}</AppText>
      </BarePressable>
      {/* Beside the button, whose name must hold all of its texts. */}
      <View style={styles.overAvatar}>
        <UnreadBadge borderColor={backgroundCard} />
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => {
  // Two hex digits of opacity are appended: 4d is 77 of 255, about 30%. This works only while the
  // theme gives the colour as # and six digits.
  const faintLavender = `${theme.lavender}4d`;
  return {
    bar: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      width: VerticalTabBarWidth,
      backgroundColor: theme.backgroundCard,
      borderColor: faintLavender,
    },
    atLeft: { left: 0, borderRightWidth: StyleSheet.hairlineWidth },
    atRight: { right: 0, borderLeftWidth: StyleSheet.hairlineWidth },
    cell: {
      width: VerticalTabBarWidth,
      height: VerticalTabBarWidth,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
    },
    profile: { marginTop: 'auto', borderTopWidth: 1, borderTopColor: faintLavender },
    overAvatar: { position: 'absolute', top: 9, alignSelf: 'center', width: AVATAR_WIDTH },
    label: {
      fontFamily: Fonts.POPPINS_SEMIBOLD,
      fontSize: 10,
      letterSpacing: 0.25,
      color: theme.secondaryText,
    },
    focusedLabel: { color: theme.primaryText },
  };
});
