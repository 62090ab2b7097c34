import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { Duration } from '@/utils/duration';
import { debounce } from '@/utils/time_windows';
import type { CanvasControls } from './use_canvas_motion';

const STEP = 120;
const ZOOM = 1.25;

const KEYS: Partial<Record<string, (controls: CanvasControls) => void>> = {
  ArrowLeft: ({ moveBy }) => moveBy(STEP, 0),
  ArrowRight: ({ moveBy }) => moveBy(-STEP, 0),
  ArrowUp: ({ moveBy }) => moveBy(0, STEP),
  ArrowDown: ({ moveBy }) => moveBy(0, -STEP),
  '+': ({ zoomBy }) => zoomBy(ZOOM),
  '=': ({ zoomBy }) => zoomBy(ZOOM),
  '-': ({ zoomBy }) => zoomBy(1 / ZOOM),
};

/** Some wheels tell lines in place of points. */
const LINE = 16;

/** To paint it all takes longer than a frame, so it must not fall between two pinches. */
const REST = Duration.milliseconds(500);

/** The canvas is moved as the picture that was painted of it, also when it has grown. This paints it anew. */
function sharpenPlane(frame: View | null): void {
  const plane = (frame as unknown as HTMLElement | null)?.firstElementChild as HTMLElement | null;
  if (!plane) return;
  plane.style.willChange = 'auto';
  requestAnimationFrame(() =>
    requestAnimationFrame(() => {
      plane.style.willChange = 'transform';
    }),
  );
}

/** The wheel, the keys, and the focus: a canvas isn't scrolled, so browsers can't do it by themselves. */
export function useCanvasControls(
  frameRef: RefObject<View | null>,
  controls: CanvasControls,
  { x, y, scale }: Record<'x' | 'y' | 'scale', SharedValue<number>>,
): void {
  const [onRest] = useState(() => {
    let paintedScale = 1;
    return debounce(REST, (view: View | null) => {
      if (scale.get() !== paintedScale) sharpenPlane(view);
      paintedScale = scale.get();
    });
  });
  useAnimatedReaction(
    () => ({ x: x.get(), y: y.get(), scale: scale.get() }),
    () => onRest(frameRef.current),
  );

  useEffect(() => {
    const element = frameRef.current as unknown as HTMLElement;
    const listening = new AbortController();
    const listen = <Type extends keyof HTMLElementEventMap>(
      type: Type,
      listener: (event: HTMLElementEventMap[Type]) => void,
    ) => element.addEventListener(type, listener, { signal: listening.signal, passive: false });

    listen('wheel', (event) => {
      event.preventDefault();
      const unit = event.deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE : 1;
      const [across, along] = [event.deltaX * unit, event.deltaY * unit];
      // Browsers tell a pinch on a touchpad as the wheel with this key.
      if (event.ctrlKey) {
        const { left, top } = element.getBoundingClientRect();
        const focus = { x: event.clientX - left, y: event.clientY - top };
        return controls.zoomBy(Math.exp(-along / 100), focus);
      }
      if (event.shiftKey && !across) controls.moveBy(-along, 0);
      else controls.moveBy(-across, -along);
    });

    listen('keydown', (event) => {
      if (event.ctrlKey || event.metaKey || event.altKey) return;
      const act = KEYS[event.key];
      if (!act) return;
      event.preventDefault();
      act(controls);
    });

    listen('focusin', ({ target }) => {
      if (!(target instanceof HTMLElement) || !target.matches(':focus-visible')) return;
      const plane = element.firstElementChild as HTMLElement;
      const [from, to] = [plane.getBoundingClientRect(), target.getBoundingClientRect()];
      const scale = from.width / plane.offsetWidth;
      controls.moveTo({
        x: (to.left - from.left) / scale,
        y: (to.top - from.top) / scale,
        width: to.width / scale,
        height: to.height / scale,
      });
    });

    return () => listening.abort();
  }, [frameRef, controls]);
}
