/** Whether the first half is over, and nothing of the second has happened yet. */
export const isHalftime = (elapsed: number, latest: number, gameSeconds: number) =>
  elapsed >= gameSeconds / 2 && latest < gameSeconds / 2;

/** What the clock of a game shows after so many of its seconds; usually it has quarters. */
export function readGameClock(elapsed: number, gameSeconds: number, periods = 4) {
  const length = gameSeconds / periods;
  const period = Math.min(periods, Math.floor(elapsed / length) + 1);
  const left = Math.max(0, Math.round(period * length - elapsed));
  const [minutes, seconds] = [Math.floor(left / 60), left % 60];
  return {
    period,
    text: `${minutes}:${String(seconds).padStart(2, '0')}`,
    /** As every sport's plays carry it. */
    fields: {
      quarter_name: String(period),
      time_remaining_minutes: minutes,
      time_remaining_seconds: seconds,
    },
  };
}
