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
  const [isSplitNow] = useState(() => () => store.getState().device.isSplit);
  const [wasSplit] = useState(isSplitNow);
  const [found] = useState(() => {
    const note = notes?.get(key);
    return note?.isSplit === wasSplit ? undefined : note?.text;
  });

  useEffect(() => {
    if (found !== undefined) notes?.set(key, { isSplit: wasSplit, text: found });
    return () => {
      if (isSplitNow() === wasSplit) notes?.delete(key);
    };
  }, [notes, key, found, wasSplit, isSplitNow]);

  return { found, note: (text: string) => notes?.set(key, { isSplit: isSplitNow(), text }) };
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
