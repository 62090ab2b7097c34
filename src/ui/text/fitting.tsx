import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTextScale } from './use_text_size';

interface FittingProps {
  shorter: ReactNode;
  children: ReactNode;
  lineHeight: number;
  /** The shorter text stands at the right. */
  isAtEnd?: boolean;
}

/**
 * One line in a row: the shorter text where the whole one has no room. Both stand in a box that wraps, and of
 * which only the first line is seen: the shorter one has what the whole one leaves there.
 */
export function Fitting({ shorter, children, lineHeight, isAtEnd }: FittingProps) {
  const height = lineHeight * useTextScale();
  return (
    <View style={[styles.fitting, { height }]}>
      <View aria-hidden style={[styles.shorter, isAtEnd && styles.atEnd, { height }]}>
        {shorter}
      </View>
      <View style={styles.whole}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  fitting: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    // Phones cut a text to its row before they wrap it, unless that scrolls.
    overflow: Platform.OS === 'web' ? 'hidden' : 'scroll',
  },
  shorter: { flexDirection: 'row', flexGrow: 1, width: 0, overflow: 'hidden' },
  atEnd: { justifyContent: 'flex-end' },
  whole: { flexShrink: 0 },
});
