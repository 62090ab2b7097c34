import { View } from 'react-native';
import { createThemedStyleSheet } from '../theme';

/** Lies over a sheet's top edge, and shows that it can be pulled down. Touches go through it. */
export function GrabHandle() {
  return <View style={themed.useThemedStyles().bar} />;
}

const themed = createThemedStyleSheet((theme) => ({
  bar: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    width: 48,
    height: 4,
    borderRadius: 2,
    backgroundColor: theme.gray500,
    pointerEvents: 'none',
  },
}));
