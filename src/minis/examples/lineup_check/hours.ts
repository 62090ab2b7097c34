/** The next full hours of a day and a night. */
export function listHours(now: number): Date[] {
  const next = new Date(now);
  next.setMinutes(60, 0, 0);
  return Array.from({ length: 24 }, (_, index) => new Date(next.getTime() + index * 3_600_000));
}

/** "7 PM", or "Tomorrow 9 AM". */
export function formatHour(time: Date, now: number): string {
  const hour = time.getHours();
  const text = `${hour % 12 || 12} ${hour < 12 ? 'AM' : 'PM'}`;
  return time.getDate() === new Date(now).getDate() ? text : `Tomorrow ${text}`;
}
