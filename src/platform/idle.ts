/** Not every browser says when it is idle; by then a screen has been drawn. */
const USUAL_DRAWING_TIME = 300;
const LONGEST_WAIT = 2000;

/** Runs the task once what the user waits for has been drawn. Gives a way to call it off. */
export function whenIdle(task: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task, USUAL_DRAWING_TIME);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(task, { timeout: LONGEST_WAIT });
  return () => cancelIdleCallback(request);
}

/** Hidden pages get no frames. */
const LONGEST_FRAME = 100;

/** Runs the task once what was just drawn is on the screen. Gives a way to call it off. */
export function afterFrame(task: () => void): () => void {
  let timer = setTimeout(task, LONGEST_FRAME);
  const frame = requestAnimationFrame(() => {
    clearTimeout(timer);
    timer = setTimeout(task);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
