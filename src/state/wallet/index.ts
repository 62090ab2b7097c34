import type { SocketEvents } from '@/core/realtime';
import { WalletService } from '@/core/services';
import { storeAction } from '@/core/store';
import type { WalletCurrency } from './reducer';

export type { IdentityVerification, WalletCurrency, WalletState } from './reducer';

export const setBiometricsEnabled = (enabled: boolean) =>
  storeAction({ type: 'wallet/SET_BIOMETRICS_ENABLED', enabled });

export function onCurrenciesUpdated(currencyMap: WalletCurrency) {
  WalletService.Cache.invalidateCurrenciesCacheKeys();
  return storeAction({ type: 'wallet/ON_CURRENCIES_UPDATED', currencyMap });
}

export const walletSocketEvents: SocketEvents = {
  user: { currencies_updated: onCurrenciesUpdated },
};
