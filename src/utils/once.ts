/** Runs the task at its first call only and shares the answer; a failed task may be tried again. */
export function once<Result>(task: () => Promise<Result>): () => Promise<Result> {
  let answer: Promise<Result> | undefined;
  return () => {
    answer ??= task().catch((error) => {
      answer = undefined;
      throw error;
    });
    return answer;
  };
}
