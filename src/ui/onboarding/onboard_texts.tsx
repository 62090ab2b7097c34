/*
 * Provides heading and body texts that share one base, which picks the colour from the theme and
 * shrinks the font on small screens. Each variant supplies its own look and small size.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { AppText, type AppTextProps } from '../text';
import { ColorsV2, Fonts, useGetTheme } from '../theme';

interface OnboardTextProps extends AppTextProps {
  /** "dark" is for a dark background. */
  type?: 'light' | 'dark';
}

function OnboardText({
  type = 'light',
  style,
  look,
  smallSize,
  ...props
}: OnboardTextProps & { look: TextStyle; smallSize: number }) {
  const { primaryTextColor: color } = useGetTheme();
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const onDark = type === 'dark' && { color: ColorsV2.LIGHT_FONT };
  // Later styles win: `style` can change the look, but on a small screen the heading is 21
  // whatever size it asks for, and "dark" overrides any colour in `style`.
  return (
    <AppText
      style={[{ color }, look, style, isSmallScreen && { fontSize: smallSize }, onDark]}
      {...props}
    />
  );
}

export const OnboardHeaderText = (props: OnboardTextProps) => (
  <OnboardText look={styles.onboardHeaderText} role="heading" smallSize={21} {...props} />
);

export const OnboardBodyText = (props: OnboardTextProps) => (
  <OnboardText look={styles.onboardBodyText} smallSize={15} {...props} />
);

const styles = StyleSheet.create({
  onboardHeaderText: Fonts.Styles.H3,
  onboardBodyText: { ...Fonts.Styles.Body1, lineHeight: 23 },
});
