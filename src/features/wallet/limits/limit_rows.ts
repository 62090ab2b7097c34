/*
 * Holds the wording of the limits on play and the rules for changing them, which the row, the
 * settings screen and its sheet share. Whether a limit counts contests or money is decided in
 * countsContests, and the functions that write amounts follow it. The lock of a block is worked
 * out in findLockEnd, which the row uses for its mark and findLimitFault for refusing a raise.
 */
import type { IconName } from '@/assets';
import { BLOCK_LOCK_PERIOD, type LimitIdentifier, PLAY_LIMITS } from '@/constants/play_limits';
import { formatMoney } from '@/rules/wallet';
import type { PlayLimit } from '@/state/auth';
import { dayjs } from '@/utils/dates';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { counted } from '@/utils/text';

interface Section {
  title: string;
  period: string;
  /** What the sheet says about the number that is typed. */
  unit: string;
  /**
   * The settings screen takes the pair apart by position, so the alert has to stay first.
   */
  limits: readonly [alert: LimitIdentifier, block: LimitIdentifier];
}

export const SECTIONS: readonly Section[] = [
  {
    title: 'Deposits',
    period: 'each month',
    unit: 'Each month',
    limits: ['limit_deposit_alert', 'limit_deposit_block'],
  },
  {
    title: 'Contest entries',
    period: 'each day',
    unit: 'Contests each day',
    limits: ['limit_contest_entry_alert', 'limit_contest_entry_block'],
  },
  {
    title: 'Entry fee',
    period: 'each contest',
    unit: 'Each contest',
    limits: ['limit_contest_fee_alert', 'limit_contest_fee_block'],
  },
];

export const LABELS: Record<LimitIdentifier, string> = {
  limit_deposit_alert: 'Deposit alert',
  limit_deposit_block: 'Deposit block',
  limit_contest_entry_alert: 'Entry alert',
  limit_contest_entry_block: 'Entry block',
  limit_contest_fee_alert: 'Fee alert',
  limit_contest_fee_block: 'Fee block',
};

export const KINDS: Record<'alert' | 'block', { icon: IconName; verb: string }> = {
  alert: { icon: 'notifications-outline', verb: 'Alerted' },
  block: { icon: 'hand-left-outline', verb: 'Blocked' },
};

/** Contests are counted, everything else is paid. */
export const countsContests = (identifier: LimitIdentifier) =>
  PLAY_LIMITS[identifier].frequency === 'daily';

/**
 * For sentences, so a count gets its noun: 1 becomes "1 contest" here, but a bare "1" in
 * writeLimit.
 */
const write = (identifier: LimitIdentifier, amount: number) =>
  countsContests(identifier) ? counted(amount, 'contest') : formatMoney(amount);

export const writeLimit = (identifier: LimitIdentifier, { amount }: PlayLimit) =>
  countsContests(identifier) ? `${amount}` : formatMoney(amount);

/**
 * For a deposit block this gives "$5 - $60,000".
 */
export const writeBounds = (identifier: LimitIdentifier) => {
  const { least, most } = PLAY_LIMITS[identifier];
  return countsContests(identifier)
    ? `${least} - ${most}`
    : `${formatMoney(least)} - ${formatMoney(most)}`;
};

/** Until when a block can only be lowered, as "03/02/27"; nothing once it is free again. */
export function findLockEnd(identifier: LimitIdentifier, held?: PlayLimit): string | undefined {
  // Alerts never lock, and without a creation time there is nothing to count from.
  if (PLAY_LIMITS[identifier].kind !== 'block' || !held?.created) return undefined;
  // The creation time is in seconds, while dayjs reads a number as milliseconds, hence the
  // conversion. The comparison uses the server's time, so the device's clock doesn't decide when a
  // block opens.
  const end = Duration.seconds(held.created) + BLOCK_LOCK_PERIOD;
  return getServerTime() < end ? dayjs(end).format('MM/DD/YY') : undefined;
}

/** Why this amount can't be saved. */
export function findLimitFault(
  identifier: LimitIdentifier,
  amount: number,
  held?: PlayLimit,
): string | undefined {
  const { least, most } = PLAY_LIMITS[identifier];
  // Comes first because it also catches NaN, which would pass both range checks below: every
  // comparison with NaN is false.
  if (!Number.isInteger(amount))
    return `Whole ${countsContests(identifier) ? 'numbers' : 'dollars'} only`;
  if (amount > most) return `The maximum amount is ${write(identifier, most)}`;
  if (amount < least) return `The minimum amount is ${write(identifier, least)}`;
  const lockEnd = findLockEnd(identifier, held);
  // Only a raise is refused. With 200 held for 89 days, 201 fails while 200 and 199 pass; after 91
  // days 201 passes too. An amount outside the range has already been answered above, locked or
  // not.
  const isRaised = !!held?.amount && amount > held.amount;
  return lockEnd && isRaised ? `Limit can't be increased until ${lockEnd}` : undefined;
}
