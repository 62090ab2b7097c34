import {
  type BankInfoInput,
  type Location,
  mutation,
  type OfflineWithdrawalAchInfo,
  type OfflineWithdrawalPaperCheckInfo,
  type PaymentMethodInput,
  query,
} from '@/core/api';
import type {
  CurrencyTransaction,
  IdentityVerification,
  PaymentMethod,
  PaymentPageAddress,
  WalletRecord,
} from './types';

const TRANSACTION_FIELDS =
  'completed created currency_amount currency_type display_data reference_action reference_id reference_type status user_id';

const PROFILE_FIELDS =
  'user_id first_name last_name address1 address2 region postal_code country_code date_of_birth national_id_verification';

export const walletRequest = query<
  { transactions_limit: number; transactions_offset: number },
  WalletRecord
>(
  'my_currencies_and_transactions',
  { transactions_limit: 'Int!', transactions_offset: 'Int!' },
  `currencies non_withdrawable uncleared withdrawable
  transactions { ${TRANSACTION_FIELDS} } uncleared_transactions { ${TRANSACTION_FIELDS} }`,
);

export const transactionsRequest = query<
  { limit?: number; offset?: number },
  CurrencyTransaction[]
>('my_currency_transactions', { limit: 'Int!', offset: 'Int!' }, TRANSACTION_FIELDS);

interface Reference {
  reference_id: string;
  reference_action: string;
  reference_type: string;
}

const REFERENCE = {
  reference_id: 'String!',
  reference_action: 'String!',
  reference_type: 'String!',
} as const;

export const transactionRequest = query<Reference, CurrencyTransaction>(
  'my_currency_transaction_by_reference',
  REFERENCE,
  TRANSACTION_FIELDS,
);

export const promoTransactionsRequest = query<Reference, CurrencyTransaction[]>(
  'promo_transactions_by_parent_reference',
  REFERENCE,
  TRANSACTION_FIELDS,
);

export const paymentMethodsRequest = query<object, PaymentMethod[]>(
  'my_payment_methods',
  {},
  'label name provider status type',
);

export const removeMethodRequest = mutation<{ payment_method: PaymentMethodInput }, unknown>(
  'remove_payment_method',
  { payment_method: 'PaymentMethodInput' },
);

export interface DepositArgs {
  currency_amount?: number;
  currency_type?: string;
  location?: Location;
  promos?: readonly string[];
}

interface MethodArgs {
  theme?: string;
  payment_method: PaymentMethodInput | null;
}

const DEPOSIT = {
  currency_amount: 'Float!',
  currency_type: 'String!',
  location: 'Location!',
  promos: '[String!]!',
} as const;

export const bankDepositRequest = mutation<
  DepositArgs & {
    return_url?: string;
    client_ip?: string;
    payment_method: PaymentMethodInput | null;
  },
  PaymentPageAddress
>(
  'interactive_bank_deposit',
  {
    ...DEPOSIT,
    return_url: 'String!',
    client_ip: 'String',
    payment_method: 'PaymentMethodInput',
  },
  'ip url',
);

export const cardDepositRequest = mutation<DepositArgs & MethodArgs, PaymentPageAddress>(
  'cc_deposit',
  { ...DEPOSIT, theme: 'String', payment_method: 'PaymentMethodInput' },
  'url',
);

export const otherDepositRequest = mutation<
  DepositArgs & MethodArgs & { type?: string },
  PaymentPageAddress
>(
  'deposit',
  { ...DEPOSIT, theme: 'String', type: 'String!', payment_method: 'PaymentMethodInput' },
  'url',
);

export const applePayDepositRequest = mutation<
  DepositArgs & { theme?: string },
  PaymentPageAddress
>('applepay_deposit', { ...DEPOSIT, theme: 'String' }, 'url');

export interface WithdrawalArgs {
  currency_amount?: number;
  currency_type?: string;
  payment_method?: PaymentMethodInput;
  location?: Location;
}

const WITHDRAWAL = {
  currency_amount: 'Float!',
  currency_type: 'String!',
  payment_method: 'PaymentMethodInput',
  location: 'Location!',
} as const;

export const bankWithdrawalRequest = mutation<
  WithdrawalArgs & { client_ip?: string; bank_info?: BankInfoInput },
  CurrencyTransaction
>(
  'bank_withdrawal',
  { ...WITHDRAWAL, client_ip: 'String', bank_info: 'BankInfoInput' },
  TRANSACTION_FIELDS,
  { needsMakeOnce: true },
);

export const cardWithdrawalRequest = mutation<WithdrawalArgs, CurrencyTransaction>(
  'cc_withdrawal',
  WITHDRAWAL,
  TRANSACTION_FIELDS,
  { needsMakeOnce: true },
);

export const newBankWithdrawalRequest = mutation<
  {
    return_url?: string;
    client_ip?: string;
    location?: Location;
    currency_type: string;
    currency_amount?: number;
  },
  Partial<Reference> & { url?: string }
>('verify_bank_payment_and_withdraw', {
  return_url: 'String!',
  client_ip: 'String',
  location: 'Location!',
  currency_type: 'String!',
  currency_amount: 'Float!',
});

export const offlineWithdrawalRequest = mutation<
  {
    ach_info: OfflineWithdrawalAchInfo | null;
    currency_amount: number;
    currency_type: string;
    email?: string | null;
    location: Location;
    paper_check_info: OfflineWithdrawalPaperCheckInfo | null;
    reason: string;
  },
  CurrencyTransaction
>(
  'offline_withdrawal',
  {
    ach_info: 'OfflineWithdrawalAchInfo',
    currency_amount: 'Float!',
    currency_type: 'String!',
    email: 'String',
    location: 'Location!',
    paper_check_info: 'OfflineWithdrawalPaperCheckInfo',
    reason: 'String!',
  },
  TRANSACTION_FIELDS,
  { needsMakeOnce: true },
);

export const promoEligibilityRequest = query<{ promo_id: string; location?: Location }, boolean>(
  'is_eligible_for_promo',
  { promo_id: 'String!', location: 'Location' },
);

export const claimPromoRequest = mutation<
  { promo_id: string; location?: Location; league_id?: string },
  unknown
>('claim_promo', { promo_id: 'String!', location: 'Location', league_id: 'Snowflake' });

export const profileRequest = query<object, IdentityVerification>(
  'my_profile',
  {},
  `${PROFILE_FIELDS} city`,
);

export interface IdentityArgs {
  first_name: string;
  last_name: string;
  address1: string;
  address2?: string;
  region: string;
  city: string;
  postal_code: string;
  country_code: string;
  date_of_birth: string;
  national_id?: string;
  document_uuid?: string;
}

export const verifyProfileRequest = mutation<IdentityArgs, IdentityVerification>(
  'verify_user_profile',
  {
    first_name: 'String!',
    last_name: 'String!',
    address1: 'String!',
    address2: 'String!',
    region: 'String!',
    city: 'String!',
    postal_code: 'String!',
    country_code: 'String!',
    date_of_birth: 'String!',
    national_id: 'String!',
    document_uuid: 'String!',
  },
  PROFILE_FIELDS,
  { isPatient: true, isShared: true },
);

export const statementRequest = query<
  { email_or_phone: string; start_time: number; end_time: number; verification_code: string },
  string
>('generate_parlay_transactions_report', {
  email_or_phone: 'String!',
  start_time: 'Int!',
  end_time: 'Int!',
  verification_code: 'String!',
});
