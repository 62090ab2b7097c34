import { useEffect, useEffectEvent } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  clamp,
  type SharedValue,
  useSharedValue,
  type WithSpringConfig,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSyncedRef } from '../hooks/use_synced_ref';
import { type Bounds, chooseSnapPoint, DRAG_START, isDrag, type SnapPoint } from './snap_points';
import { swallowClick } from './swallow_click';

type PointListener = (point: SnapPoint, index: number) => void;

export interface SnapMotion {
  /** When they move, the view stays with the one that it is at. */
  points: readonly SnapPoint[];
  axis?: 'x' | 'y';
  initialIndex?: number;
  /** The outermost points, unless given. */
  bounds?: Partial<Bounds>;
  spring?: WithSpringConfig;
  /** A view that is let go flies on for so many seconds at its speed: a flick carries it far. */
  toss?: number;
  dragEnabled?: boolean;
  /** Is kept at the view's offset, for whatever moves or fades along with it. */
  offset?: SharedValue<number>;
  onDragStart?: () => void;
  /** The user has let go, and the view is on its way to this point. */
  onDragEnd?: PointListener;
  /** It has arrived, after a drag or `snapTo`. */
  onRest?: PointListener;
  /** Tests drag by this name. */
  testID?: string;
}

/** Quick, and without a bounce that would open a gap behind a sheet. */
const SPRING: WithSpringConfig = { stiffness: 500, damping: 45, mass: 1, overshootClamping: true };

/** To the listeners of the latest render, without new gestures for new listeners. */
function useReports(motion: SnapMotion) {
  const latestRef = useSyncedRef(motion);
  return {
    report: (event: 'onDragEnd' | 'onRest', index: number) => {
      const point = latestRef.current.points[index];
      if (point) latestRef.current[event]?.(point, index);
    },
    reportStart: () => {
      swallowClick();
      latestRef.current.onDragStart?.();
    },
  };
}

/** The offset of a draggable view and the gesture that moves it, both off the script thread. */
export function useSnapMotion(motion: SnapMotion) {
  const { points, axis = 'y', initialIndex = 0, spring = SPRING, dragEnabled = true } = motion;
  const { toss = 0.2 } = motion;
  const offsets = points.map((point) => point.offset);
  const bounds = { min: Math.min(...offsets), max: Math.max(...offsets), ...motion.bounds };

  const ownOffset = useSharedValue(offsets[initialIndex]);
  const offset = motion.offset ?? ownOffset;
  const target = useSharedValue(initialIndex);
  const phase = useSharedValue<'resting' | 'dragged' | 'settling'>('resting');
  const touchStart = useSharedValue({ x: 0, y: 0 });
  const isOnScrolledList = useSharedValue(false);

  const { report, reportStart } = useReports(motion);

  const settle = (index: number, velocity: number) => {
    'worklet';
    target.set(index);
    phase.set('settling');
    offset.set(
      withSpring(offsets[index], { ...spring, velocity }, (isFinished) => {
        'worklet';
        if (!isFinished) return;
        phase.set('resting');
        scheduleOnRN(report, 'onRest', index);
      }),
    );
  };

  const followPoints = useEffectEvent(() => {
    const index = Math.min(target.get(), offsets.length - 1);
    if (phase.get() === 'settling') settle(index, 0);
    else if (phase.get() === 'resting') offset.set(offsets[index]);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the places count, not the list
  useEffect(() => followPoints(), [offsets.join()]);

  const move = (change: number) => {
    'worklet';
    offset.set(clamp(offset.get() + change, bounds.min, bounds.max));
  };

  const gesture = Gesture.Pan()
    .withTestId(motion.testID ?? '')
    .enabled(dragEnabled)
    .manualActivation(true)
    .onTouchesDown(({ allTouches: [touch] }) => {
      'worklet';
      if (touch) touchStart.set({ x: touch.absoluteX, y: touch.absoluteY });
    })
    .onTouchesMove(({ allTouches: [touch] }, manager) => {
      'worklet';
      if (!touch || phase.get() === 'dragged') return;
      const x = touch.absoluteX - touchStart.get().x;
      const y = touch.absoluteY - touchStart.get().y;
      const verdict = isDrag({
        along: axis === 'x' ? x : y,
        across: axis === 'x' ? y : x,
        offset: offset.get(),
        bounds,
        isOnScrolledList: isOnScrolledList.get(),
      });
      if (verdict === true) manager.activate();
      if (verdict === false) manager.fail();
    })
    .onStart(({ absoluteX, absoluteY, translationX, translationY }) => {
      'worklet';
      cancelAnimation(offset);
      phase.set('dragged');
      // A quick flick has few events, so the way up to this one counts. The first change brings the
      // translation, if there is one.
      const { x, y } = touchStart.get();
      const moved = axis === 'x' ? absoluteX - x : absoluteY - y;
      const translation = axis === 'x' ? translationX : translationY;
      move(moved - clamp(moved, -DRAG_START, DRAG_START) - translation);
      scheduleOnRN(reportStart);
    })
    .onChange(({ changeX, changeY }) => {
      'worklet';
      move(axis === 'x' ? changeX : changeY);
    })
    .onEnd(({ velocityX, velocityY }, isLetGo) => {
      'worklet';
      // A drag that the system took away, such as for a call, decides nothing.
      if (!isLetGo) return settle(target.get(), 0);
      const velocity = axis === 'x' ? velocityX : velocityY;
      const index = chooseSnapPoint(offsets, offset.get() + velocity * toss);
      const isTowardsIt = (offsets[index] - offset.get()) * velocity > 0;
      settle(index, isTowardsIt ? velocity : 0);
      scheduleOnRN(report, 'onDragEnd', index);
    })
    .onFinalize(() => {
      'worklet';
      isOnScrolledList.set(false);
    });

  return { offset, gesture, isOnScrolledList, snapTo: (index: number) => settle(index, 0) };
}
