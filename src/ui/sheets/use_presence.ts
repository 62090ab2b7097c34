import { useEffect, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSyncedRef } from '../hooks/use_synced_ref';

const EASING = Easing.out(Easing.cubic);

/** How far something has come in, from 0 to 1, and whether it is all there. */
export function usePresence(visible: boolean, duration: number, onEnd: (visible: boolean) => void) {
  const presence = useSharedValue(0);
  const [hasArrived, setHasArrived] = useState(false);
  const latestRef = useSyncedRef({ visible, duration, onEnd });

  useEffect(() => {
    const arrive = () => {
      // The news of an animation's end may cross an order to turn back.
      if (latestRef.current.visible !== visible) return;
      setHasArrived(visible);
      latestRef.current.onEnd(visible);
    };
    const timing = { duration: latestRef.current.duration, easing: EASING };
    presence.set(
      withTiming(visible ? 1 : 0, timing, (isFinished) => {
        'worklet';
        if (isFinished) scheduleOnRN(arrive);
      }),
    );
    return () => setHasArrived(false);
  }, [visible, presence, latestRef]);

  return { presence, hasArrived };
}
