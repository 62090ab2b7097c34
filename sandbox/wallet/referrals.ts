import {
  getReferralCode,
  REFERRAL_BONUSES,
  REFERRAL_CREDIT,
  readReferralCode,
} from '@/rules/wallet/referrals';
import { DAY } from '../clock';
import type { Person, World } from '../domain';
import { book, type LedgerEntry, ledgerOf } from './ledger';
import type { PromoRecord } from './promo_codes';

/** A friend's id follows. */
const REFERRED = 'referral_of_';

/** Whose friends a code is for. */
export function findReferrer(world: World, code: string): Person | undefined {
  const name = readReferralCode(code.trim())?.toLowerCase();
  return [...world.people.values()].find(({ display_name }) => display_name.toLowerCase() === name);
}

/** Everybody has a code for friends, which doubles their first deposit. */
export function findReferralPromo(world: World, code: string): PromoRecord | undefined {
  const referrer = findReferrer(world, code);
  return (
    referrer && {
      promo_id: getReferralCode(referrer.display_name).toUpperCase(),
      type: 'give_get',
      amount: 100,
      created: world.setup.now,
      expires_at: world.now() + 90 * DAY,
      metadata: { first_time_deposit: 'true', no_expiration: 'true' },
    }
  );
}

/** The friends who have deposited with somebody's code, the newest first. */
export const listReferrals = (world: World, userId: string) =>
  ledgerOf(world, userId)
    .toReversed()
    .flatMap(({ id }) => {
      const friend = id.startsWith(REFERRED) && world.people.get(id.slice(REFERRED.length));
      return friend ? { username: friend.display_name, avatar: friend.avatar } : [];
    });

/** His share of a friend's first deposit, and with some of them a bonus. */
export function payReferrer(world: World, deposit: LedgerEntry, { promo_id }: PromoRecord) {
  const referrer = findReferrer(world, promo_id);
  if (!referrer) return;
  const pay = (id: string, dollars: number) =>
    book(world, referrer.user_id, {
      action: 'promo',
      type: 'give_get',
      id,
      cents: dollars * 100,
      bonusCents: dollars * 100,
      created: deposit.created,
    });
  pay(REFERRED + deposit.userId, REFERRAL_CREDIT);
  const friends = listReferrals(world, referrer.user_id).length;
  const bonus = REFERRAL_BONUSES.find(({ count }) => count === friends);
  if (bonus) pay(`referral_bonus_${friends}`, bonus.amount);
}
