/** Resolves as the task does, or to nothing when that takes longer than so many milliseconds. */
export function withinTime<Result>(
  task: Promise<Result>,
  milliseconds: number,
): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  return Promise.race([task, limit]).finally(() => clearTimeout(timer));
}

/** How long what is seen first waits for what is sure to come and would push it aside, in milliseconds. */
export const PATIENCE = 3000;
/** The same for what may not be there at all. */
const MOMENT = 1000;

/** For a card above a page's content: later it comes with the next visit. */
export const withinMoment = <Result>(task: Promise<Result>) => withinTime(task, MOMENT);
