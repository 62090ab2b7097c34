/*
 * Takes the reference of a payment made outside of the app, looks up its transaction and any promo
 * credits together, and replaces itself with the deposit's receipt. An incomplete reference leads
 * to the wallet's first page with a toast instead. A transaction that isn't found leaves the user
 * here with a retry, which counts up the attempt and so runs the lookup again.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { showToastAfterLeaving } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import {
  getPromoTransactionsByParentReference,
  myCurrencyTransactionByReference,
} from '@/state/wallet';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useOccupation, useSyncedRef } from '@/ui/hooks';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

const NOT_FOUND = 'We couldn’t find your deposit';

/**
 * The first three together form the reference, and without any one of them there is nothing to
 * look up.
 */
interface WalletDepositReturnRedirectProps {
  transactionId?: string;
  paymentOptionType?: string;
  paymentAction?: string;
  directNavigateToScreen?: boolean;
  showCloseIcon?: boolean;
}

/** Whoever has paid outside of the app comes back here, and goes on to the receipt. */
export function WalletDepositReturnRedirectScreen({
  transactionId: referenceId,
  paymentOptionType: referenceType,
  paymentAction: referenceAction,
  directNavigateToScreen,
}: WalletDepositReturnRedirectProps) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const latestRef = useSyncedRef(navigation);
  useOccupation(true);
  const [attempt, setAttempt] = useState(0);
  // The number of the attempt that failed, not a flag. If attempt 0 fails, both are 0 and the
  // failure shows; a retry makes the attempt 1, and the loading view is back without a reset.
  const [failedAttempt, setFailedAttempt] = useState<number>();

  useEffect(() => {
    // An empty string counts as missing too. Replacing the screen keeps the way back from leading
    // here again.
    if (!referenceId || !referenceType || !referenceAction) {
      showToastAfterLeaving({ icon: 'error', text: NOT_FOUND });
      latestRef.current.replace('WalletIndexScreen');
      return;
    }
    // Belongs to this run of the effect alone, so an answer to an earlier attempt or reference
    // can't move the user on.
    let isCurrent = true;
    const reference = { referenceId, referenceType, referenceAction };
    // Neither lookup needs the other's result, so they run side by side, but the receipt waits for
    // both.
    Promise.all([
      dispatch(myCurrencyTransactionByReference(reference)),
      dispatch(getPromoTransactionsByParentReference(reference)),
    ]).then(([{ transaction }, { transactions: credits }]) => {
      if (!isCurrent) return;
      // Only the transaction decides. Missing credits don't hold up the receipt.
      if (!transaction) {
        setFailedAttempt(attempt);
        return;
      }
      // Only the first credit reaches the receipt; with an empty list or none, promo stays
      // undefined.
      const credit = credits?.[0];
      // The amount falls back to 0 when the transaction carries none, and a null status becomes
      // undefined.
      latestRef.current.replace('WalletDepositReceiptScreen', {
        amount: transaction.currency_amount ?? 0,
        transactionStatus: transaction.status ?? undefined,
        type: transaction.display_data?.payment_method?.type,
        promo: credit && { type: credit.reference_type, amount: credit.currency_amount },
        directNavigateToScreen,
      });
    });
    return () => {
      isCurrent = false;
    };
  }, [
    dispatch,
    latestRef,
    attempt,
    referenceId,
    referenceType,
    referenceAction,
    directNavigateToScreen,
  ]);

  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={useAppTheme().backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        title="Deposit"
      />
      {failedAttempt === attempt ? (
        <FailedView
          message="If you have paid, it will show in your wallet soon."
          onRetry={() => setAttempt(attempt + 1)}
          title={NOT_FOUND}
        />
      ) : (
        <LoadingView />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
}));
