const inMilliseconds = (unit: number) => (amount: number) => amount * unit;

/** Milliseconds from other units of time. */
export const Duration = {
  milliseconds: inMilliseconds(1),
  seconds: inMilliseconds(1_000),
  minutes: inMilliseconds(60_000),
  hours: inMilliseconds(3_600_000),
  days: inMilliseconds(86_400_000),
};

/** "34:05", to the nearest second. */
export function formatMinutesAndSeconds(seconds: number): string {
  const whole = Math.round(seconds);
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}
