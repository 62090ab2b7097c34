import type { PaymentMethod } from '@/rules/wallet/types';
import { type Domain, Refusal, requireUser, type World } from '../domain';

declare module '../domain' {
  interface WorldRecords {
    /** By user id, the newest last. */
    paymentMethods: Map<string, PaymentMethod[]>;
  }
}

export type MethodInput = Omit<PaymentMethod, 'status'>;

const methodsOf = (world: World, userId: string) => world.paymentMethods.get(userId) ?? [];

const isSame = (one: MethodInput, other: MethodInput) =>
  one.label === other.label && one.provider === other.provider && one.type === other.type;

/** Refuses what isn't saved, or is no longer of use. */
export function requireMethod(world: World, userId: string, wanted: MethodInput): PaymentMethod {
  const method = methodsOf(world, userId).find((one) => isSame(one, wanted));
  if (method?.status !== 'valid') {
    throw new Refusal('This payment method can no longer be used.', 'invalid_payment_method');
  }
  return method;
}

export function saveMethod(world: World, userId: string, method: MethodInput) {
  const others = methodsOf(world, userId).filter((one) => !isSame(one, method));
  world.paymentMethods.set(userId, [...others, { ...method, status: 'valid' }]);
}

const PROVIDERS = { bank: 'mazooma', card: 'nuvei' };

const NEW_METHODS: Record<string, MethodInput> = {
  PC: { label: '****3310', name: 'Harbor Savings', provider: PROVIDERS.bank, type: 'PC' },
  credit: { label: '****7205', name: 'Travel Card', provider: PROVIDERS.card, type: 'credit' },
  applepay: { label: '****7205', name: 'Apple Pay', provider: PROVIDERS.card, type: 'applepay' },
  paypal: { label: 'a***@example.com', name: 'PayPal', provider: PROVIDERS.card, type: 'paypal' },
  venmo: { label: '@a***', name: 'Venmo', provider: PROVIDERS.card, type: 'venmo' },
};

/** What somebody connects on a payment page. */
export function findNewMethod(type: string): MethodInput {
  if (!Object.hasOwn(NEW_METHODS, type)) {
    throw new Refusal('There is no such way to pay.', 'invalid_request');
  }
  return NEW_METHODS[type];
}

export const methodResolvers: Domain['resolvers'] = {
  Query: {
    my_payment_methods: (_, __, context) => methodsOf(context.world, requireUser(context).user_id),
  },
  Mutation: {
    remove_payment_method(_, { payment_method: wanted }, context) {
      const { world } = context;
      const { user_id } = requireUser(context);
      const others = methodsOf(world, user_id).filter((one) => !isSame(one, wanted));
      world.paymentMethods.set(user_id, others);
      return true;
    },
  },
};
