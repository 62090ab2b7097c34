/*
 * Lays out label and value pairs in one row and exports the font that goes with them. Text values
 * get the shared style, while other nodes are placed as they are and must bring their own.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/**
 * Exported so that values drawn outside Figures can have the same size and line height.
 */
export const FIGURE_FONT = { ...Fonts.Styles.Subhead, lineHeight: 22 };

interface FiguresProps {
  /** A value that is no text draws itself. */
  figures: readonly (readonly [label: string, value: ReactNode])[];
}

/** Values side by side, each over its label. */
export function Figures({ figures }: FiguresProps) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.row}>
      {figures.map(([label, value], index) => (
        <View key={index} style={styles.figure}>
          {typeof value === 'string' ? (
            <AppText screenShrink={2} style={styles.value}>
              {value}
            </AppText>
          ) : (
            value
          )}
          {!!label && <AppText style={styles.label}>{label}</AppText>}
        </View>
      ))}
    </View>
  );
}

/**
 * Figures stretch to the height of the tallest, and space-between pushes each label to the bottom,
 * so labels stay level when values differ in height. An empty label is not drawn at all.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexGrow: 1, flexDirection: 'row', gap: 16 },
  figure: { flexGrow: 1, alignItems: 'flex-start', justifyContent: 'space-between', gap: 2 },
  value: { ...FIGURE_FONT, color: theme.primaryText },
  label: { ...Fonts.Styles.Caption1, letterSpacing: 0.25, color: theme.secondaryText },
}));
