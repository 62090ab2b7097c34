import type { ReactNode } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorsV2 } from '../theme';
import { FadingHeaderBackdrop } from './fading_header_backdrop';

export interface OnboardingHeaderProps {
  type?: 'light' | 'dark';
  /** Of the bar with the three slots. */
  height?: number;
  /** Of the backdrop, below the status bar. */
  gradientHeight?: number;
  renderLeft?: () => ReactNode;
  renderCenter?: () => ReactNode;
  renderRight?: () => ReactNode;
  /** How far the content beneath has scrolled. */
  scrollOffset?: Animated.Value;
  /** Of the backdrop, in place of the type's. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

const IS_IOS = Platform.OS === 'ios';
const UNSCROLLED = new Animated.Value(0);

/** The header of full-screen steps. Whatever of it is empty lets touches through. */
export function OnboardingHeader({
  type = 'light',
  height = IS_IOS ? 50 : 60,
  gradientHeight = 150,
  scrollOffset = UNSCROLLED,
  ...props
}: OnboardingHeaderProps) {
  const { top } = useSafeAreaInsets();
  const color = props.color ?? (type === 'light' ? ColorsV2.APP_LIGHT : ColorsV2.APP_DARK);
  return (
    <FadingHeaderBackdrop color={color} scrollOffset={scrollOffset}>
      <View style={[styles.row, { height: top + gradientHeight, paddingTop: top }, props.style]}>
        <View style={[styles.row, styles.grows, { height }]}>
          <View style={[styles.slot, styles.left]}>{props.renderLeft?.()}</View>
          <View style={[styles.slot, styles.grows]}>{props.renderCenter?.()}</View>
          <View style={[styles.slot, styles.right]}>{props.renderRight?.()}</View>
        </View>
      </View>
    </FadingHeaderBackdrop>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', pointerEvents: 'box-none' },
  grows: { flex: 1 },
  slot: { justifyContent: 'center', pointerEvents: 'box-none' },
  left: { minWidth: 100, alignItems: 'flex-start' },
  right: { minWidth: 100, alignItems: 'flex-end' },
});
