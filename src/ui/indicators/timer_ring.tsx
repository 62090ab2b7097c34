import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type Timeline, timeline } from '@/utils/timeline';
import { AppStateHandler } from '../conditions';
import { useSyncedRef } from '../hooks/use_synced_ref';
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
  /** The countdown that is shown; each is a ring of its own. */
  const [run, setRun] = useState<{ count: number; duration?: number }>({ count: 0 });
  const countdown = useRef<Timeline>(undefined);
  const latestRef = useSyncedRef(onTimerComplete);

  const stopTimer = () => void countdown.current?.cancel();
  const startTimer = (duration?: number) => {
    if (!duration) return;
    stopTimer();
    setRun(({ count }) => ({ count: count + 1, duration }));
    countdown.current = timeline(() => latestRef.current?.(), duration).onCancel(() =>
      setRun(({ count }) => ({ count })),
    );
  };
  useImperativeHandle(ref, () => ({ startTimer, stopTimer }));
  useEffect(() => () => void countdown.current?.cancel(), []);

  return (
    <>
      <ProgressRing {...look} duration={run.duration} key={run.count} />
      <AppStateHandler onGoingIntoBackground={stopTimer} />
    </>
  );
}
