import type { Parlay } from '@/rules/picks';
import { type Person, refuseIf, type World } from '../domain';
import { book, findEntry, ledgerOf } from '../wallet/ledger';
import { hasEnded, type PromoRecord } from '../wallet/promo_codes';
import { feeOf } from './entry_records';

const PROTECTED_PICK = 'protected_pick';

/** A promotion protects one entry; one that was canceled leaves it to the next. */
const isSpent = (world: World, userId: string, { type, promo_id }: PromoRecord) =>
  type === PROTECTED_PICK &&
  ledgerOf(world, userId).some(
    ({ action, id, details }) =>
      action === 'create' &&
      details?.promo_id === promo_id &&
      world.parlays.get(id)?.status !== 'canceled',
  );

export const listPromosFor = (world: World, { user_id }: Person): PromoRecord[] =>
  [...world.promos.values()].filter(
    (promo) => !hasEnded(world, promo) && !isSpent(world, user_id, promo),
  );

/** What the fee of a protected entry carries in the ledger. */
export function protect(world: World, person: Person, promoId: string, amount: number) {
  const promo = listPromosFor(world, person).find(({ promo_id }) => promo_id === promoId);
  const isFit = promo?.type === PROTECTED_PICK && amount <= promo.amount;
  refuseIf(!isFit && 'This promotion does not protect the entry.', 'promo_not_eligible');
  return { promo_id: promoId };
}

/** Gives the fee of a lost entry back as play-through credit, if it was protected. */
export function returnProtectedFee(world: World, { parlay_id, user_id }: Parlay): void {
  const reference = { ...feeOf(parlay_id), action: 'create' };
  const fee = findEntry(world, user_id, reference);
  if (!fee?.details?.promo_id) return;
  const credit = { cents: -fee.cents, bonusCents: -fee.cents, details: fee.details };
  book(world, user_id, { action: 'promo', type: PROTECTED_PICK, id: parlay_id, ...credit });
}
