import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { useBackInPage } from '@/features/web_page/use_back_in_page';
import { useAppNavigation } from '@/navigation';
import { WebView } from '@/platform/web_view';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useOccupation } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';
import { getServerTime } from '@/utils/server_time';
import type { Payment } from '../payment';
import { findMadePayment } from './find_made_payment';
import type { PaymentPageParams } from './open_payment_page';
import { PAGE_COURSES, type PaymentPageKind } from './page_courses';

const TELL_TEXT = 'ReactNativeWebView.postMessage(document.body.innerText); true;';

const WITHDRAWAL = 'bank_verification_withdraw';

interface PaymentPageProps {
  kind: PaymentPageKind;
  params: PaymentPageParams;
  onLoad: () => void;
  onProgress?: (progress: number) => void;
  onFailure?: (description: string) => void;
  /** The page has come to the end of a withdrawal. */
  onWithdrawal?: () => void;
  /** Covers the page while it loads. */
  children?: ReactNode;
}

/**
 * A provider's page. As soon as it asks for an address that ends the payment, the receipt takes the
 * screen's place, so that the way back never leads to a page that has been paid.
 */
export function PaymentPage({ kind, params, onFailure, onWithdrawal, ...props }: PaymentPageProps) {
  const { depositUrl, paymentMethod: _method, isApplePay, ...payment } = params;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { isFocused, replace } = useAppNavigation();
  const [course] = useState(PAGE_COURSES[kind]);
  const [failure, setFailure] = useState<string>();
  const isOver = useRef(false);
  const [openedAt] = useState(getServerTime);
  const [hasLoaded, setHasLoaded] = useState(false);
  const [isLookingUp, setIsLookingUp] = useState(false);
  const { page, followPage, backHandler } = useBackInPage();
  useOccupation(true, 'Leave this payment?', 'It may not have gone through yet.');

  const follow = (address: string, pageAddress = address) => {
    if (isOver.current) return false;
    const ending = course.readStep(address, pageAddress);
    if (!ending) return true;
    isOver.current = true;
    if (ending.isWithdrawal) onWithdrawal?.();
    else replace('WalletDepositReceiptScreen', toReceipt(payment, ending));
    return false;
  };
  /** It may have broken off after the payment, which must not be made again. */
  const retry = async () => {
    if (!hasLoaded) return setFailure(undefined);
    setIsLookingUp(true);
    const { transaction, errors } = await dispatch(findMadePayment(payment, openedAt));
    // Nobody who has left in the meantime is led to a receipt.
    if (!isFocused()) return setIsLookingUp(false);
    const status = transaction?.status ?? undefined;
    if (transaction && payment.reference) {
      const { amount } = payment;
      const receipt = { amount, transactionStatus: status, withdrawType: WITHDRAWAL };
      replace('WalletWithdrawalReceiptScreen', receipt);
    } else if (transaction) {
      const isBankDeposit = kind === 'bank';
      replace('WalletDepositReceiptScreen', toReceipt(payment, { status, isBankDeposit }));
    } else {
      setFailure(errors && 'We couldn’t check your payment');
      setIsLookingUp(false);
    }
  };

  if (isLookingUp) {
    return (
      <View style={styles.failure}>
        <LoadingView />
      </View>
    );
  }
  if (failure) {
    return (
      <View style={styles.failure}>
        <FailedView isOnlyByHand onRetry={retry} title={`Error: ${failure}`} />
      </View>
    );
  }
  return (
    <>
      {backHandler}
      <WebView
        allowsPhonePayments={isApplePay}
        isPrivate
        injectedJavaScript={kind === 'bank' ? TELL_TEXT : undefined}
        label="Payment"
        onError={(description) => {
          followPage();
          setFailure(description.replace(/^-?\d+: /, ''));
          onFailure?.(description);
        }}
        onLoad={() => {
          setHasLoaded(true);
          props.onLoad();
        }}
        onMessage={course.hear}
        // A form that is sent isn't asked about before, on Android.
        onNavigationStateChange={(report) => {
          followPage(report);
          follow(report.url);
        }}
        onProgress={props.onProgress}
        onShouldStartLoad={follow}
        ref={page}
        refusesMixedContent
        source={{ uri: depositUrl }}
      />
      {props.children}
    </>
  );
}

const toReceipt = (
  payment: Payment,
  { status, isBankDeposit }: { status?: string; isBankDeposit?: boolean },
) => ({ ...payment, transactionStatus: status, isBankDeposit });

// The page around it may be white.
const themed = createThemedStyleSheet((theme) => ({
  failure: { flex: 1, backgroundColor: theme.backgroundDark },
}));
