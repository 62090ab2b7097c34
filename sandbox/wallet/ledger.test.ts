import { setMetadata } from '../accounts/own_record';
import { DAY } from '../clock';
import { DOMAINS } from '../domains';
import { isOverLimit } from '../responsible_gaming/limits';
import { createWorld } from '../world';
import { payEntryFee } from './entry_fees';
import { balancesOf, book } from './ledger';
import { addPromoCredit, findPromo, requirePromo } from './promo_codes';

test('the pieces of a wallet add up to its total, whatever of a bank’s deposit has been played', () => {
  const { world, stop } = createWorld(DOMAINS, () => undefined);
  const ben = [...world.people.values()][1];
  const read = () => {
    const { total, credit, uncleared, withdrawable } = balancesOf(world, ben.user_id);
    expect(credit + uncleared + withdrawable).toBe(total);
    return [credit, uncleared, withdrawable].map((cents) => cents / 100);
  };
  const deposit = book(world, ben.user_id, {
    action: 'deposit',
    type: 'mazooma',
    id: '1',
    cents: 8000,
    pendingUntil: world.now() + DAY,
  });
  expect(read()).toEqual([0, 80, 0]);
  addPromoCredit(world, deposit, findPromo(world, 'BIGGAME23')!);
  expect(read()).toEqual([50, 80, 0]);
  payEntryFee(world, ben, { type: 'parlay', id: '1' }, 4000);
  expect(read()).toEqual([10, 80, 0]);
  payEntryFee(world, ben, { type: 'parlay', id: '2' }, 4000);
  expect(read()).toEqual([0, 50, 0]);
  book(world, ben.user_id, { action: 'won', type: 'parlay', id: '2', cents: 9000 });
  expect(read()).toEqual([0, 80, 60]);
  stop();
});

test('the $1 that verifies a bank is no deposit: limits and promotions for the first one stay whole', () => {
  const { world, stop } = createWorld(DOMAINS, () => undefined);
  const ben = [...world.people.values()][1];
  setMetadata(world, ben, { limit_deposit_block: { amount: 20, frequency: 'monthly' } });
  const pay = (cents: number) =>
    book(world, ben.user_id, { action: 'deposit', type: 'mazooma', id: `${cents}`, cents });
  pay(100);
  expect(isOverLimit(world, ben, 'limit_deposit_block', 20)).toBe(false);
  expect(requirePromo(world, ben, 'WELCOME100').amount).toBe(100);
  pay(200);
  expect(isOverLimit(world, ben, 'limit_deposit_block', 20)).toBe(true);
  expect(() => requirePromo(world, ben, 'WELCOME100')).toThrow('first deposit');
  stop();
});
