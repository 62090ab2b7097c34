import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** As far down, somebody still counts as being at the top. */
const TOP = 20;

/**
 * For a `FlashList` whose rows come and change places by themselves: whoever is at its top sees what
 * comes in there, and further down the rows in sight stay where they are.
 */
export function useHeldPlace() {
  // The list reads it whenever it lays out. As a state it would draw all rows anew.
  const place = useRef({ disabled: true });
  return {
    maintainVisibleContentPosition: place.current,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      place.current.disabled = nativeEvent.contentOffset.y < TOP;
    },
  };
}
