import { useEffect, useState } from 'react';
import { useSyncedRef } from './use_synced_ref';

/**
 * Searches once the typing has paused. Only the answer to the latest text counts; the one before
 * stays until it comes. Without a text there is no search and no answer.
 */
export function useDelayedSearch<Answer>(
  text: string | undefined,
  delay: number,
  search: (text: string) => Promise<Answer>,
) {
  const latestSearchRef = useSyncedRef(search);
  const [found, setFound] = useState<{ text: string; answer: Answer }>();
  const [attempt, setAttempt] = useState(0);
  if (text === undefined && found) setFound(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt searches anew
  useEffect(() => {
    if (text === undefined) return;
    let isLatest = true;
    const timer = setTimeout(async () => {
      const answer = await latestSearchRef.current(text);
      if (isLatest) setFound({ text, answer });
    }, delay);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [attempt, text, delay, latestSearchRef]);

  const retry = () => {
    setFound(undefined);
    setAttempt(attempt + 1);
  };
  return { answer: found?.answer, loading: found?.text !== text, retry };
}
