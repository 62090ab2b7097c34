import type { ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { BarePressable } from './bare_pressable';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  /** How much of it is seen while it is pressed. */
  activeOpacity?: number;
  /** For a row: it takes this background while it is pressed, and does not dim. */
  underlayColor?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** Anything to press: it dims under the finger, and is a button unless it is given another role. */
export function Touchable({ activeOpacity = 0.8, underlayColor, style, ...props }: TouchableProps) {
  const pressedStyle = underlayColor
    ? { backgroundColor: underlayColor }
    : activeOpacity < 1 && { opacity: activeOpacity };
  return (
    <BarePressable
      accessibilityRole="button"
      {...props}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    />
  );
}
