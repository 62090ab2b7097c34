/*
 * Reports deposits and withdrawals to several services, each in the form it takes. Firebase gets
 * positive amounts as a purchase or a refund, while engagement gets a signed amount with a bucket
 * name; Branch and Singular hear of deposits only. Calls that go through `tell` can't stop the
 * ones after them by failing.
 */
import { logEvent, logPurchase } from './engagement';
import { trackFirebaseFlatEvent } from './senders';
import { tell } from './services';

const currency = 'USD';

/** The upper bounds of the buckets in dollars, each included. */
const BOUNDS = {
  deposit: [20, 50, 100, 250, 500, 1000],
  withdraw: [20, 50, 100, 250, 500, 1000, 2500, 5000, 10000],
};

type Movement = keyof typeof BOUNDS;

/** "deposit_20", "deposit_21_50" … "deposit_1001_". */
function getBucket(movement: Movement, amount: number): string {
  // Relies on ascending bounds. A deposit of 75 finds 50 below and 100 above: "deposit_51_100".
  // For 20 nothing is below, giving "deposit_20"; for 1500 nothing is above, giving
  // "deposit_1001_".
  const below = BOUNDS[movement].findLast((bound) => bound < amount);
  const upper = BOUNDS[movement].find((bound) => amount <= bound) ?? '';
  return below ? `${movement}_${below + 1}_${upper}` : `${movement}_${upper}`;
}

function tellFirebase(movement: Movement, record: 'purchase' | 'refund', amount: number) {
  trackFirebaseFlatEvent(`${movement}_${amount}`);
  const item = { item_name: `${movement}_amount`, item_category: movement, price: amount };
  tell('firebase', record, { value: amount, currency, items: [{ ...item, quantity: 1 }] });
}

function tellEngagement(movement: Movement, signedAmount: number) {
  // The bounds are positive, so the sign is dropped for the bucket alone: -75 is logged as
  // "withdraw_51_100" with the amount -75.
  const bucket = getBucket(movement, Math.abs(signedAmount));
  logPurchase(bucket, signedAmount, currency, 1);
  for (const event of [bucket, movement]) logEvent(event, { amount: signedAmount, currency });
}

export function trackDeposit(
  amount: number,
  isFirstDeposit = false,
  { promoType }: { promoType?: string } = {},
): void {
  tellFirebase('deposit', 'purchase', amount);
  tell('branch', 'PURCHASE', {
    currency,
    revenue: amount,
    sku: 'deposit',
    content: {
      canonicalIdentifier: 'item/deposit',
      title: 'deposit',
      contentMetadata: { quantity: 1, price: amount, productName: 'deposit' },
    },
  });
  const kind = isFirstDeposit ? 'Deposit_FTD' : 'Deposit_Repeat';
  // Both records carry the full amount, so adding up revenue over all names would count a deposit
  // twice.
  for (const name of ['Deposit', promoType === 'give_get' ? `${kind}_GiveGet` : kind]) {
    tell('singular', '$custom_revenue', { name, currency, amount });
  }
  tellEngagement('deposit', amount);
}

export function trackWithdraw(amount: number): void {
  tellFirebase('withdraw', 'refund', amount);
  tellEngagement('withdraw', -amount);
}
