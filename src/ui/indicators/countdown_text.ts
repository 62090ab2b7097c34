import { counted } from '@/utils/text';
export interface CountdownFormat {
  hideHours?: boolean;
  /** From one day on, only the days. */
  hideHoursIfHasDays?: boolean;
  /** "2 days and …" in place of "02:…". */
  useDaysText?: boolean;
}

const twoDigits = (part: number) => (Number.isNaN(part) ? '-' : String(part).padStart(2, '0'));

/** The parts of a count as they are written; no days while there are none. */
export function countdownParts(count: number, { useDaysText: daysInWords }: CountdownFormat) {
  const whole = Math.max(0, Math.floor(count));
  const days = Math.floor(whole / 86400);
  return {
    days: days > 0 ? String(days).padStart(daysInWords ? 1 : 2, '0') : '',
    hours: twoDigits(Math.floor(whole / 3600) % 24),
    minutes: twoDigits(Math.floor(whole / 60) % 60),
    seconds: twoDigits(whole % 60),
  };
}

export function countdownText(count: number, format: CountdownFormat): string {
  const { days, hours, minutes, seconds } = countdownParts(count, format);
  const time = format.hideHours ? `${minutes}:${seconds}` : `${hours}:${minutes}:${seconds}`;
  if (!days) return time;
  const daysInWords = counted(days, 'day');
  if (format.hideHoursIfHasDays) return daysInWords;
  return format.useDaysText ? `${daysInWords} and ${time}` : `${days}:${time}`;
}
