import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VerticalTabBarWidth } from '@/constants/layout';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { RoundCloseButton } from '@/features/tutorials';
import { useAppNavigation } from '@/navigation';
import { setDismissedMap } from '@/state/native_popup';
import { BarePressable } from '@/ui/buttons';
import { SafeBlurView } from '@/ui/sheets';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';

interface SwipeOverlayProps {
  /** Marked as seen as soon as the overlay is drawn. */
  seenKey: 'leagueSwipeTutorial' | 'matchupSwipeTutorial';
  /** Only to look at. */
  children: ReactNode;
}

/** A hint over the blurred league. A tap anywhere closes it. */
export function SwipeOverlay({ seenKey, children }: SwipeOverlayProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isLeaving = useRef(false);
  const isSplit = useAppSelector(({ device }) => device.isSplit);
  const { width } = useWindowDimensions();
  // On a tablet the league stands in the left half, beside the tabs.
  const column = isSplit && {
    width: width / 2 - VerticalTabBarWidth,
    marginLeft: VerticalTabBarWidth,
    alignSelf: 'flex-start' as const,
  };

  useEffect(() => {
    dispatch(setDismissedMap(seenKey));
  }, [dispatch, seenKey]);

  // It takes taps while it fades, and a second one would close the league as well.
  const close = () => {
    if (!isLeaving.current) navigation.goBack();
    isLeaving.current = true;
  };

  return (
    <View style={styles.screen}>
      <SafeBlurView
        blurAmount={3}
        reducedTransparencyFallbackColor={backgroundDark}
        style={StyleSheet.absoluteFill}
      />
      <BarePressable
        accessible={false}
        onPress={close}
        style={styles.veil}
        tabIndex={-1}
        testID="swipe-overlay"
      />
      <View style={[styles.content, { marginTop: top + 64 }, column]} inert>
        {children}
      </View>
      <RoundCloseButton onPress={close} style={styles.close} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, overflow: 'hidden' },
  veil: {
    ...StyleSheet.absoluteFill,
    backgroundColor: hexToRbgWithOpacity(theme.backgroundBase, 0.75),
  },
  // As wide as the league's tabs beneath.
  content: {
    flex: 1,
    width: '100%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  close: {
    position: 'absolute',
    bottom: 40,
    alignSelf: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.gray300,
    backgroundColor: hexToRbgWithOpacity(theme.gray500, 0.6),
  },
}));
