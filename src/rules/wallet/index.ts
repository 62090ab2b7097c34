export { formatBalance, formatMoney, getCurrencySymbol, toCents } from './money';
export {
  DEPOSIT_PRESETS,
  getDepositIncrementForAmount,
  getPromoCap,
  getPromoCredit,
  isHold,
  MAX_MAZOOMA_BANK_ACCOUNTS,
  PAYMENT_TRANSACTION_ACTIONS,
  PAYMENT_TRANSACTION_ERROR_STATUS,
  readStateCode,
  stateNameToAbbreviation,
  TRANSACTION_STATUS,
  type TransactionStatus,
} from './payments';
export {
  getReferralCode,
  getReferralEarnings,
  REFERRAL_BONUSES,
  REFERRAL_CAP,
  REFERRAL_CREDIT,
} from './referrals';
export {
  getDepositReturnUrl,
  getNuveiCallbackStatus,
  getQuerystringValue,
  getWithdrawReturnUrl,
  isUrlDepositReturnUrl,
  isUrlWithdrawReturnUrl,
} from './return_addresses';
export { getDisplayTextForDailyDraft, getTransactionTitle } from './titles';
export { getUniqueCurrencyTransactionId } from './transaction_id';
export type * from './types';
