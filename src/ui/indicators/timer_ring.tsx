import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { type Timeline, timeline } from '@/utils/timeline';
import { AppStateHandler } from '../conditions';
import { useSyncedRef } from '../hooks/use_synced_ref';
import { HAS_NATIVE_DRIVER } from '../native_driver';
import { ProgressRing, type RingLook } from './progress_ring';

export interface TimerRingControls {
  /** Replaces a countdown that is still running. */
  startTimer: (milliseconds?: number) => void;
  stopTimer: () => void;
}

interface TimerRingProps extends RingLook {
  onTimerComplete?: () => void;
  ref?: Ref<TimerRingControls>;
}

/** A ring that fills up as a time runs out. At rest it is full; the background stops it. */
export function TimerRing({ onTimerComplete, ref, ...look }: TimerRingProps) {
  const [progress] = useState(() => new Animated.Value(1));
  const countdown = useRef<Timeline>(undefined);
  const latest = useSyncedRef(onTimerComplete);

  const stopTimer = () => void countdown.current?.cancel();
  const startTimer = (duration?: number) => {
    if (!duration) return;
    stopTimer();
    progress.setValue(0);
    Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: HAS_NATIVE_DRIVER,
      isInteraction: false,
    }).start();
    countdown.current = timeline(() => latest.current?.(), duration).onCancel(() =>
      progress.setValue(1),
    );
  };
  useImperativeHandle(ref, () => ({ startTimer, stopTimer }));
  useEffect(() => () => void countdown.current?.cancel(), []);

  return (
    <>
      <ProgressRing {...look} progress={progress} />
      <AppStateHandler onGoingIntoBackground={stopTimer} />
    </>
  );
}
