import { startTransition, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { debounce } from '@/utils/time_windows';

/** About two rows between one frame and the next: faster than anybody reads, or than is drawn. */
const LONG_STEP = 200;
const REST = 120;

/** Whether a list flies past. One long step alone is a jump, as to its top, and doesn't count. */
export function useIsRushing() {
  const [isRushing, setIsRushing] = useState(false);
  const last = useRef({ offset: 0, wasLong: false });
  const [rest] = useState(() => debounce(REST, () => startTransition(() => setIsRushing(false))));
  useEffect(() => rest.cancel, [rest]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.y;
    const isLong = Math.abs(offset - last.current.offset) > LONG_STEP;
    if (isLong && last.current.wasLong) {
      setIsRushing(true);
      rest();
    }
    last.current = { offset, wasLong: isLong };
  };
  return { isRushing, onScroll };
}
