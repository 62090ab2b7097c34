/*
 * Lays targets out in a row that scrolls sideways, each a picture over a one-line label. Leagues
 * and outside apps both use it and so share one measure.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Touchable, type TouchableProps } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

export const TARGET_WIDTH = 50;

/** Places to share to, side by side. */
export function ShareTargets({ children }: { children: ReactNode }) {
  const styles = themed.useThemedStyles();
  // A React Native `ScrollView` grows to fill its parent. The plain `View` around it holds the row
  // to its own height of 84.
  return (
    <View>
      <ScrollView
        contentContainerStyle={styles.row}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
      >
        {children}
      </ScrollView>
    </View>
  );
}

/** A picture over its name. */
export function Target({ label, children, style, ...press }: TouchableProps & { label: string }) {
  const styles = themed.useThemedStyles();
  // The caller's style comes last and wins: a league widens its target from 68 to 92 this way.
  return (
    <Touchable {...press} style={[styles.target, style]}>
      <View aria-hidden>{children}</View>
      <AppText numberOfLines={1} style={styles.label}>
        {label}
      </AppText>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { height: 84, paddingHorizontal: 8, paddingTop: 2 },
  target: { width: 68, alignItems: 'center', gap: 6 },
  label: { ...Fonts.Styles.Body3, maxWidth: '100%', lineHeight: 16, color: theme.gray200 },
}));
