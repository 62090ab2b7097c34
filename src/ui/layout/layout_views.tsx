import { memo } from 'react';
import { Platform, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import { BareView } from '@/platform/bare_view';

const createLayoutView = (base: ViewStyle) =>
  memo(({ style, ...props }: ViewProps) => <BareView {...props} style={[base, style]} />);

// Browsers take these as classes, which are quicker than a style on each element.
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  filling: { flex: 1 },
  center: { alignItems: 'center', justifyContent: 'center' },
});

export const Row = createLayoutView(styles.row);
export const FlexFill = createLayoutView(styles.filling);
export const Center = createLayoutView(styles.center);

/** In its place, but not on show: what browsers report as a jump was to be seen. */
export const UNSEEN: object = Platform.OS === 'web' ? { visibility: 'hidden' } : { opacity: 0 };

/** An `overflow`: a browser would scroll to what is merely hidden, whenever the focus goes there. */
export const CLIPPED = (Platform.OS === 'web' ? 'clip' : 'hidden') as 'hidden';

/** For a row that changes or moves: a browser paints none of the others anew. Nothing may stand out of it. */
export const PAINTED_APART: object = Platform.OS === 'web' ? { contain: 'content' } : {};
