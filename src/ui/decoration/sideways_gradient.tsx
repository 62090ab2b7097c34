import { LinearGradient } from 'expo-linear-gradient';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SidewaysGradientProps {
  /** The colours at the left and at the right. */
  colors: readonly [string, string];
  /** Where they are reached, from 0 to 1. */
  stops?: readonly [number, number];
  style?: StyleProp<ViewStyle>;
}

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };
const WHOLE = [0, 1] as const;

/** A fill that runs from one colour to another, light enough for the rows of a list. */
export const SidewaysGradient = ({ colors, stops = WHOLE, style }: SidewaysGradientProps) => (
  <LinearGradient colors={colors} end={RIGHT} locations={stops} start={LEFT} style={style} />
);
