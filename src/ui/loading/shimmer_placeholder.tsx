import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { Pulse } from '../motion';
import { useGetTheme } from '../theme';

interface ShimmerPlaceholderProps {
  width?: DimensionValue;
  height: number;
  borderRadius?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const BREATH = { from: 1, to: 0.5, duration: 700 };

/** A bar that stands where content will be, and breathes until it has come. */
export function ShimmerPlaceholder({ color, style, ...shape }: ShimmerPlaceholderProps) {
  const theme = useGetTheme();
  return (
    <Pulse
      {...BREATH}
      style={[shape, { backgroundColor: color ?? theme.placeholderColor }, style]}
    />
  );
}
