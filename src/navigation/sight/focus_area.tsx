import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface FocusAreaProps {
  isActive: boolean;
  /** Something else has taken its place. Phones take it out of the window by themselves. */
  isGone?: boolean;
  testID?: string;
  children: ReactNode;
}

/** A part of the window that keys and screen readers reach only while it is the one in front. */
export function FocusArea({ isActive, isGone: _, ...view }: FocusAreaProps) {
  return <View aria-hidden={!isActive} collapsable={false} style={styles.area} {...view} />;
}

const styles = StyleSheet.create({ area: { flex: 1, pointerEvents: 'box-none' } });
