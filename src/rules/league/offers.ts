import { TRANSACTION_STATUS } from '@/constants/league';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';

interface Offer {
  status: string;
  /** `expires_at` is in seconds. */
  settings?: Readonly<Partial<Record<string, number>>> | null;
}

/** An offer lapses when its time comes and nobody has answered it. */
export function isOfferExpired({ status, settings }: Offer, now = getServerTime()): boolean {
  const expiresAt = settings?.expires_at;
  return status === TRANSACTION_STATUS.PROPOSED && !!expiresAt && expiresAt * 1000 <= now;
}

/** Somebody has still to decide on these. */
export const OPEN_STATUSES: readonly string[] = [
  TRANSACTION_STATUS.PENDING,
  TRANSACTION_STATUS.PROPOSED,
];

/** Offers for commissioners leave people alone in their first week. */
export const getIsShowLeagueCommishPromo = (userCreated?: number | null): boolean =>
  !!userCreated && getServerTime() - userCreated >= Duration.days(7);
