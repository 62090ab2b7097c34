/*
 * Covers the screen with a veil, two illustrated hints side by side and a round close button below
 * them. The theme's name picks the veil, and the veil's `shade` picks the matching pictures, while
 * icons and words take the theme's primary background colour to stand out from the veil. Mounting
 * it records the tutorial as seen; taking it away is left to the caller through `onClose`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { tutorialImages } from '@/assets/catalogues/tutorials';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setHasSeenAppSwipeTutorial } from '@/state/native_popup';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, useGetTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { RoundCloseButton } from './round_close_button';

/** The veil is the opposite of the theme, and so are the pictures on it. */
const VEILS = {
  light: { color: ColorsV2.APP_NAVY, opacity: 0.9, shade: 'dark' },
  dark: { color: ColorsV2.APP_GREY_200, opacity: 0.95, shade: 'light' },
} as const;

/**
 * `picture` and the veil's `shade` together make the key in `tutorialImages`: 'menu' under the
 * light theme gives `menu_dark`. `side` sets both the column's alignment and that of its line of
 * text, and `as const` keeps it a literal that `textAlign` accepts.
 */
const HINTS = [
  { picture: 'menu', icon: 'menu', title: 'Menu', line: 'NAVIGATE BETWEEN LEAGUES', side: 'left' },
  {
    picture: 'research',
    icon: 'analytics',
    title: 'Research',
    line: 'PLAYERS, SCORES, STATS & MORE...',
    side: 'right',
  },
] as const;

/** Tells what a swipe to either side brings. */
export function AppSwipeTutorialModal({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { name, primaryBackgroundColor: color } = useGetTheme();
  const safeAreaBottom = useAppSelector((state) => state.device.safeAreaBottom);
  const veil = VEILS[name];
  // Recorded on mount and not on closing, so a tutorial that is interrupted still counts as seen.
  useEffect(() => {
    dispatch(setHasSeenAppSwipeTutorial());
  }, [dispatch]);

  // The content is pushed to the bottom, so the padding must include the safe area: an inset of 34
  // gives 58.
  return (
    <Animated.View
      entering={FadeIn.duration(500)}
      style={[styles.screen, { paddingBottom: 24 + safeAreaBottom }]}
    >
      <LinearGradient
        colors={[hexToRbgWithOpacity(veil.color, 0), hexToRbgWithOpacity(veil.color, veil.opacity)]}
        // From half a screen above the top edge to 40 % down the screen.
        locations={[0, 0.6]}
        style={styles.veil}
      />
      <View style={styles.hints}>
        {HINTS.map(({ picture, icon, title, line, side }) => (
          <View key={title} style={[styles.hint, side === 'right' && styles.atRight]}>
            <Picture size={120} source={tutorialImages[`${picture}_${veil.shade}`]} />
            <View style={styles.title}>
              <Icon color={color} name={icon} />
              <AppText color={color} style={Fonts.Styles.H4}>
                {title}
              </AppText>
            </View>
            <AppText color={color} style={[Fonts.Styles.Menu, { textAlign: side }]}>
              {line}
            </AppText>
          </View>
        ))}
      </View>
      <RoundCloseButton onPress={onClose} size={56} style={styles.close} />
    </Animated.View>
  );
}

/**
 * With its top at -50 % the veil is one and a half screens high, so 0.6 of it is 90 % of a screen,
 * which ends 40 % below the top edge. The gradient is thus already over half way at the top edge,
 * about 0.5 opaque in the light theme, and holds its full strength from 40 % down. `overflow:
 * 'hidden'` on the screen cuts off the part above.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', gap: 40, overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, top: '-50%' },
  hints: { flexDirection: 'row', gap: 32, paddingHorizontal: 24 },
  hint: { flex: 1, gap: 4, alignItems: 'flex-start' },
  atRight: { alignItems: 'flex-end' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  close: { alignSelf: 'center', backgroundColor: ColorsV2.APP_SLATE },
});
