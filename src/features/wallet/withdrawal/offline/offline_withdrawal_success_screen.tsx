/*
 * Confirms that the request was sent and loads currencies and transactions anew, so that the
 * wallet behind it is up to date.
 */
import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store';
import { DefaultHeader, dismissStack, useAppNavigation } from '@/navigation';
import { myCurrenciesAndTransactions } from '@/state/wallet';
import { AndroidBackHandler } from '@/ui/layout';
import { AmountSentence, ReceiptPage } from '../../receipts/receipt_page';

/** The request is with staff. There is no way back to its form. */
export function OfflineWithdrawalSuccessScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // Runs once, on opening, and doesn't hold up the page: the receipt shows no figure that depends
  // on the result.
  useEffect(() => {
    dispatch(myCurrenciesAndTransactions());
  }, [dispatch]);
  // Android's back button, the close button and "GOT IT!" all dismiss the whole stack. A way out
  // added here has to do the same, or it could lead back to the form just sent.
  return (
    <>
      <AndroidBackHandler handleBack name="OfflineWithdrawal" onBackTriggered={dismissStack} />
      <ReceiptPage
        buttonText="GOT IT!"
        leftContent={<DefaultHeader.CloseButton navigation={navigation} onPress={dismissStack} />}
        onDone={dismissStack}
        picture={{ source: 'transaction_success', size: 200, isFirst: true }}
        title="Request sent!"
      >
        <AmountSentence before="Customer success will review your request and process your withdrawal - we will notify you if there are any issues." />
      </ReceiptPage>
    </>
  );
}
