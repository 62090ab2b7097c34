import type { CurrencyTransaction } from '@/rules/wallet';

export type {
  CurrencyTransaction,
  PaymentMethod,
  TransactionDisplayData,
  TransactionStatus,
} from '@/rules/wallet';

/** Kind of currency, such as "USD" → amount in dollars. */
export type WalletCurrency = Record<string, number>;

/** The four sums of money that a wallet consists of. */
export interface WalletBalances {
  currencies: WalletCurrency;
  withdrawable: WalletCurrency;
  non_withdrawable: WalletCurrency;
  uncleared: WalletCurrency;
}

export interface WalletRecord extends Partial<WalletBalances> {
  transactions?: readonly (CurrencyTransaction | null)[];
  uncleared_transactions?: readonly (CurrencyTransaction | null)[];
}

export interface IdentityVerification {
  user_id?: string;
  first_name?: string;
  last_name?: string;
  address1?: string;
  address2?: string | null;
  city?: string;
  /** A region's code. */
  region?: string;
  postal_code?: string;
  country_code?: string;
  /** "YYYY-MM-DD". */
  date_of_birth?: string;
  /** The level reached; null while the national id is not verified. */
  national_id_verification?: string | null;
}

/** Names a ledger entry, and whatever it is about. */
export interface TransactionReference {
  referenceId: string;
  referenceAction: string;
  referenceType: string;
}

/** Where a provider takes over. */
export interface PaymentPageAddress {
  url: string;
  ip?: string | null;
}
