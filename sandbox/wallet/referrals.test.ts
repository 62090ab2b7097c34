import { DOMAINS } from '../domains';
import { createWorld } from '../world';
import { balancesOf, book } from './ledger';
import { playReferrals } from './played_referrals';
import { addPromoCredit, findPromo, requirePromo } from './promo_codes';
import { listReferrals } from './referrals';

test('a friend’s first deposit pays both sides once, and the fifth friend brings a bonus', () => {
  const { world, stop } = createWorld(DOMAINS, () => undefined);
  const [ada, ben] = world.people.values();
  const bonusOf = (userId: string) => balancesOf(world, userId).bonus / 100;
  const before = bonusOf(ada.user_id);
  const code = 'rf-ADA';
  const deposit = (id: string) =>
    book(world, ben.user_id, { action: 'deposit', type: 'nuvei', id, cents: 4000 });

  expect(() => requirePromo(world, ada, code)).toThrow('for your friends');
  const promo = requirePromo(world, ben, code);
  // The second one comes from a page that was open beside the first.
  for (const id of ['1', '2']) addPromoCredit(world, deposit(id), promo);
  expect([bonusOf(ben.user_id), bonusOf(ada.user_id) - before]).toEqual([80, 25]);
  expect(() => requirePromo(world, ben, code)).toThrow();
  expect(findPromo(world, 'RF-nobody')).toBeUndefined();

  expect(playReferrals(world, ada, 4)).toBe(5);
  expect(bonusOf(ada.user_id) - before).toBe(5 * 25 + 25);
  expect(listReferrals(world, ada.user_id).at(-1)?.username).toBe('ben');
  stop();
});
