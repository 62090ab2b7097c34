/*
 * Starts a withdrawal to a bank account that isn't saved yet. The amount is checked against the
 * balance first; then either the app's own authorization screen takes over, or a bank page is
 * requested through `withdrawOnPage` and opened with the reference that came with it. The result
 * carries errors only when there is something to tell: an empty object means that the user was led
 * on, or has left.
 */
import type { Failure } from '@/core/api';
import type { ActionPayloads, Operation } from '@/core/store';
import { navigateMainNested } from '@/navigation';
import { getWithdrawReturnUrl } from '@/rules/wallet';
import { getObvWithdrawFeatureFlag, isFeatureEnabled } from '@/state/preference';
import {
  getBankWithdrawalUrl,
  NEW_METHOD,
  setHasPressedInstantBankTransfer,
  withdrawOnPage,
} from '@/state/wallet';
import { openPaymentPage } from '../payment_page/open_payment_page';
import type { Cleared } from '../road/prepare_payment';
import { findWithdrawalFault } from './check_withdrawal';
import { requireWithdrawable } from './require_withdrawable';
import { clearWithdrawal } from './withdraw';

type BankPage = ActionPayloads['wallet/GET_BANK_WITHDRAW_URL_COMPLETED'];

interface NewBankWithdrawal {
  /** In dollars. */
  amount: number;
  /** Nobody who has left in the meantime is led to a bank. */
  isWanted: () => boolean;
}

/** Pays out to an account that the user verifies on the way: on the bank's page, or by a $1 deposit. */
export const withdrawToNewBank =
  ({ amount, isWanted }: NewBankWithdrawal): Operation<Promise<Partial<Failure>>> =>
  async (dispatch, getState) => {
    // `clearWithdrawal` makes this check again later, but without this wording, and it isn't
    // reached at all when the feature below is off.
    const refusal = await dispatch(
      requireWithdrawable((balance) =>
        findWithdrawalFault(amount, balance, 'Insufficient balance'),
      ),
    );
    if (refusal.errors) return refusal;
    if (!isWanted()) return {};

    dispatch(setHasPressedInstantBankTransfer());
    const state = getState();
    // With the feature off no bank page is requested here: the screen gets the amount and this
    // operation ends.
    if (!isFeatureEnabled(getObvWithdrawFeatureFlag(state), true, state)) {
      navigateMainNested('ProfileModal', 'WalletBankWithdrawalAuthorizationScreen', { amount });
      return {};
    }
    const returnUrl = getWithdrawReturnUrl(amount);
    const { url, transactionMetadata, transaction, ...failure } = await dispatch(
      withdrawOnPage<BankPage, Cleared>({
        amount,
        method: `${NEW_METHOD}bank`,
        prepare: () => dispatch(clearWithdrawal(amount)),
        make: ({ location, clientIp }) =>
          dispatch(getBankWithdrawalUrl({ currencyAmount: amount, returnUrl, clientIp, location })),
      }),
    );
    // Asked again because the request takes time. It stands before both outcomes, so a user who
    // has left sees neither a receipt nor a bank page.
    if (!isWanted()) return {};
    if (transaction) {
      // The page broke off after it was paid.
      navigateMainNested('ProfileModal', 'WalletWithdrawalReceiptScreen', {
        amount,
        transactionStatus: transaction.status ?? undefined,
        withdrawType: 'bank_verification_withdraw',
      });
      return {};
    }
    // Both are needed, the address to open the page and the metadata for its reference. What was
    // left over in `failure` goes to the caller.
    if (!url || !transactionMetadata) return failure;
    const { reference_id, reference_action, reference_type } = transactionMetadata;
    openPaymentPage('bank', {
      depositUrl: url,
      amount,
      withdrawAmount: amount,
      reference: {
        referenceId: reference_id,
        referenceAction: reference_action,
        referenceType: reference_type,
      },
    });
    return {};
  };
