/*
 * Draws a row of dots in which the one at `index` is a wider pill. Nothing here holds the page:
 * the row compares each position with `index` and passes the look on to the dots, which animate
 * their own width. Screen readers meet the row as a single image.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useAccent } from '../theme';

interface DotLook {
  size?: number;
  /** The width of the active dot. */
  fillSize?: number;
  color?: string;
  fillColor?: string;
}

/** A circle that stretches to a pill while its page shows. */
export function PageDot({
  isActive,
  size = 6,
  fillSize = 20,
  color = '#fff',
  ...look
}: DotLook & { isActive: boolean }) {
  // By default the old dot shrinks from 20 to 6 while the new one grows from 6 to 20. The colour
  // isn't animated and changes at once.
  const stretch = useAnimatedStyle(() => ({
    width: withTiming(isActive ? fillSize : size, { duration: 100 }),
  }));
  const accent = useAccent();
  const backgroundColor = isActive ? (look.fillColor ?? accent) : color;
  return (
    <Animated.View style={[{ height: size, borderRadius: size / 2, backgroundColor }, stretch]} />
  );
}

interface PageDotsProps extends DotLook {
  numItems: number;
  /**
   * Counted from 0, but spoken from 1: index 1 of 5 reads "Page 2 of 5".
   */
  index?: number;
  spacing?: number;
}

/** Says which of a few pages shows. */
export function PageDots({ numItems, index = 0, spacing = 8, ...look }: PageDotsProps) {
  return (
    <View
      accessibilityLabel={`Page ${index + 1} of ${numItems}`}
      accessibilityRole="image"
      accessible
      style={[styles.row, { gap: spacing }]}
    >
      {Array.from({ length: numItems }, (_, page) => (
        <PageDot isActive={page === index} key={page} {...look} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
