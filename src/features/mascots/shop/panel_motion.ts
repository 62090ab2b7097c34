import { Platform, StyleSheet } from 'react-native';
import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

/** For what has faded out with the panel: it can't be pressed, heard or, in browsers, reached by keys. */
export const hideIf = (isHidden: boolean) => ({
  'aria-hidden': isHidden,
  style: isHidden && styles.hidden,
});

const styles = StyleSheet.create({
  hidden: {
    pointerEvents: 'none',
    // Phones know no such style, and need none.
    ...(Platform.OS === 'web' && ({ visibility: 'hidden' } as object)),
  },
});

/** The places where the panel's top comes to rest, and the middle between them. */
export interface PanelPlaces {
  /** At rest; drawn up, it is at the window's top. */
  rest: number;
  half: number;
}

export const getPanelPlaces = (height: number): PanelPlaces => ({
  rest: 0.4 * height,
  half: 0.2 * height + 10,
});

/** Opaque with the panel at the first place, gone from the second on. */
export function usePanelFade(panel: SharedValue<number>, shown: number, gone: number) {
  const places = shown < gone ? [shown, gone] : [gone, shown];
  const values = shown < gone ? [1, 0] : [0, 1];
  return useAnimatedStyle(() => ({
    opacity: interpolate(panel.get(), places, values, Extrapolation.CLAMP),
  }));
}

/** Moves something up or down while the panel is drawn up. */
export function usePanelShift(panel: SharedValue<number>, places: number[], shifts: number[]) {
  return useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(panel.get(), places, shifts, Extrapolation.CLAMP) }],
  }));
}
