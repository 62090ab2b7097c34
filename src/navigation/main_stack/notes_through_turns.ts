import { useEffect, useState } from 'react';
import { useAppStore } from '@/core/store';
import { usePlaceKeeper } from './remembered_place';

/**
 * A turn of a tablet moves some tabs to another bar, and so builds them anew. Hands a view there what
 * its predecessor has noted under the same key, but not to whoever comes back later.
 */
export function useNoteThroughTurns(key: string) {
  const notes = usePlaceKeeper()?.notes;
  const store = useAppStore();
  const [found] = useState(() => notes?.get(key));
  const [wasSplit] = useState(() => store.getState().device.isSplit);
  useEffect(
    () => () => {
      if (store.getState().device.isSplit === wasSplit) notes?.delete(key);
    },
    [store, notes, key, wasSplit],
  );
  return { found, note: (text: string) => notes?.set(key, text) };
}

/** `useState` for what somebody writes in a tab. */
export function useTextThroughTurns(key: string, initial = '') {
  const { found = initial, note } = useNoteThroughTurns(key);
  const [text, setText] = useState(found);
  const write = (written: string) => {
    note(written);
    setText(written);
  };
  return [text, write] as const;
}
