import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { Pulse } from '../motion';
import { useTabViewContext } from '../tabs/tab_context';
import { useGetTheme } from '../theme';

interface ShimmerPlaceholderProps {
  width?: DimensionValue;
  height: number;
  borderRadius?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const BREATH = { from: 1, to: 0.5, duration: 700 };

/**
 * A bar that stands where content will be, and breathes until it has come. In a tab that isn't
 * selected it stands still: a few pages of them would slow down the one in sight.
 */
export function ShimmerPlaceholder({ color, style, ...shape }: ShimmerPlaceholderProps) {
  const theme = useGetTheme();
  const look = [shape, { backgroundColor: color ?? theme.placeholderColor }, style];
  const isInSight = useTabViewContext()?.isFocused ?? true;
  return isInSight ? <Pulse {...BREATH} style={look} /> : <View style={look} />;
}
