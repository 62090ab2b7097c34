import { getReferralCode } from '@/rules/wallet/referrals';
import { findPerson } from '../accounts/contacts';
import { type Command, type Person, Refusal, type World } from '../domain';
import { book, ledgerOf } from './ledger';
import { addPromoCredit, findPromo } from './promo_codes';
import { listReferrals } from './referrals';

/** So many made-up people make their first deposit with somebody's code. */
export function playReferrals(world: World, referrer: Person, count: number) {
  const [, ben, ...others] = world.people.values();
  const friends = others.filter(
    (person) =>
      person !== referrer && person !== ben && ledgerOf(world, person.user_id).length === 0,
  );
  const promo = findPromo(world, getReferralCode(referrer.display_name))!;
  for (const { user_id: userId } of friends.slice(0, count)) {
    const reference = { action: 'deposit', type: 'nuvei', id: world.nextId() };
    addPromoCredit(world, book(world, userId, { ...reference, cents: 5000 }), promo);
  }
  return listReferrals(world, referrer.user_id).length;
}

export const bringFriends: Command = (
  world,
  { to = 'ada', count = 1 }: { to?: string; count?: number },
) => {
  const person = findPerson(world, to);
  if (!person) throw new Refusal(`There is nobody called "${to}".`, 'not_found');
  return { referrals: playReferrals(world, person, count) };
};
