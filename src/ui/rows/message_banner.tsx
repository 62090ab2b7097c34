/*
 * Draws a horizontal bar whose message takes the free width, which puts the optional component at
 * the right end. The background is passed through `toLegible` together with the text colour, and
 * the result of that is what gets drawn.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '../text';
import { Colors, Fonts, toLegible } from '../theme';

interface MessageBannerProps {
  message: string;
  backgroundColor?: string;
  textColor?: string;
  rightComponent?: ReactNode;
  /**
   * Comes last in the style array, so a background colour given here replaces the one from
   * `toLegible`.
   */
  style?: StyleProp<ViewStyle>;
}

/** A coloured bar with a message. */
export function MessageBanner({
  message,
  backgroundColor = Colors.FLAT_RED,
  textColor = '#ffffff',
  rightComponent,
  style,
}: MessageBannerProps) {
  return (
    <View
      style={[styles.banner, { backgroundColor: toLegible(backgroundColor, textColor) }, style]}
    >
      <AppText color={textColor} style={styles.message}>
        {message}
      </AppText>
      {rightComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  message: { flex: 1, fontFamily: Fonts.INTER_BOLD, fontSize: 12 },
});
