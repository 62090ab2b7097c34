import { memo } from 'react';
import { Platform, type ViewProps, type ViewStyle } from 'react-native';
import { BareView } from '@/platform/bare_view';

const createLayoutView = (base: ViewStyle) =>
  memo(({ style, ...props }: ViewProps) => <BareView {...props} style={[base, style]} />);

export const Row = createLayoutView({ flexDirection: 'row', alignItems: 'center' });
export const FlexFill = createLayoutView({ flex: 1 });
export const Center = createLayoutView({ alignItems: 'center', justifyContent: 'center' });

/** In its place, but not on show: what browsers report as a jump was to be seen. */
export const UNSEEN: object = Platform.OS === 'web' ? { visibility: 'hidden' } : { opacity: 0 };

/** An `overflow`: a browser would scroll to what is merely hidden, whenever the focus goes there. */
export const CLIPPED = (Platform.OS === 'web' ? 'clip' : 'hidden') as 'hidden';

/** For a row that changes or moves: a browser paints none of the others anew. Nothing may stand out of it. */
export const PAINTED_APART: object = Platform.OS === 'web' ? { contain: 'content' } : {};
