import type { CurrencyTransaction } from './types';

type TransactionIdentity = Pick<
  CurrencyTransaction,
  'created' | 'currency_type' | 'reference_type' | 'reference_id' | 'reference_action'
>;

/** Wallet transactions have no id. This one stays the same while a transaction clears. */
export function getUniqueCurrencyTransactionId(transaction: TransactionIdentity): string {
  const { created, currency_type, reference_type, reference_id, reference_action } = transaction;
  return [created, currency_type, reference_type, reference_id, reference_action].join(':');
}
