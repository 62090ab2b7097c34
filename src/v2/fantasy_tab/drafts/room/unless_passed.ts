import type { AppStore } from '@/core/store';

/**
 * Gives the answer, or nothing as soon as the draft has gone on without it: one that hangs must not
 * keep the user from his next move while the clock runs.
 */
export function unlessPassed<Answer>(
  store: AppStore,
  answer: Promise<Answer>,
  isPassed: () => boolean,
): Promise<Answer | undefined> {
  let unfollow = () => {};
  const passed = new Promise<undefined>((resolve) => {
    unfollow = store.subscribe(() => isPassed() && resolve(undefined));
  });
  return Promise.race([answer, passed]).finally(() => unfollow());
}
