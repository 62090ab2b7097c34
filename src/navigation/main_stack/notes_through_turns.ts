import { useEffect, useRef, useState } from 'react';
import { useAppSelector, useAppStore } from '@/core/store';
import { usePlaceKeeper } from './remembered_place';

/**
 * A turn of a tablet moves some tabs to another bar, and so builds them anew. Hands a view there what
 * its predecessor has noted under the same key, but not to whoever comes back later. What is `wanted`
 * counts more, and is noted too.
 */
export function useNoteThroughTurns(key: string, wanted?: string) {
  const notes = usePlaceKeeper()?.notes;
  const store = useAppStore();
  const isSplit = useAppSelector((state) => state.device.isSplit);
  const [found] = useState(() => {
    const note = notes?.get(key);
    return wanted ?? (note?.isSplit === isSplit ? undefined : note?.text);
  });
  const latest = useRef(found);

  // A view that no turn moves, as on a page above the tabs, goes on with its own note.
  useEffect(() => {
    if (latest.current !== undefined) notes?.set(key, { isSplit, text: latest.current });
    return () => {
      if (store.getState().device.isSplit === isSplit) notes?.delete(key);
    };
  }, [notes, key, store, isSplit]);

  const note = (text: string) => {
    latest.current = text;
    notes?.set(key, { isSplit, text });
  };
  return { found, note };
}

/** `useState` for what somebody writes or chooses in a tab. */
export function useTextThroughTurns<Text extends string>(key: string, initial: Text) {
  const { found, note } = useNoteThroughTurns(key);
  const [text, setText] = useState((found as Text | undefined) ?? initial);
  const write = (written: Text) => {
    note(written);
    setText(written);
  };
  return [text, write] as const;
}
