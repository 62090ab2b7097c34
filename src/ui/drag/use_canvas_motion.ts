import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  clamp,
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
  withDecay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type CanvasPlace, type CanvasSize, findOffset, getOffsetBounds } from './canvas_motion';
import { swallowClick } from './swallow_click';

const MOST_SCALE = 2;
const MOVE = { duration: 300 };

export interface CanvasControls {
  moveTo: (place: CanvasPlace, scale?: number) => void;
  moveBy: (x: number, y: number) => void;
  /** Around a point of the window, which stays where it is. */
  zoomBy: (factor: number, focus?: { x: number; y: number }) => void;
  /** Back within the bounds, after one of the sizes has changed. */
  settle: () => void;
}

/** A canvas's offset and scale, and the gestures that change them, all off the script thread. */
export function useCanvasMotion(
  { width, height }: CanvasSize,
  centre?: SharedValue<{ x: number; y: number }>,
) {
  const [x, y, scale] = [useSharedValue(0), useSharedValue(0), useSharedValue(1)];
  const frame = useSharedValue<CanvasSize>({ width: 0, height: 0 });

  useAnimatedReaction(
    () => ({
      x: (frame.get().width / 2 - x.get()) / scale.get(),
      y: (frame.get().height / 2 - y.get()) / scale.get(),
    }),
    (point) => centre?.set(point),
  );

  return useMemo(() => {
    const spansAt = (size: number) => {
      'worklet';
      const window = frame.get();
      return {
        x: { window: window.width, canvas: width * size },
        y: { window: window.height, canvas: height * size },
      };
    };

    const stop = () => {
      'worklet';
      for (const value of [x, y, scale]) cancelAnimation(value);
    };

    const place = (toX: number, toY: number) => {
      'worklet';
      const spans = spansAt(scale.get());
      x.set(clamp(toX, ...getOffsetBounds(spans.x)));
      y.set(clamp(toY, ...getOffsetBounds(spans.y)));
    };

    const moveBy = (byX: number, byY: number) => {
      'worklet';
      stop();
      place(x.get() + byX, y.get() + byY);
    };

    const zoomBy = (factor: number, focus?: { x: number; y: number }) => {
      'worklet';
      stop();
      const window = frame.get();
      // Small enough to see it whole, and never smaller.
      const least = Math.min(1, window.width / width, window.height / height);
      const present = scale.get();
      const next = clamp(present * factor, least, MOST_SCALE);
      const point = focus ?? { x: window.width / 2, y: window.height / 2 };
      scale.set(next);
      const keep = (offset: number, at: number) => at - ((at - offset) * next) / present;
      place(keep(x.get(), point.x), keep(y.get(), point.y));
    };

    const moveTo = (to: CanvasPlace, newScale?: number) => {
      const present = scale.get();
      const toScale = newScale ?? present;
      const spans = spansAt(toScale);
      const ratio = toScale / present;
      const range = (from: number, length = 0) =>
        [from * toScale, (from + length) * toScale] as const;
      x.set(withTiming(findOffset(x.get() * ratio, spans.x, range(to.x, to.width)), MOVE));
      y.set(withTiming(findOffset(y.get() * ratio, spans.y, range(to.y, to.height)), MOVE));
      scale.set(withTiming(toScale, MOVE));
    };

    const settle = () => place(x.get(), y.get());

    const pan = Gesture.Pan()
      .onStart(() => {
        'worklet';
        stop();
        scheduleOnRN(swallowClick);
      })
      .onChange(({ changeX, changeY }) => {
        'worklet';
        place(x.get() + changeX, y.get() + changeY);
      })
      .onEnd(({ velocityX, velocityY }) => {
        'worklet';
        const spans = spansAt(scale.get());
        x.set(withDecay({ velocity: velocityX, clamp: getOffsetBounds(spans.x) }));
        y.set(withDecay({ velocity: velocityY, clamp: getOffsetBounds(spans.y) }));
      });

    const pinch = Gesture.Pinch()
      .onStart(() => {
        'worklet';
        scheduleOnRN(swallowClick);
      })
      .onChange(({ scaleChange, focalX, focalY }) => {
        'worklet';
        zoomBy(scaleChange, { x: focalX, y: focalY });
      });

    const controls: CanvasControls = { moveTo, moveBy, zoomBy, settle };
    return {
      x,
      y,
      scale,
      controls,
      gesture: Gesture.Simultaneous(pan, pinch),
      setFrame: (size: CanvasSize) => {
        frame.set({ width: size.width, height: size.height });
        settle();
      },
    };
  }, [x, y, scale, frame, width, height]);
}
