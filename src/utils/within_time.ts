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
