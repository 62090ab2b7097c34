import { Animated, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { usePulse } from '../motion';
import { useGetTheme } from '../theme';

interface ShimmerPlaceholderProps {
  width?: DimensionValue;
  height: number;
  borderRadius?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A bar that stands where content will be, and breathes until it has come. */
export function ShimmerPlaceholder({ color, style, ...shape }: ShimmerPlaceholderProps) {
  const theme = useGetTheme();
  const opacity = usePulse(700).interpolate({ inputRange: [0, 1], outputRange: [1, 0.5] });
  return (
    <Animated.View
      style={[shape, { backgroundColor: color ?? theme.placeholderColor, opacity }, style]}
    />
  );
}
