import { DAY, HOUR } from '../clock';

/** The platform's days are those of the American east coast, wherever the sandbox runs. */
const EASTERN_HOUR = new Intl.DateTimeFormat('en-US', {
  timeZone: 'America/New_York',
  hour: 'numeric',
  hourCycle: 'h23',
});

function easternOffset(time: number): number {
  const hours = Number(EASTERN_HOUR.format(time)) - new Date(time).getUTCHours();
  return (hours > 0 ? hours - 24 : hours) * HOUR;
}

/** The day on which a moment falls, counted from 1 January 1970. */
export const dayOf = (time: number) => Math.floor((time + easternOffset(time)) / DAY);

/** The moment at which the clocks show that hour on a day. */
export function timeOn(day: number, hours: number): number {
  const shown = day * DAY + hours * HOUR;
  return shown - easternOffset(shown - easternOffset(shown));
}

/** The Monday on or before a day; day 0 was a Thursday. */
export const mondayOf = (day: number) => day - ((day + 3) % 7);

/** As YYYY-MM-DD. */
export const dateOf = (time: number) => new Date(dayOf(time) * DAY).toISOString().slice(0, 10);
