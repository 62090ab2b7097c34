/*
 * Frames a full-screen step: the body takes the free height, the header lies over its top edge,
 * and a footer, if there is one, follows below it. One animated value joins body and header: the
 * scroll view writes its vertical offset into it, and the header receives the same object, so
 * scrolling needs no render. A body that doesn't scroll leaves that value at 0. The height of the
 * header's gradient also sets how far down the body begins.
 */
import { type ReactNode, useState } from 'react';
import {
  Animated,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store';
import { useAppWindowDimensions } from '../hooks';
import { AboveKeyboard, GivesWay } from '../layout';
import { HAS_NATIVE_DRIVER } from '../native_driver';
import { MaxModalWidth } from '../sheets';
import { OnboardingHeader, type OnboardingHeaderProps } from './onboarding_header';

/**
 * The two omitted props are set below after the caller's are spread, so a caller's handler would
 * be lost without a word.
 */
interface OnboardingLayoutProps
  extends Omit<ScrollViewProps, 'onScroll' | 'scrollEventThrottle'>,
    Pick<OnboardingHeaderProps, 'type' | 'color'> {
  /**
   * False puts the body in a plain View, which gets neither `contentContainerStyle` nor the
   * padding for the bottom safe area.
   */
  isScrollView?: boolean;
  renderNavLeft?: () => ReactNode;
  renderNavRight?: () => ReactNode;
  /** Stands at the bottom right, below the body and above the keyboard. */
  renderFooter?: () => ReactNode;
  /** What stays free between the keyboard and the footer. */
  keyboardOffset?: number;
  /**
   * Goes to the body in both forms, while `style` goes to the outer frame.
   */
  scrollViewStyle?: StyleProp<ViewStyle>;
}

/** The frame of a full-screen step: a body that scrolls under its header, and a footer. */
export function OnboardingLayout({
  type,
  color,
  isScrollView = true,
  renderNavLeft,
  renderNavRight,
  renderFooter,
  keyboardOffset,
  style,
  scrollViewStyle,
  contentContainerStyle,
  ...body
}: OnboardingLayoutProps) {
  // State keeps one instance for the life of the component; a new value on a render would start
  // again at 0.
  const [scrollOffset] = useState(() => new Animated.Value(0));
  const safeAreaBottom = useAppSelector(({ device }) => device.safeAreaBottom);
  const isLandscape = useAppSelector(({ device }) => device.isLandscape);
  // In a tablet's column the title stands below the buttons, as on a phone.
  const isWide = useAppWindowDimensions().width > MaxModalWidth;
  const gradientHeight = isLandscape && isWide ? 75 : 150;
  // With a top inset of 40 the body starts at 40 + 75 = 115, or at 40 + 37.5 = 77.5 in wide
  // landscape. Both forms apply it last, so a caller's `paddingTop` can't win.
  const paddingTop = useSafeAreaInsets().top + gradientHeight / 2;
  // Natively driven events need an animated component, hence `Animated.ScrollView` below.
  const followScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
    useNativeDriver: HAS_NATIVE_DRIVER,
  });

  return (
    <AboveKeyboard distance={keyboardOffset} style={[styles.fill, style]}>
      <View style={styles.fill}>
        {isScrollView ? (
          <Animated.ScrollView
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            // A step of text alone can be scrolled by keys too.
            tabIndex={0}
            {...body}
            contentContainerStyle={[
              { flexGrow: 1, paddingBottom: 20 + safeAreaBottom },
              contentContainerStyle,
              { paddingTop },
            ]}
            onScroll={followScroll}
            scrollEventThrottle={1}
            style={[styles.fill, scrollViewStyle]}
          />
        ) : (
          <View {...body} style={[styles.fill, scrollViewStyle, { paddingTop }]} />
        )}
        <View style={styles.header}>
          <OnboardingHeader
            color={color}
            gradientHeight={gradientHeight}
            renderLeft={renderNavLeft}
            renderRight={renderNavRight}
            scrollOffset={scrollOffset}
            type={type}
          />
        </View>
        {renderFooter && <GivesWay style={styles.footer}>{renderFooter()}</GivesWay>}
      </View>
    </AboveKeyboard>
  );
}

/**
 * With `box-none` the header's wrapper takes no touches itself, so those beside its children reach
 * the body.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  footer: { alignSelf: 'flex-end' },
});
