import { formatMoney, toCents } from '@/rules/wallet/money';
import type { TransactionDisplayData } from '@/rules/wallet/types';
import { DAY } from '../clock';
import { type Domain, type Person, Refusal, requireUser, type World } from '../domain';
import { requireVerifiedForWithdrawals } from './identity';
import { balancesOf, book, describeEntry, ledgerOf } from './ledger';
import { findNewMethod, type MethodInput, requireMethod, saveMethod } from './payment_methods';
import { createPayment, type Payment } from './payments';

const [LEAST, LEAST_OFFLINE, MOST_OFFLINE] = [1, 10, 1000];

const ON_ITS_WAY = 2 * DAY;
const SEEN_TO_BY_STAFF = 7 * DAY;

function requireWithdrawable(world: World, person: Person, amount: number, least = LEAST) {
  requireVerifiedForWithdrawals(world, person);
  if (!(amount >= least)) throw new Refusal(`The minimum withdraw is ${formatMoney(least)}`);
  if (toCents(amount) > balancesOf(world, person.user_id).withdrawable) {
    throw new Refusal('You may not withdraw more than your balance', 'insufficient_funds');
  }
}

function payOut(
  world: World,
  person: Person,
  { amount, type, id = world.nextId() }: { amount: number; type: string; id?: string },
  details: TransactionDisplayData,
  duration = ON_ITS_WAY,
) {
  const entry = book(world, person.user_id, {
    action: 'withdrawal',
    type,
    id,
    cents: -toCents(amount),
    pendingUntil: world.now() + duration,
    details,
  });
  return describeEntry(world, entry);
}

interface WithdrawalArgs {
  currency_amount: number;
  payment_method?: MethodInput;
}

function withdrawTo(world: World, person: Person, provider: string, args: WithdrawalArgs) {
  const { currency_amount: amount, payment_method: wanted } = args;
  requireWithdrawable(world, person, amount);
  if (wanted?.provider !== provider) {
    throw new Refusal('Please choose where the money should go.', 'invalid_payment_method');
  }
  const method = requireMethod(world, person.user_id, wanted);
  return payOut(world, person, { amount, type: provider }, { payment_method: method });
}

/** The bank was verified on its page. What is in the wallet by then decides. */
export function completeWithdrawal(world: World, { id, userId, cents, method }: Payment) {
  const person = world.people.get(userId)!;
  requireWithdrawable(world, person, cents / 100);
  saveMethod(world, userId, method);
  const to = { amount: cents / 100, type: method.provider, id };
  payOut(world, person, to, { payment_method: method });
}

export const withdrawalResolvers: Domain['resolvers'] = {
  Mutation: {
    bank_withdrawal: (_, args, context) =>
      withdrawTo(context.world, requireUser(context), 'mazooma', args),
    cc_withdrawal: (_, args, context) =>
      withdrawTo(context.world, requireUser(context), 'nuvei', args),

    verify_bank_payment_and_withdraw(_, { currency_amount, return_url }, context) {
      const { world } = context;
      const person = requireUser(context);
      requireWithdrawable(world, person, currency_amount);
      const method = findNewMethod('PC');
      const { id, url } = createPayment(world, {
        userId: person.user_id,
        action: 'withdrawal',
        cents: toCents(currency_amount),
        method,
        returnUrl: return_url,
      });
      return {
        url,
        reference_action: 'withdrawal',
        reference_type: method.provider,
        reference_id: id,
      };
    },

    offline_withdrawal(_, args, context) {
      const { world } = context;
      const person = requireUser(context);
      const { currency_amount: amount, ach_info: account, paper_check_info: address } = args;
      if (!account === !address) {
        throw new Refusal('Name either an account or an address.', 'invalid_request');
      }
      requireWithdrawable(world, person, amount, LEAST_OFFLINE);
      const { region, country_code } = world.identities.get(person.user_id)!;
      if (args.location.region !== region || args.location.country !== country_code) {
        throw new Refusal('This is not where you live.', 'invalid_request');
      }
      if (amount > MOST_OFFLINE) throw new Refusal('Amount must be between $10 and $1000');
      const isOpen = ledgerOf(world, person.user_id).some(
        ({ type, pendingUntil = 0 }) => type === 'offline' && pendingUntil > world.now(),
      );
      if (isOpen) throw new Refusal('You already have an open request.', 'already_requested');
      const details = { withdrawal_type: account ? 'ach' : 'paper_check' };
      return payOut(world, person, { amount, type: 'offline' }, details, SEEN_TO_BY_STAFF);
    },
  },
};
