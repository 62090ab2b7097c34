import { useEffect, useRef, useState } from 'react';
import { useAppStore } from '@/core/store';
import { keepTypedText } from '@/state/ui';
import { useSyncedRef } from '@/ui/hooks';

/** What was typed is there again when the user comes back to it, unless it has been dropped. */
export function useKeptText(key: string, initial = '') {
  const { dispatch, getState } = useAppStore();
  const [text, setText] = useState(() => getState().ui.typedTexts[key] || initial);
  const [firstText] = useState(text);
  const latestRef = useSyncedRef(text);
  const isDropped = useRef(false);
  useEffect(() => {
    const author = getState().auth.user?.user_id;
    return () => {
      // A sign-out closes the chat, too.
      const isSignedIn = getState().auth.user?.user_id === author;
      // The chat may be open twice, and more have been written in the other one.
      const isChanged = latestRef.current !== firstText;
      if (isSignedIn && isChanged && !isDropped.current)
        dispatch(keepTypedText(key, latestRef.current));
    };
  }, [dispatch, getState, key, firstText, latestRef]);

  function drop() {
    isDropped.current = true;
    dispatch(keepTypedText(key, ''));
  }
  return [text, setText, drop] as const;
}
