const QUARTERS = 4;

/** What the clock of a game in four quarters shows after so many of its seconds. */
export function readGameClock(elapsed: number, gameSeconds: number) {
  const length = gameSeconds / QUARTERS;
  const quarter = Math.min(QUARTERS, Math.floor(elapsed / length) + 1);
  const left = Math.max(0, Math.round(quarter * length - elapsed));
  const [minutes, seconds] = [Math.floor(left / 60), left % 60];
  return {
    quarter,
    text: `${minutes}:${String(seconds).padStart(2, '0')}`,
    /** As every sport's plays carry it. */
    fields: {
      quarter_name: String(quarter),
      time_remaining_minutes: minutes,
      time_remaining_seconds: seconds,
    },
  };
}
