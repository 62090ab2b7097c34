import { dayjs } from '@/utils/dates';
import { getServerTime } from '@/utils/server_time';

type Moment = ReturnType<typeof dayjs>;

export interface ExpiryChoice {
  value: string;
  label: string;
  unit?: string;
  reckon?: (now: Moment) => Moment;
}

/** How long an offer can stay open; the first holds unless another is chosen. */
export const EXPIRY_CHOICES: readonly ExpiryChoice[] = [
  { value: '', label: 'NEVER' },
  { value: '1hour', label: '1', unit: 'HOUR', reckon: (now) => now.add(1, 'hour') },
  { value: 'today', label: 'END', unit: 'OF TODAY', reckon: (now) => now.endOf('day') },
  { value: '24hours', label: '24', unit: 'HOURS', reckon: (now) => now.add(24, 'hour') },
  { value: '2days', label: '2', unit: 'DAYS', reckon: (now) => now.add(2, 'day') },
  { value: '1week', label: '1', unit: 'WEEK', reckon: (now) => now.add(1, 'week') },
  { value: '2weeks', label: '2', unit: 'WEEKS', reckon: (now) => now.add(2, 'week') },
];

/** In seconds, as the server takes it. */
export const getExpiresAt = ({ reckon }: ExpiryChoice, now = getServerTime()) =>
  reckon?.(dayjs(now)).unix();
