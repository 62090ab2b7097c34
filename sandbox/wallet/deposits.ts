import { formatMoney, toCents } from '@/rules/wallet/money';
import { isHold } from '@/rules/wallet/payments';
import { setMetadata } from '../accounts/own_record';
import { accountOf } from '../accounts/people';
import { DAY } from '../clock';
import { type Domain, type Person, Refusal, requireUser, type World } from '../domain';
import { requireWithinLimits } from '../responsible_gaming/limits';
import { requireVerified } from './identity';
import { book, findEntry } from './ledger';
import { findNewMethod, type MethodInput, requireMethod, saveMethod } from './payment_methods';
import { createPayment, type Payment } from './payments';
import { addPromoCredit, findPromo, requireDepositPromo } from './promo_codes';
import { requireOpenRegion } from './regions';

/** A bank takes its time. */
const CLEARING = 5 * DAY;

const [LEAST, MOST] = [1, 1000];

interface DepositArgs {
  currency_amount: number;
  currency_type: string;
  location: { region: string; country: string };
  payment_method?: MethodInput | null;
  promos?: string[] | null;
  return_url?: string;
  theme?: string;
  /** Of a service that isn't saved. */
  type?: string;
}

/** Promises nothing yet: only what is done on the page moves money. */
function startDeposit(world: World, person: Person, type: string, args: DepositArgs) {
  const { currency_amount: amount, payment_method: saved, promos } = args;
  requireVerified(world, person);
  if (args.currency_type !== 'USD') throw new Refusal('Only dollars are taken.', 'invalid_request');
  if (!(amount >= LEAST && amount <= MOST)) {
    throw new Refusal(`A deposit is from ${formatMoney(LEAST)} to ${formatMoney(MOST)}.`);
  }
  const method = saved ? requireMethod(world, person.user_id, saved) : findNewMethod(type);
  const cents = toCents(amount);
  if (!isHold({ type: method.provider, cents })) {
    requireOpenRegion(world, args.location);
    requireWithinLimits(world, person, { deposit: amount });
  }
  const promo = promos?.[0] && requireDepositPromo(world, person, promos[0]).promo_id;
  return createPayment(world, {
    userId: person.user_id,
    action: 'deposit',
    cents,
    method,
    promo: promo || undefined,
    returnUrl: args.return_url,
    isLight: args.theme === 'light',
  });
}

/** What the limits allow is looked at again: two pages may have been open side by side. */
export function completeDeposit(world: World, payment: Payment) {
  const { id, userId, cents, method, promo } = payment;
  const person = world.people.get(userId)!;
  const reference = { action: 'deposit', type: method.provider, id };
  const isDeposit = !isHold({ ...reference, cents });
  if (isDeposit) requireWithinLimits(world, person, { deposit: cents / 100 });
  if (findEntry(world, userId, reference)) return;
  saveMethod(world, userId, method);
  const isSlow = isDeposit && method.provider === 'mazooma';
  const deposit = book(world, userId, {
    ...reference,
    cents,
    details: { payment_method: method },
    pendingUntil: isSlow ? world.now() + CLEARING : undefined,
  });
  if (promo) addPromoCredit(world, deposit, findPromo(world, promo)!);
  if (isDeposit && !accountOf(world, person).metadata.dps)
    setMetadata(world, person, { dps: true });
}

const answering =
  (findType: (args: DepositArgs) => string) =>
  (_: unknown, args: DepositArgs, context: Parameters<typeof requireUser>[0]) =>
    startDeposit(context.world, requireUser(context), findType(args), args);

export const depositResolvers: Domain['resolvers'] = {
  Mutation: {
    interactive_bank_deposit: (_, args, context) => ({
      ...answering(() => 'PC')(_, args, context),
      ip: args.client_ip,
    }),
    cc_deposit: answering(() => 'credit'),
    applepay_deposit: answering(() => 'applepay'),
    deposit: answering(({ type = 'paypal' }) => type),
  },
};
