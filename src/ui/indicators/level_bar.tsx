import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useAnimatedFromZero } from '../motion';
import { useAppTheme } from '../theme';

interface LevelBarProps {
  /** The share of the height that shows, from 0 to 1. */
  value?: number;
  height?: number;
  width?: number;
  borderRadius?: number;
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** An upright bar that grows about its middle, as for the level of a sound. */
export function LevelBar({ value = 0, height = 100, width = 5, ...props }: LevelBarProps) {
  const { green } = useAppTheme();
  const { borderRadius = 2, color: backgroundColor = green, containerStyle } = props;
  const transform = [{ scaleY: useAnimatedFromZero(value, 30) }];
  return (
    <Animated.View
      style={[{ height, width, borderRadius, backgroundColor, transform }, containerStyle]}
    />
  );
}
