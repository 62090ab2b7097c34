/*
 * Gives the history cards their common frame, a title row above the children on a rounded
 * background. Without children the title stands alone, as with an empty list of high scores.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SectionHeaderRow } from '@/ui/rows';
import { createThemedStyleSheet } from '@/ui/theme';

export function HistoryCard({ title, children }: { title: string; children?: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.card}>
      <SectionHeaderRow title={title} />
      {children}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: { paddingVertical: 6, borderRadius: 16, backgroundColor: theme.backgroundCard },
}));
