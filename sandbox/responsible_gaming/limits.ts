import { type LimitIdentifier, PLAY_LIMITS } from '@/constants/play_limits';
import { dayjs } from '@/utils/dates';
import { sumBy } from '@/utils/numbers';
import { accountOf } from '../accounts/people';
import { SECOND } from '../clock';
import { type Person, Refusal, type World } from '../domain';
import { depositsOf, hasFailed, type LedgerEntry, ledgerOf } from '../wallet/ledger';

/** Times are in seconds. */
export interface PlayLimit {
  amount: number;
  created: number;
  expiration: number | null;
  frequency: string;
}

export const limitOf = (world: World, person: Person, name: string) =>
  accountOf(world, person).metadata[name] as PlayLimit | undefined;

const PERIODS = { monthly: 'month', daily: 'day' } as const;

/** What counts against a limit already: the month's deposits, the day's entries. */
function countSpent(world: World, { user_id }: Person, identifier: LimitIdentifier): number {
  const { frequency } = PLAY_LIMITS[identifier];
  if (frequency === 'single') return 0;
  const start = dayjs(world.now()).startOf(PERIODS[frequency]).valueOf();
  const isCounted = (entry: LedgerEntry) => entry.created >= start && !hasFailed(entry);
  return identifier.startsWith('limit_deposit')
    ? sumBy(depositsOf(world, user_id).filter(isCounted), ({ cents }) => cents / 100)
    : ledgerOf(world, user_id).filter((entry) => entry.action === 'create' && isCounted(entry))
        .length;
}

export function isOverLimit(world: World, person: Person, name: string, amount: number): boolean {
  const limit = limitOf(world, person, name);
  if (!limit || !Object.hasOwn(PLAY_LIMITS, name)) return false;
  return countSpent(world, person, name as LimitIdentifier) + amount > limit.amount;
}

export function hasExcludedHimself(world: World, person: Person): boolean {
  const exclusion = limitOf(world, person, 'self_exclusion');
  return !!exclusion && (exclusion.expiration ?? Infinity) * SECOND > world.now();
}

type Planned = Partial<Record<'deposit' | 'contest_fee' | 'contest_entry', number>>;

/** Whatever a client has or hasn't asked: no road leads around somebody's own blocks. */
export function requireWithinLimits(world: World, person: Person, planned: Planned): void {
  if (hasExcludedHimself(world, person)) {
    throw new Refusal('You have excluded yourself from paid play.', 'self_excluded');
  }
  for (const [kind, amount] of Object.entries(planned)) {
    if (isOverLimit(world, person, `limit_${kind}_block`, amount)) {
      throw new Refusal('This would exceed a limit that you have set.', 'limit_exceeded');
    }
  }
}
