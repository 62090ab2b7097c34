import { storeAction } from '@/core/store';

export type { IdentityVerification, WalletCurrency, WalletState } from './reducer';

export const setBiometricsEnabled = (enabled: boolean) =>
  storeAction({ type: 'wallet/SET_BIOMETRICS_ENABLED', enabled });
