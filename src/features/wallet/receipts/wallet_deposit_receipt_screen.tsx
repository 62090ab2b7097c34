import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { type Operation, useAppDispatch } from '@/core/store';
import { settleClaim } from '@/features/contests/promotions/claim_with_deposit';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { isHold, PAYMENT_TRANSACTION_ERROR_STATUS, toCents } from '@/rules/wallet';
import { endOnPage } from '@/state/make_once';
import { getHasDeposited, myCurrenciesAndTransactions, myPaymentMethods } from '@/state/wallet';
import { useOccupation, useSyncedRef } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import type { Payment } from '../payment';
import { EmojiRain } from './emoji_rain';
import { AmountSentence, ReceiptPage, ReceiptText } from './receipt_page';
import {
  countDrops,
  getCreditedAmount,
  getDepositReceipt,
  hasDepositFailed,
} from './receipt_texts';
import { useLeaveWallet } from './use_leave_wallet';

export interface DepositReceipt extends Payment {
  /** Missing when all has gone well, as far as the page told. */
  transactionStatus?: string;
  isBankDeposit?: boolean;
}

const LEDGER_PAGE = 100;

/** The account is marked as soon as a first deposit has come, so only the ledger still tells. */
const loadAfterDeposit =
  (): Operation<Promise<{ isFirst: boolean }>> => async (dispatch, getState) => {
    const { data } = await dispatch(myCurrenciesAndTransactions(LEDGER_PAGE));
    const transactions = data?.transactions;
    if (!transactions) return { isFirst: !getHasDeposited(getState()) };
    const deposits = transactions.filter(
      (one) =>
        one?.reference_action === 'deposit' &&
        !PAYMENT_TRANSACTION_ERROR_STATUS.has(one.status) &&
        !isHold({ type: one.reference_type, cents: toCents(one.currency_amount) }),
    );
    // The page may be back before the ledger has what it paid.
    return { isFirst: deposits.length <= 1 && transactions.length < LEDGER_PAGE };
  };

/** Runs once: the balances are loaded, and who counts deposits hears of it. */
function useReceipt(receipt: DepositReceipt) {
  const dispatch = useAppDispatch();
  const shownRef = useSyncedRef(receipt);
  const navigationRef = useSyncedRef(useAppNavigation());
  useEffect(() => {
    const { amount, minimumDeposit, transactionStatus: status, promo, ...rest } = shownRef.current;
    navigationRef.current.setOptions({ gestureEnabled: false });
    dispatch(endOnPage('deposit'));
    // What was connected on the way is to be there for whoever goes back, too.
    dispatch(myPaymentMethods());
    const loading = dispatch(loadAfterDeposit());
    const trackView = (outcome: string) =>
      AnalyticsTracker.trackViewDepositReceiptScreen({
        amount,
        minimumAmountNeeded: minimumDeposit,
        status: outcome,
      });
    if (promo?.promoId && !hasDepositFailed(status)) dispatch(settleClaim(promo.promoId));
    if (status && status !== 'success') {
      trackView(status);
      return;
    }
    loading.then(({ isFirst }) =>
      AnalyticsTracker.trackDeposit(amount, isFirst && !rest.isAuthorization, {
        promoType: promo?.type,
      }),
    );
    if (!rest.isAuthorization) trackView('success');
    else if (rest.type !== 'connect_bank') {
      // The account is the user's own: on to what he wanted of it.
      const { withdrawAmount, savedBefore } = rest;
      const params = { authorizationAmount: amount, withdrawAmount, savedBefore };
      navigationRef.current.replace('WalletWithdrawalScreen', params);
    }
  }, [dispatch, shownRef, navigationRef]);
}

export function WalletDepositReceiptScreen(receipt: DepositReceipt) {
  const { transactionStatus: status, isBankDeposit, promo, onDepositComplete } = receipt;
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const leave = useLeaveWallet();
  useReceipt(receipt);
  useOccupation(true);
  const { title, isCompleted, ...sentence } = getDepositReceipt(receipt, status);

  const finish = () => {
    dispatch(myPaymentMethods());
    dispatch(myCurrenciesAndTransactions());
    leave({ isFromOutside: !!(receipt.minimumDeposit || receipt.directNavigateToScreen) });
    onDepositComplete?.(status);
  };

  return (
    <ReceiptPage
      backdrop={!status && <EmojiRain count={countDrops(getCreditedAmount(receipt))} emoji="💰" />}
      leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
      onDone={finish}
      picture={{ source: status ? 'transaction_empty' : 'transaction_success', size: 160 }}
      title={title}
    >
      <AmountSentence {...sentence} isLarge={isCompleted} />
      {isCompleted && (
        <AppText color={theme.primaryText} style={[Fonts.Styles.Body1, styles.secondLine]}>
          and is ready to use.
        </AppText>
      )}
      {isCompleted && promo?.hasAffiliateRedeemCode && (
        <ReceiptText>Please check your DMs for your redemption code.</ReceiptText>
      )}
      {isBankDeposit && !status && (
        <ReceiptText>
          <AppText color={theme.primaryText} inheritStyles style={Fonts.Styles.Body2Bold}>
            Bank deposits typically take 7 days to clear for withdrawal
          </AppText>
          . Subsequent transactions also cannot be withdrawn until then. Deposit may show up as
          coming from Mazooma Inc.
        </ReceiptText>
      )}
    </ReceiptPage>
  );
}

const styles = StyleSheet.create({ secondLine: { marginTop: -8 } });
