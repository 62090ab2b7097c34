import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaBottomContainer } from '../layout';
import { AppText } from '../text';
import { Fonts, useGetTheme } from '../theme';

export const SHEET_HEADER_HEIGHT = 55;

interface SheetCardProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The ground and the heading of a sheet's content. It shrinks, so that a list in it scrolls. */
export function SheetCard({ title, style, children }: SheetCardProps) {
  const theme = useGetTheme();
  return (
    <SafeAreaBottomContainer
      style={[styles.card, { backgroundColor: theme.primaryBackgroundColor }, style]}
    >
      {!!title && (
        <AppText color={theme.primaryTextColor} role="heading" style={styles.title}>
          {title}
        </AppText>
      )}
      {children}
    </SafeAreaBottomContainer>
  );
}

const TITLE_LINE = 25;

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexShrink: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
  title: {
    ...Fonts.Styles.Title,
    lineHeight: TITLE_LINE,
    paddingVertical: (SHEET_HEADER_HEIGHT - TITLE_LINE) / 2,
    paddingHorizontal: 24,
    textAlign: 'center',
  },
});
