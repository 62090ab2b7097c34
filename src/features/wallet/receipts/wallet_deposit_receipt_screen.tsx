import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppStore } from '@/core/store';
import { settleClaim } from '@/features/contests/promotions/claim_with_deposit';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { endOnPage } from '@/state/make_once';
import { myCurrenciesAndTransactions, myPaymentMethods } from '@/state/wallet';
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

/** Runs once: the balances are loaded, and who counts deposits hears of it. */
function useReceipt(receipt: DepositReceipt) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const shownRef = useSyncedRef(receipt);
  const navigationRef = useSyncedRef(useAppNavigation());
  useEffect(() => {
    const { amount, minimumDeposit, transactionStatus: status, promo, ...rest } = shownRef.current;
    navigationRef.current.setOptions({ gestureEnabled: false });
    dispatch(endOnPage('deposit'));
    dispatch(myCurrenciesAndTransactions());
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
    const isFirst = !store.getState().auth.user?.metadata?.dps;
    AnalyticsTracker.trackDeposit(amount, isFirst, { promoType: promo?.type });
    if (!rest.isAuthorization) trackView('success');
    else if (rest.type !== 'connect_bank') {
      // The account is the user's own: on to what he wanted of it.
      const { withdrawAmount, savedBefore } = rest;
      const params = { authorizationAmount: amount, withdrawAmount, savedBefore };
      navigationRef.current.replace('WalletWithdrawalScreen', params);
    }
  }, [dispatch, store, shownRef, navigationRef]);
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
