/*
 * Wraps expo's LinearGradient with default colours, direction and corners, which the pill buttons
 * use as their fill.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { ColorsV2 } from '../theme';

interface GradientBoxProps extends Omit<LinearGradientProps, 'colors'> {
  gradient?: LinearGradientProps['colors'];
}

const GREEN = [ColorsV2.APP_AQUAMARINE, ColorsV2.APP_GREEN] as const;
/**
 * Points are fractions of the box, so the same y at both ends keeps the run level whatever the
 * height.
 */
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

/** A container whose colour runs from left to right. */
export function GradientBox({
  gradient = GREEN,
  start = LEFT,
  end = RIGHT,
  style,
  ...props
}: GradientBoxProps) {
  return (
    <LinearGradient
      colors={gradient}
      start={start}
      end={end}
      style={[styles.box, style]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ box: { borderRadius: 8 } });
