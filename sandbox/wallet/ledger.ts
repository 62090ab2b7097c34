import { isHold, PAYMENT_TRANSACTION_ERROR_STATUS } from '@/rules/wallet/payments';
import type { CurrencyTransaction, TransactionDisplayData } from '@/rules/wallet/types';
import { sumBy } from '@/utils/numbers';
import { Refusal, type World } from '../domain';

/** Names an entry: what happened, to what kind of thing, and to which one. No two are the same. */
export interface Reference {
  action: string;
  type: string;
  id: string;
}

export interface Booking extends Reference {
  /** What comes in is positive. */
  cents: number;
  /** So much of it is play-through credit, which can't be withdrawn. */
  bonusCents?: number;
  /** Until then it is pending: a deposit that has yet to clear, a withdrawal that is on its way. */
  pendingUntil?: number;
  /** One of the states of a failure: the entry is listed, and counts for nothing. */
  failure?: string;
  details?: TransactionDisplayData;
  /** The deposit that a promotion added this to. */
  parent?: Reference;
  created?: number;
}

export interface LedgerEntry extends Booking {
  userId: string;
  created: number;
  bonusCents: number;
}

declare module '../domain' {
  interface WorldRecords {
    /** By user id, the oldest entry first. Every balance is a sum over it. */
    ledgers: Map<string, LedgerEntry[]>;
  }
}

export const ledgerOf = (world: World, userId: string): readonly LedgerEntry[] =>
  world.ledgers.get(userId) ?? [];

const isSame = (one: Reference, other: Reference) =>
  one.action === other.action && one.type === other.type && one.id === other.id;

export const depositsOf = (world: World, userId: string) =>
  ledgerOf(world, userId).filter((entry) => entry.action === 'deposit' && !isHold(entry));

export const findEntry = (world: World, userId: string, reference: Reference) =>
  ledgerOf(world, userId).find((entry) => isSame(entry, reference));

/** The only way for money to move. What is booked already is refused, however it came about. */
export function book(world: World, userId: string, booking: Booking): LedgerEntry {
  if (findEntry(world, userId, booking)) {
    throw new Refusal('This has been booked already.', 'already_booked');
  }
  const { created = world.now(), bonusCents = 0 } = booking;
  const entry = { ...booking, userId, created, bonusCents };
  const entries = [...ledgerOf(world, userId), entry];
  world.ledgers.set(
    userId,
    entries.sort((one, other) => one.created - other.created),
  );
  announce(world, entry);
  if (entry.pendingUntil) world.at(entry.pendingUntil, () => announce(world, entry));
  return entry;
}

function announce(world: World, entry: LedgerEntry) {
  const topic = `user:${entry.userId}`;
  world.publish(topic, 'currency_transaction_updated', describeEntry(world, entry));
  world.publish(topic, 'currencies_updated', { USD: balancesOf(world, entry.userId).total / 100 });
}

const isPending = (world: World, { pendingUntil = 0 }: LedgerEntry) => world.now() < pendingUntil;

export const hasFailed = ({ failure }: LedgerEntry) =>
  PAYMENT_TRANSACTION_ERROR_STATUS.has(failure);

export const isUncleared = (world: World, entry: LedgerEntry) =>
  entry.action === 'deposit' && !hasFailed(entry) && isPending(world, entry);

/** In cents, at this very moment. */
export function balancesOf(world: World, userId: string) {
  const entries = ledgerOf(world, userId).filter((entry) => !hasFailed(entry));
  const total = sumBy(entries, ({ cents }) => cents);
  const bonus = sumBy(entries, ({ bonusCents }) => bonusCents);
  const clearing = entries.filter((entry) => isUncleared(world, entry));
  // A deposit may be both: not there yet, and to be played through.
  const both = Math.min(
    bonus,
    sumBy(clearing, ({ bonusCents }) => bonusCents),
  );
  // Each dollar counts once: what is both is shown among what has yet to clear.
  const credit = bonus - both;
  // Some of a deposit that clears may have been played already.
  const uncleared = Math.min(
    sumBy(clearing, ({ cents }) => cents),
    total - credit,
  );
  return { total, bonus, credit, uncleared, withdrawable: total - credit - uncleared };
}

/** Under the names of the wire. */
export function describeEntry(world: World, entry: LedgerEntry): CurrencyTransaction {
  const { pendingUntil, details } = entry;
  const status = entry.failure ?? (isPending(world, entry) ? 'pending' : 'complete');
  const clearing = entry.action === 'deposit' &&
    pendingUntil && { status_info: { pending: { clears_at: pendingUntil } } };
  return {
    completed: status === 'complete' ? (pendingUntil ?? entry.created) : null,
    created: entry.created,
    currency_amount: entry.cents / 100,
    currency_type: 'USD',
    display_data: { ...details, ...clearing },
    reference_action: entry.action,
    reference_id: entry.id,
    reference_type: entry.type,
    status,
    user_id: entry.userId,
  };
}
