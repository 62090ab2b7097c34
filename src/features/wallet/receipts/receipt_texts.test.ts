import type { Payment } from '../payment';
import { countDrops, getCreditedAmount, getDepositReceipt } from './receipt_texts';

const match = { type: 'deposit_match', amount: 100 };
const hold = { amount: 1, isAuthorization: true };

test.each<[string, Payment, string | undefined, string]>([
  ['paid', { amount: 150, promo: match }, undefined, 'Deposit Successful! $250.00 credited'],
  ['paid', { amount: 30, promo: { type: 'give_get' } }, 'success', '$60.00 credited'],
  [
    'paid with an affiliate’s code',
    { amount: 50, promo: { type: 'affiliate_referred', amount: 50 } },
    'complete',
    '$100.00 credited',
  ],
  [
    'paid with a code that has a cap of its own',
    { amount: 250, promo: { promoId: 'BIGGAME23', type: 'deposit_match', amount: 250 } },
    'success',
    '$300.00 credited',
  ],
  ['under way', { amount: 20 }, 'pending', 'Deposit Successful! $20.00'],
  [
    'refused',
    { amount: 20, promo: match },
    'not enough funds',
    'Funds Transaction to deposit $20 has been',
  ],
  ['refused by the ledger', { amount: 20.5 }, 'rejected', 'process your deposit of $20.50'],
  ['taken back later', { amount: 20 }, 'rejected_retroactively', 'Transaction Error'],
  ['given up', { amount: 20 }, 'canceled', 'Your transaction has been canceled'],
  ['a refused hold', hold, 'not enough funds', 'Could not complete a hold deposit of $1'],
  ['a verified bank', { ...hold, type: 'connect_bank' }, undefined, 'Bank Verified Your bank'],
])('the receipt of a deposit that is %s', (_, payment, status, expected) => {
  const { title, before = '', amount = '', after = '' } = getDepositReceipt(payment, status);
  expect(`${title} ${before}${amount}${after}`).toContain(expected);
});

test('it rains by what is credited, the promotion’s part included', () => {
  const rain = (amount: number, promo?: Payment['promo']) =>
    countDrops(getCreditedAmount({ amount, promo }));
  expect([rain(20), rain(30), rain(30, match), rain(150, match)]).toEqual([10, 20, 25, 40]);
});
