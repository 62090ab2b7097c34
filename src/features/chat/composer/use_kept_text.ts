import { useEffect, useRef, useState } from 'react';
import { messageStream } from '@/core/message_bus';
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
    let kept = firstText;
    function keep() {
      // A sign-out closes the chat, too.
      const isSignedIn = getState().auth.user?.user_id === author;
      // The chat may be open twice, and more have been written in the other one.
      const isChanged = latestRef.current !== kept;
      if (!isSignedIn || !isChanged || isDropped.current) return;
      kept = latestRef.current;
      dispatch(keepTypedText(key, kept));
    }
    // From there the app may come back by a new start.
    const subscription = messageStream
      .filter(({ type, value }) => type === 'app_event' && value === 'background')
      .subscribe(keep);
    return () => {
      subscription.dispose();
      keep();
    };
  }, [dispatch, getState, key, firstText, latestRef]);

  function drop() {
    isDropped.current = true;
    dispatch(keepTypedText(key, ''));
  }
  return [text, setText, drop] as const;
}
