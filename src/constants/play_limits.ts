import { Duration } from '@/utils/duration';

const DEPOSITS = { frequency: 'monthly', least: 5, most: 60_000 } as const;
const ENTRIES = { frequency: 'daily', least: 1, most: 100 } as const;
const FEE = { frequency: 'single', least: 5, most: 100 } as const;

/** The limits that a user may set on paid play. An alert only warns; a block stops the action. */
export const PLAY_LIMITS = {
  limit_deposit_alert: { kind: 'alert', ...DEPOSITS },
  limit_deposit_block: { kind: 'block', ...DEPOSITS },
  limit_contest_entry_alert: { kind: 'alert', ...ENTRIES },
  limit_contest_entry_block: { kind: 'block', ...ENTRIES },
  limit_contest_fee_alert: { kind: 'alert', ...FEE },
  limit_contest_fee_block: { kind: 'block', ...FEE },
} as const;

export type LimitIdentifier = keyof typeof PLAY_LIMITS;

export const LIMIT_IDENTIFIERS = Object.keys(PLAY_LIMITS) as LimitIdentifier[];

/** For so long after it was set, a block can be lowered, but neither raised nor removed. */
export const BLOCK_LOCK_PERIOD = Duration.days(90);
