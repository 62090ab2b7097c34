import { type ReactElement, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTurn } from './use_turn';

interface LateRowProps {
  /** Whom or what the row is about. */
  subject: string | undefined;
  /** With the height that the row will have. */
  style?: StyleProp<ViewStyle>;
  children: ReactElement | false;
}

/**
 * A heavy row of a long list. So that none makes a long frame, only a few are drawn at a time, and so
 * is their news. A place that the list has given to another subject shows the earlier one until then,
 * faded.
 */
export function LateRow({ subject, style, children }: LateRowProps) {
  const [shown, setShown] = useState<Pick<LateRowProps, 'subject' | 'children'>>();
  const isLate = shown?.subject !== subject || shown?.children !== children;
  useTurn(isLate && (shown ?? true), () => setShown({ subject, children }));
  return <View style={[style, shown?.subject !== subject && styles.late]}>{shown?.children}</View>;
}

const styles = StyleSheet.create({ late: { opacity: 0.3, pointerEvents: 'none' } });
