import type { TransactionDisplayData } from '@/rules/wallet/types';
import { type Person, Refusal, type World } from '../domain';
import { requireWithinLimits } from '../responsible_gaming/limits';
import { balancesOf, book, findEntry, type Reference } from './ledger';

interface Contest extends Omit<Reference, 'action'> {
  details?: TransactionDisplayData;
}

/** Paid with play-through credit as far as that goes. Whoever has limits on his play is held to them. */
export function payEntryFee(world: World, person: Person, contest: Contest, cents: number) {
  requireWithinLimits(world, person, { contest_fee: cents / 100, contest_entry: 1 });
  const { total, bonus } = balancesOf(world, person.user_id);
  if (total < cents) throw new Refusal('Insufficient funds', 'insufficient_funds');
  const bonusCents = -Math.min(bonus, cents);
  return book(world, person.user_id, { ...contest, action: 'create', cents: -cents, bonusCents });
}

/** Gives back what was paid: in the same kind, or as credit to play on with. */
export function refundEntryFee(
  world: World,
  userId: string,
  contest: Contest,
  { asCredit = false } = {},
) {
  const fee = findEntry(world, userId, { ...contest, action: 'create' });
  if (!fee) throw new Refusal('Nothing was paid for this.', 'not_found');
  return book(world, userId, {
    ...contest,
    action: 'cancel',
    cents: -fee.cents,
    bonusCents: asCredit ? -fee.cents : -fee.bonusCents,
  });
}
