import { type ReactElement, useDeferredValue } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface LateRowProps {
  /** Whom or what the row is about. */
  subject: string | undefined;
  /** With the height that the row will have. */
  style?: StyleProp<ViewStyle>;
  /** Stands in a new row until there is time for it; without one, new rows are drawn at once. */
  placeholder?: ReactElement;
  children: ReactElement | false;
}

/**
 * A heavy row of a long list. So that none makes a long frame, each is drawn in the time that
 * scrolling leaves, and so is its news. A place that the list has given to another subject shows
 * the earlier one until then, faded.
 */
export function LateRow({ subject, style, placeholder, children }: LateRowProps) {
  const shownSubject = useDeferredValue(subject, undefined);
  const shown = useDeferredValue(children, placeholder);
  return <View style={[style, shownSubject !== subject && styles.late]}>{shown}</View>;
}

const styles = StyleSheet.create({ late: { opacity: 0.3, pointerEvents: 'none' } });
