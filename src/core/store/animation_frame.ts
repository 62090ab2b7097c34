/** Browsers give hidden pages no frames: after so many milliseconds the app goes on without one. */
const LONGEST_FRAME = 100;

interface Call<Args, Result> {
  args: Args;
  resolve: (result: Result) => void;
  reject: (error: unknown) => void;
}

/**
 * Runs the function once in the next frame however often it is called before, with the latest
 * arguments. Only the promise of the latest call is resolved.
 */
export function debounceAnimationFrame<Args extends unknown[], Result>(
  run: (...args: Args) => Result,
): (...args: Args) => Promise<Result> {
  let latest: Call<Args, Result> | undefined;
  let frame = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function runLatest(): void {
    const call = latest;
    latest = undefined;
    cancelAnimationFrame(frame);
    clearTimeout(timer);
    timer = undefined;
    try {
      call?.resolve(run(...call.args));
    } catch (error) {
      call?.reject(error);
    }
  }

  return (...args) =>
    new Promise((resolve, reject) => {
      latest = { args, resolve, reject };
      cancelAnimationFrame(frame);
      frame = requestAnimationFrame(runLatest);
      timer ??= setTimeout(runLatest, LONGEST_FRAME);
    });
}
