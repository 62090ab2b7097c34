import { createReducer } from '@/core/store';

/** Currency, such as "USD" → amount. */
export type WalletCurrency = Record<string, number>;

export interface IdentityVerification {
  first_name?: string;
  last_name?: string;
  city?: string;
  region?: string;
  country_code?: string;
  /** "YYYY-MM-DD". */
  date_of_birth?: string;
  /** The level reached; null while the national id is not verified. */
  national_id_verification?: string | null;
}

export interface WalletState {
  currencies: WalletCurrency;
  userProfile: IdentityVerification;
  /** Transactions are confirmed by fingerprint or face on this device. */
  biometricsEnabled: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    wallet: WalletState;
  }
  interface ActionPayloads {
    'wallet/ON_CURRENCIES_UPDATED': { currencyMap?: WalletCurrency };
    'wallet/SET_BIOMETRICS_ENABLED': { enabled: boolean };
    'wallet/GET_MY_VERIFICATION_SUCCESS': { userProfile?: IdentityVerification | null };
  }
}

export const initialState: WalletState = {
  currencies: {},
  userProfile: {},
  biometricsEnabled: false,
};

export const reducer = createReducer(initialState, {
  'wallet/ON_CURRENCIES_UPDATED': ({ currencies }, { currencyMap }) =>
    currencyMap && { currencies: { ...currencies, ...currencyMap } },
  'wallet/GET_MY_VERIFICATION_SUCCESS': (_, { userProfile }) => ({
    userProfile: userProfile ?? {},
  }),
  'wallet/SET_BIOMETRICS_ENABLED': (_, { enabled }) => ({ biometricsEnabled: enabled }),
});
