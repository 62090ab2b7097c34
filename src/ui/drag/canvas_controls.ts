import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { CanvasControls } from './use_canvas_motion';

/** Phones have neither a wheel nor a focus that the canvas would have to follow. */
export function useCanvasControls(
  _frame: RefObject<View | null>,
  _controls: CanvasControls,
  _place: Record<'x' | 'y' | 'scale', SharedValue<number>>,
): void {}
