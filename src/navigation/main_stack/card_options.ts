/*
 * Sets how cards of the root stack look and move: a slide with a dimming overlay, a plain fade,
 * and a hook that gives each group of screens its options. The hook builds on the slide and puts
 * presentation, background and gesture direction over it, so the order of spreads and keys
 * matters. It reads the theme and the split layout, and so follows both.
 */
import type { StackCardStyleInterpolator, StackNavigationOptions } from '@react-navigation/stack';
import { Animated } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useAppTheme } from '@/ui/theme';
import type { GlobalSlotName } from '../routes/screen_interface';
import { useRoundedTop } from '../tablet_modal_compat';

const OVERLAY_OPACITY = 0.5;

/** Slides a card over the screen below, from the side towards which it can be dragged away. */
export const CustomModalCardStyleInterpolator: StackCardStyleInterpolator = ({
  current,
  inverted,
  layouts: { screen },
}) => {
  // Progress 0 puts the card a full screen height away, 1 at rest. With a height of 800, progress
  // 0.25 gives 600, or -600 when the inverted factor is -1. The clamp keeps an overshooting spring
  // from carrying the card past its place.
  const distance = current.progress.interpolate({
    inputRange: [0, 1],
    outputRange: [screen.height, 0],
    extrapolate: 'clamp',
  });
  return {
    cardStyle: { transform: [{ translateY: Animated.multiply(distance, inverted) }] },
    overlayStyle: {
      opacity: current.progress.interpolate({
        inputRange: [0, 1],
        outputRange: [0, OVERLAY_OPACITY],
        extrapolate: 'clamp',
      }),
    },
  };
};

/** For a see-through screen that fades in over the one beneath. */
export const FADE_OVERLAY: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
  cardStyleInterpolator: ({ current }) => ({ cardStyle: { opacity: current.progress } }),
};

/**
 * The interpolator's overlayStyle is visible only while the card overlay is drawn, hence the
 * switch.
 */
export const SLIDING: StackNavigationOptions = {
  cardOverlayEnabled: true,
  cardStyleInterpolator: CustomModalCardStyleInterpolator,
};

/** How the cards of each group of the root stack look and move. */
export function useGlobalSlotOptions(): Record<GlobalSlotName, StackNavigationOptions> {
  const { backgroundBase } = useAppTheme();
  const roundedTop = useRoundedTop();
  const isSplit = useAppSelector((state) => state.device.isSplit);

  const transparentCard = { flex: 1, backgroundColor: 'transparent' };
  const overlay: StackNavigationOptions = {
    ...SLIDING,
    presentation: 'transparentModal',
    cardStyle: transparentCard,
  };

  // An empty entry leaves the navigator's own options in force. The inverted direction makes the
  // interpolator's factor negative, so top overlays come from above.
  return {
    GlobalStackScreens: {},
    GlobalFullscreenModals: isSplit
      ? { ...overlay, cardStyle: { ...transparentCard, ...roundedTop } }
      : {
          ...SLIDING,
          gestureDirection: 'vertical',
          cardStyle: { flex: 1, backgroundColor: backgroundBase, ...roundedTop },
        },
    GlobalBottomOverlayModals: overlay,
    GlobalTopOverlayModals: { ...overlay, gestureDirection: 'vertical-inverted' },
  };
}
