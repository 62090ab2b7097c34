import { useEffect } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSyncedRef } from '../hooks/use_synced_ref';

const EASING = Easing.out(Easing.cubic);

/** How far something has come in, from 0 to 1. */
export function usePresence(visible: boolean, duration: number, onEnd: (visible: boolean) => void) {
  const presence = useSharedValue(0);
  const latestRef = useSyncedRef({ visible, duration, onEnd });

  useEffect(() => {
    const arrive = () => {
      // The news of an animation's end may cross an order to turn back.
      if (latestRef.current.visible === visible) latestRef.current.onEnd(visible);
    };
    const timing = { duration: latestRef.current.duration, easing: EASING };
    presence.set(
      withTiming(visible ? 1 : 0, timing, (isFinished) => {
        'worklet';
        if (isFinished) scheduleOnRN(arrive);
      }),
    );
  }, [visible, presence, latestRef]);

  return presence;
}
