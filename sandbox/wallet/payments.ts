import { Refusal, type World } from '../domain';
import type { MethodInput } from './payment_methods';

/** How somebody leaves a payment page. */
export const ENDINGS = ['done', 'no_funds', 'error', 'canceled', 'left'] as const;

export type Ending = (typeof ENDINGS)[number];

/** Something that is to be paid on a page of its own. */
export interface Payment {
  id: string;
  userId: string;
  action: 'deposit' | 'withdrawal';
  cents: number;
  method: MethodInput;
  /** The promotion's id. */
  promo?: string;
  /** Where a bank's page ends. A card's calls back at addresses of its own. */
  returnUrl?: string;
  isLight?: boolean;
  /** There is only one: whatever is pressed afterwards changes nothing. */
  ending?: Ending;
}

declare module '../domain' {
  interface WorldRecords {
    payments: Map<string, Payment>;
  }
}

export function createPayment(world: World, payment: Omit<Payment, 'id' | 'ending'>) {
  const { returnUrl } = payment;
  if (returnUrl && !returnUrl.startsWith('https://')) {
    throw new Refusal('The return address must be a secure one.', 'invalid_request');
  }
  const id = world.nextId();
  world.payments.set(id, { ...payment, id });
  return { id, url: `${world.apiUrl}/pay/${id}` };
}

export function findPayment(world: World, id: string): Payment {
  const payment = world.payments.get(id);
  if (!payment) throw new Refusal('There is no such payment.', 'not_found', 404);
  return payment;
}
