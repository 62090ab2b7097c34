import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** As far down, somebody still counts as being at the top. */
const TOP = 20;

function holdPlace(top: number) {
  // The list reads it whenever it lays out. A new one would draw all rows anew.
  const place = { disabled: true, isAnchored: true };
  return {
    maintainVisibleContentPosition: place,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      place.disabled = nativeEvent.contentOffset.y < top;
    },
  };
}

/**
 * For a `FlashList` whose rows come and change places by themselves: whoever is at its top sees what
 * comes in there, and further down the rows in sight stay where they are.
 */
export const useHeldPlace = (top = TOP) => useState(() => holdPlace(top))[0];
