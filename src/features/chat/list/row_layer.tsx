import { Platform, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

interface Props extends ViewProps {
  style: ViewStyle & { top: number };
}

function RowLayer({ style: { top, width }, ...props }: Props) {
  // Between two pixels, a layer's text would blur.
  const transform = [{ translateY: Math.round(top) }];
  return <View {...props} style={[styles.layer, { width, transform }]} />;
}

/**
 * On the way up, each row that is measured moves all those below it. A browser would paint them
 * again, unless each is a layer of its own, as a phone's views are.
 */
export const ROW_HOLDER = Platform.select({ web: RowLayer });

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    ...(Platform.OS === 'web' && ({ willChange: 'transform' } as object)),
  },
});
