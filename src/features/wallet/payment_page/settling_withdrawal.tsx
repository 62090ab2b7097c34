/*
 * Waits a moment after a bank's page has ended, asks once for the withdrawal's transaction, and
 * replaces the screen with the receipt. If the lookup fails, it shows a view that admits this and
 * lets the user ask again. The isUnknown flag drives both: it picks the view, and clearing it
 * starts the wait anew.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import {
  isTransactionMissing,
  myCurrencyTransactionByReference,
  type TransactionReference,
} from '@/state/wallet';
import { FailedView } from '@/ui/feedback';
import { useSyncedRef } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useLeaveWallet } from '../receipts/use_leave_wallet';
import { bankPageStyles, INK } from './bank_page_styles';

/** The bank needs a moment before it knows what has become of a withdrawal. */
const SETTLING = 3000;

interface SettlingWithdrawalProps {
  /** In dollars. */
  amount: number;
  reference?: Partial<TransactionReference>;
}

/** Covers the page of a bank that has been left, and goes on to the receipt. */
export function SettlingWithdrawal({ amount, reference = {} }: SettlingWithdrawalProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const leave = useLeaveWallet();
  // Without an answer nobody knows, and whoever reads that it failed could have it paid twice.
  const [isUnknown, setIsUnknown] = useState(false);

  // Kept in refs, as is the way to the receipt, so that a new render with new props or closures
  // doesn't restart the timer.
  const askRef = useSyncedRef(() => dispatch(myCurrencyTransactionByReference(reference)));
  const showReceiptRef = useSyncedRef((transactionStatus: string) =>
    navigation.replace('WalletWithdrawalReceiptScreen', {
      amount,
      transactionStatus,
      withdrawType: 'bank_verification_withdraw',
    }),
  );
  useEffect(() => {
    // Nothing is asked while the failure is on display; a retry clears the flag, and the effect
    // then waits the full three seconds again.
    if (isUnknown) return;
    let isWanted = true;
    const timer = setTimeout(async () => {
      const outcome = await askRef.current();
      // The component may have gone while the request was under way, and a late answer must not
      // replace whatever screen is there now.
      if (!isWanted) return;
      // A transaction that is missing counts as an answer and leads to a receipt with the status
      // "error", as does one without a status. Any other error leaves the outcome open.
      if (outcome.errors && !isTransactionMissing(outcome)) setIsUnknown(true);
      else showReceiptRef.current(outcome.transaction?.status ?? 'error');
    }, SETTLING);
    // Stops a timer that hasn't fired and mutes a request that can't be called back.
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isUnknown, askRef, showReceiptRef]);

  if (!isUnknown) {
    return (
      <View accessibilityRole="alert" style={bankPageStyles.cover}>
        <ActivityIndicator color={INK} size="small" />
        <AppText style={bankPageStyles.text}>Processing</AppText>
      </View>
    );
  }
  return (
    <View style={styles.unknown}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.CloseButton navigation={navigation} onPress={() => leave()} />}
        title="Withdraw"
      />
      <FailedView
        message="If it has gone through, your wallet will show it."
        onRetry={() => setIsUnknown(false)}
        title="We couldn’t check your withdrawal"
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  unknown: { ...StyleSheet.absoluteFill, backgroundColor: theme.backgroundDark },
}));
