const SECOND = 1000;

/** Counts up to `end`, a step each second, and gives the timer for whoever wants to stop it early. */
export function animateValue(
  start: number,
  end: number,
  duration: number,
  onStep?: (value: number, secondsLeft: number) => void,
): ReturnType<typeof setInterval> {
  const endTime = Date.now() + duration;
  const timer = setInterval(() => {
    const timeLeft = Math.max(endTime - Date.now(), 0);
    const value = Math.round(end - (timeLeft && timeLeft / duration) * (end - start));
    onStep?.(value, Math.round(timeLeft / SECOND));
    if (value >= end) clearInterval(timer);
  }, SECOND);
  return timer;
}
