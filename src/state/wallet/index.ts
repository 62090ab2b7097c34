export type { IdentityVerification, WalletCurrency, WalletState } from './reducer';
