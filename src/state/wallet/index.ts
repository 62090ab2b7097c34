import { registerSelectorsLazily, storeAction } from '@/core/store';

export {
  claimPromo,
  getApplePayDepositUrl,
  getCcDepositUrl,
  getDepositUrl,
  getIsWalletPromoCodeValid,
  getNonBankDepositUrl,
  getWalletPromoType,
  isPromoEligible,
  isPromoRefused,
} from './operations/deposits';
export {
  generateTransactionStatement,
  type IdentityForm,
  myUserProfile,
  verifyUserProfile,
} from './operations/identity';
export {
  getPromoTransactionsByParentReference,
  isTransactionMissing,
  myCurrencies,
  myCurrenciesAndTransactions,
  myCurrencyTransactionByReference,
  myCurrencyTransactions,
  myWithdrawableCurrencies,
  onCurrenciesUpdated,
  onCurrencyTransactionUpdated,
} from './operations/ledger';
export {
  depositOnce,
  NEW_METHOD,
  nameMethod,
  withdrawOnce,
  withdrawOnPage,
} from './operations/pay_once';
export { myPaymentMethods, removePaymentMethod } from './operations/payment_methods';
export {
  bankWithdraw,
  creditCardWithdraw,
  getBankWithdrawalUrl,
  type OfflineWithdrawalForm,
  offlineWithdraw,
} from './operations/withdrawals';
export {
  getBankPaymentMethods,
  getCcPaymentMethods,
  getHasDeposited,
  getLeagueSquadsPromoData,
  getShowDepositBanner,
  getShowInitialDepositBanner,
  getSquadPromoData,
  isCardLike,
  useWalletBalance,
  useWithdrawableBalance,
} from './selectors';
export { walletSocketEvents } from './socket_events';
export type * from './types';

export const setBiometricsEnabled = (enabled: boolean) =>
  storeAction({ type: 'wallet/SET_BIOMETRICS_ENABLED', enabled });

/** Where a new bank account is not begun afresh, the withdrawal knows it by this. */
export const setHasPressedInstantBankTransfer = () =>
  storeAction({ type: 'wallet/SET_HAS_PRESSED_INSTANT_BANK_TRANSFER' });

registerSelectorsLazily(() => require('./selectors'));
