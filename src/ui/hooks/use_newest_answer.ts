import { useEffect, useRef } from 'react';

/** For a view that asks again and again: an answer counts only while no later question is out. */
export function useNewestAnswer() {
  const newest = useRef<Promise<unknown>>(undefined);
  useEffect(
    () => () => {
      newest.current = undefined;
    },
    [],
  );

  return async <Answer>(question: Promise<Answer>, onAnswer: (answer: Answer) => void) => {
    newest.current = question;
    const answer = await question;
    if (newest.current === question) onAnswer(answer);
  };
}
