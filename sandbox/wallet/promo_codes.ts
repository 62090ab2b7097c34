import { getPromoCredit } from '@/rules/wallet/payments';
import { dayjs } from '@/utils/dates';
import { DAY } from '../clock';
import {
  type Command,
  type Domain,
  type Person,
  Refusal,
  type Route,
  requireUser,
  type World,
  type WorldRecords,
} from '../domain';
import { isVerified } from './identity';
import { book, depositsOf, type LedgerEntry, ledgerOf } from './ledger';
import { findReferralPromo, findReferrer, payReferrer } from './referrals';

/** Under the names of the wire. */
export interface PromoRecord {
  promo_id: string;
  type: string;
  /** In dollars. */
  amount: number;
  created: number;
  expires_at: number;
  metadata: Record<string, string>;
}

declare module '../domain' {
  interface WorldRecords {
    /** By promo id, which is the code that people enter. */
    promos: Map<string, PromoRecord>;
    /** Types of promotions that a command has called off; "line" for the promoted lines. */
    endedPromotions: Set<string>;
  }
}

/** Code, type, amount, days until it ends, and its switches. */
const PROMOS: [id: string, type: string, amount: number, days: number, ...switches: string[]][] = [
  ['BIGGAME23', 'deposit_match', 50, 60],
  ['WELCOME100', 'deposit_match', 100, 90, 'first_time_deposit', 'no_expiration'],
  ['GIVEGET', 'give_get', 100, 90, 'no_expiration'],
  ['PODCAST', 'affiliate', 100, 30, 'affiliate_codes_created'],
  ['SUNDAY100', 'deposit_match', 100, 14],
  ['LASTSUMMER', 'deposit_match', 100, -30],
  ['SQUAD10', 'squad_bonus', 10, 30],
  ['SAFEPICK', 'protected_pick', 10, 30],
];

export const createPromos = (world: World): WorldRecords['promos'] =>
  new Map(
    PROMOS.map(([promo_id, type, amount, days, ...switches]) => [
      promo_id,
      {
        promo_id,
        type,
        amount,
        created: world.setup.now - 60 * DAY,
        expires_at: world.setup.now + days * DAY,
        metadata: Object.fromEntries(switches.map((name) => [name, 'true'])),
      },
    ]),
  );

export const hasEnded = (world: World, { type, expires_at }: PromoRecord) =>
  expires_at < world.now() || world.endedPromotions.has(type);

/** `{ type, state: "ended" | "running" }`, for all promotions of the type. */
export const steerPromotions: Command = (
  world,
  { type, state }: { type: string; state: string },
) => {
  if (state === 'running') world.endedPromotions.delete(type);
  else world.endedPromotions.add(type);
  return { ended: [...world.endedPromotions] };
};

/** The app learns of it by the name of a feature. */
export function announceDepositMatch(world: World) {
  const { promo_id, amount, expires_at } = world.promos.get('SUNDAY100')!;
  const lastDay = dayjs(expires_at).format('M-D');
  Object.assign(world.appInfo.enable_feature as object, {
    [`league_squad_deposit_match_promo_all_depositmatch_${promo_id}_${amount}_${lastDay}`]: true,
  });
}

export const findPromo = (world: World, code: string) =>
  world.promos.get(code.trim().toUpperCase()) ?? findReferralPromo(world, code.trim());

const hasUsed = (world: World, userId: string, { promo_id }: PromoRecord) =>
  ledgerOf(world, userId).some(
    ({ action, details }) => action === 'promo' && details?.promo_id === promo_id,
  );

export function requirePromo(world: World, { user_id }: Person, code: string): PromoRecord {
  const promo = findPromo(world, code);
  if (!promo) throw new Refusal('This code does not exist.', 'promo_not_found');
  if (hasEnded(world, promo)) throw new Refusal('This code has expired.', 'promo_expired');
  if (hasUsed(world, user_id, promo)) {
    throw new Refusal('You have used this code already.', 'promo_used');
  }
  if (findReferrer(world, code)?.user_id === user_id) {
    throw new Refusal('This code is for your friends.', 'promo_not_eligible');
  }
  if (promo.metadata.first_time_deposit && depositsOf(world, user_id).length) {
    throw new Refusal('This code is for a first deposit.', 'promo_not_eligible');
  }
  return promo;
}

/** Others are for squads or picks, and would add nothing to a deposit. */
export function requireDepositPromo(world: World, person: Person, code: string): PromoRecord {
  const promo = requirePromo(world, person, code);
  if (getPromoCredit(1, promo) > 0) return promo;
  throw new Refusal('This code isn’t for deposits.', 'promo_not_eligible');
}

const isFirstDeposit = (world: World, deposit: LedgerEntry) =>
  depositsOf(world, deposit.userId).every((entry) => entry === deposit);

/** Under these types the ledger lists what a promotion has added. */
const LEDGER_TYPES: Record<string, string> = { affiliate: 'affiliate_referred' };

export function addPromoCredit(world: World, deposit: LedgerEntry, promo: PromoRecord) {
  const cents = getPromoCredit(deposit.cents / 100, promo) * 100;
  if (cents === 0 || hasUsed(world, deposit.userId, promo)) return;
  // Another page may have been open beside this one.
  if (promo.metadata.first_time_deposit && !isFirstDeposit(world, deposit)) return;
  const { action, type, id, userId, created } = deposit;
  // All of it is to be played through, what was deposited too.
  deposit.bonusCents = deposit.cents;
  book(world, userId, {
    action: 'promo',
    type: LEDGER_TYPES[promo.type] ?? promo.type,
    id: `${promo.promo_id}_${id}`,
    cents,
    bonusCents: cents,
    parent: { action, type, id },
    details: { promo_id: promo.promo_id },
    created,
  });
  payReferrer(world, deposit, promo);
}

function showPromo(world: World, code: string): PromoRecord {
  const promo = findPromo(world, code);
  if (!promo) throw new Refusal('This code does not exist.', 'promo_not_found', 404);
  return promo;
}

export const promoRoutes: Record<string, Route> = {
  '/promos/:code/detail': ({ params }, { world }) => showPromo(world, params.code),
  '/promos/:code/promo_type': ({ params }, { world }) => ({
    type: showPromo(world, params.code).type,
  }),
};

export const promoResolvers: Domain['resolvers'] = {
  Query: {
    is_eligible_for_promo(_, { promo_id: code, league_id: leagueId }, context) {
      // No promotion here is for a league.
      if (leagueId) return false;
      const person = requireUser(context);
      requireDepositPromo(context.world, person, code);
      if (!isVerified(context.world, person.user_id)) {
        throw new Refusal('Please verify your identity first.', 'promo_kyc_required');
      }
      return true;
    },
  },
  Mutation: {
    claim_promo(_, { promo_id: code, league_id: leagueId }, context) {
      const { world } = context;
      const person = requireUser(context);
      const promo = requirePromo(world, person, code);
      if (getPromoCredit(1, promo) > 0) {
        throw new Refusal('This code comes with a deposit.', 'promo_needs_deposit');
      }
      const { type, promo_id, amount } = promo;
      const cents = amount * 100;
      const details = { promo_id, league_id: leagueId };
      const booking = { action: 'promo', type, id: promo_id, cents, bonusCents: cents, details };
      book(world, person.user_id, booking);
      return true;
    },
  },
};
