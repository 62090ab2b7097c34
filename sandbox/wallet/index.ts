import { toCents } from '@/rules/wallet/money';
import { findPerson } from '../accounts/contacts';
import { type Domain, Refusal, requireUser, type World } from '../domain';
import { mergeResolvers } from '../merge_tables';
import { depositResolvers } from './deposits';
import { chooseOutcome, identityResolvers } from './identity';
import {
  balancesOf,
  book,
  describeEntry,
  findEntry,
  isUncleared,
  type LedgerEntry,
  ledgerOf,
} from './ledger';
import { pagePosts, pageRoutes } from './pages';
import { methodResolvers } from './payment_methods';
import { bringFriends } from './played_referrals';
import { createPromos, promoResolvers, promoRoutes, steerPromotions } from './promo_codes';
import { seedWallets } from './seeds';
import { statementResolvers, statementRoutes } from './statements';
import { withdrawalResolvers } from './withdrawals';

const inDollars = (cents: number) => ({ USD: cents / 100 });

const describeAll = (world: World, entries: readonly LedgerEntry[]) =>
  entries.map((entry) => describeEntry(world, entry));

function pageOf(world: World, userId: string, offset = 0, limit = 100) {
  return describeAll(
    world,
    ledgerOf(world, userId)
      .toReversed()
      .slice(offset, offset + limit),
  );
}

interface WireReference {
  reference_id: string;
  reference_action: string;
  reference_type: string;
}

const toReference = (wire: WireReference) => ({
  action: wire.reference_action,
  type: wire.reference_type,
  id: wire.reference_id,
});

const ledgerResolvers: Domain['resolvers'] = {
  Query: {
    my_currencies(_, { withdrawable_only: isCashOnly }, context) {
      const { total, withdrawable } = balancesOf(context.world, requireUser(context).user_id);
      return inDollars(isCashOnly ? withdrawable : total);
    },

    my_currencies_and_transactions(_, args, context) {
      const { world } = context;
      const { user_id } = requireUser(context);
      const { total, credit, uncleared, withdrawable } = balancesOf(world, user_id);
      return {
        currencies: inDollars(total),
        withdrawable: inDollars(withdrawable),
        non_withdrawable: inDollars(credit),
        uncleared: inDollars(uncleared),
        transactions: pageOf(world, user_id, args.transactions_offset, args.transactions_limit),
        uncleared_transactions: describeAll(
          world,
          ledgerOf(world, user_id).filter((entry) => isUncleared(world, entry)),
        ),
      };
    },

    my_currency_transactions: (_, { limit, offset }, context) =>
      pageOf(context.world, requireUser(context).user_id, offset, limit),

    my_currency_transaction_by_reference(_, reference, context) {
      const { world } = context;
      const entry = findEntry(world, requireUser(context).user_id, toReference(reference));
      return entry && describeEntry(world, entry);
    },

    promo_transactions_by_parent_reference(_, reference, context) {
      const { world } = context;
      const wanted = toReference(reference);
      const entries = ledgerOf(world, requireUser(context).user_id).filter(
        ({ parent }) =>
          parent?.id === wanted.id &&
          parent.action === wanted.action &&
          parent.type === wanted.type,
      );
      return describeAll(world, entries);
    },
  },
  Mutation: {
    update_squad_waitlist_eligibility: () => true,
  },
};

interface Gift {
  to: string;
  /** In dollars; below 0 it is taken away. */
  amount: number;
}

/** What the sandbox knows of money: a ledger, and all that may write into it. */
export const walletDomain: Domain = {
  directory: __dirname,
  records: {
    ledgers: () => new Map(),
    payments: () => new Map(),
    paymentMethods: () => new Map(),
    identities: () => new Map(),
    identityOutcomes: () => new Map(),
    promos: createPromos,
    endedPromotions: () => new Set(),
    statements: () => new Map(),
  },
  seed: seedWallets,
  // The account tells whether its owner has ever deposited.
  hears: { counters_wanted: (world) => world.ledgers },
  resolvers: mergeResolvers(
    ledgerResolvers,
    depositResolvers,
    withdrawalResolvers,
    methodResolvers,
    identityResolvers,
    promoResolvers,
    statementResolvers,
  ),
  routes: { ...pageRoutes, ...promoRoutes, ...statementRoutes },
  posts: pagePosts,
  commands: {
    identity: chooseOutcome,
    promotion: steerPromotions,
    referrals: bringFriends,
    /** `{ to, amount }`: puts dollars into somebody's wallet. */
    money(world, { to, amount }: Gift) {
      const person = findPerson(world, to);
      if (!person) throw new Refusal(`There is nobody called "${to}".`, 'not_found');
      const reference = { action: 'marketing', type: 'sandbox_gift', id: world.nextId() };
      book(world, person.user_id, { ...reference, cents: toCents(amount) });
      return { total: balancesOf(world, person.user_id).total / 100 };
    },
  },
};
