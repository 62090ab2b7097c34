import type { ReactElement } from 'react';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppText } from '../text';
import { Fonts, useAccent } from '../theme';
import { LoadingDots } from './loading_dots';
import { Pill } from './pill';

export interface OutlineButtonProps {
  text: string;
  /** What it acts on, for screen readers: every row of a list has the same word. */
  subject?: string;
  onPress: () => void;
  /** Works on a disabled button too. */
  onLongPress?: () => void;
  textStyles?: StyleProp<TextStyle>;
  height?: number;
  isForSmallScreen?: boolean;
  borderColor?: string;
  loading?: boolean;
  loadingColor?: string;
  disable?: boolean;
  iconComponent?: ReactElement;
  style?: StyleProp<ViewStyle>;
  screenShrink?: number;
  testID?: string;
}

const DISABLED_OPACITY = 0.3;

/** The bordered sibling of the filled button, for what comes second. */
export function OutlineButton({
  text,
  subject,
  onPress,
  onLongPress,
  textStyles,
  height = 56,
  isForSmallScreen = false,
  loading = false,
  disable = false,
  iconComponent,
  style,
  screenShrink = 0,
  testID,
  ...colors
}: OutlineButtonProps) {
  const accent = useAccent();
  const { borderColor = accent, loadingColor = accent } = colors;
  const [pillHeight] = useState(height - (isForSmallScreen ? 12 : 0));
  return (
    <Pill
      accessibilityLabel={[text, subject].filter(Boolean).join(' ')}
      activeOpacity={disable ? DISABLED_OPACITY : 0.9}
      aria-disabled={disable}
      // Only said to be disabled while there is a long press, which must go on working.
      disabled={(disable && !onLongPress) || undefined}
      height={pillHeight}
      key={String(disable)}
      loader={<LoadingDots color={loadingColor} />}
      loading={loading}
      onLongPress={onLongPress}
      onPress={disable ? undefined : onPress}
      style={[styles.pill, { borderColor }, disable && { opacity: DISABLED_OPACITY }, style]}
      testID={testID}
    >
      {iconComponent}
      <AppText
        numberOfLines={2}
        screenShrink={screenShrink}
        style={[styles.label, { color: borderColor }, textStyles]}
      >
        {text}
      </AppText>
    </Pill>
  );
}

const styles = StyleSheet.create({
  pill: { borderWidth: 2, paddingHorizontal: 20, gap: 8 },
  label: {
    ...Fonts.Styles.ButtonLarge,
    textAlign: 'center',
    textTransform: 'uppercase',
    flexShrink: 1,
  },
});
