import { createContext, type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useAppState } from '../hooks/use_app_state';

/** The side of the square that every clip is laid out in, whatever size it is shown at. */
const STAGE = 360;

/** The moment at which a clip has shown everything: its picture while it rests. */
const STILL = 0.9;

/** How far the clip has played, from 0 to 1. */
export const ClipProgress = createContext<SharedValue<number> | undefined>(undefined);

interface DrawnClipProps {
  /** The side of the square that it is shown in. */
  size: number;
  /** Of one run, in milliseconds. */
  duration?: number;
  paused?: boolean;
  /** After each run. Whoever has asked the device for less motion sees a still, which never ends. */
  onEnd?: () => void;
  /** Views on a stage of 360 by 360; those inside a `Cue` come and go. */
  children: ReactNode;
}

/** A short loop that is drawn rather than filmed: sharp at every size, and a few lines to ship. */
export function DrawnClip({ size, duration = 5000, paused, onEnd, children }: DrawnClipProps) {
  const isCalm = useReducedMotion();
  const isInBackground = useAppState() === 'background';
  const isPlaying = !paused && !isCalm && !isInBackground;
  const progress = useSharedValue(isCalm ? STILL : 0);
  const reportEnd = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (!isPlaying) return;
    progress.set(0);
    progress.set(withRepeat(withTiming(1, { duration, easing: Easing.linear }), -1));
    const timer = setInterval(() => reportEnd(), duration);
    return () => {
      clearInterval(timer);
      cancelAnimation(progress);
    };
  }, [isPlaying, duration, progress]);

  return (
    <View aria-hidden style={[styles.frame, { width: size, height: size }]} inert>
      <View style={[styles.stage, { transform: [{ scale: size / STAGE }] }]}>
        <ClipProgress value={progress}>{children}</ClipProgress>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  stage: { position: 'absolute', width: STAGE, height: STAGE, justifyContent: 'center' },
});
