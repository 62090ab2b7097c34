import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { formatMoney } from '@/rules/wallet';
import { endOnPage } from '@/state/make_once';
import { myCurrenciesAndTransactions, myPaymentMethods, type PaymentMethod } from '@/state/wallet';
import { useDismissRequest, useOccupation } from '@/ui/hooks';
import { describeMethod } from '../methods/method_texts';
import { AmountSentence, ReceiptPage, ReceiptText } from './receipt_page';
import { useLeaveWallet } from './use_leave_wallet';

interface WithdrawalReceipt {
  /** In dollars. */
  amount: number;
  paymentMethod?: PaymentMethod;
  transactionStatus?: string;
  /** "bank_verification_withdraw" when it went by way of a bank's page, which can refuse it. */
  withdrawType?: string;
}

const UNDER_WAY = ['pending', 'complete'];

export function WalletWithdrawalReceiptScreen(receipt: WithdrawalReceipt) {
  const { paymentMethod, transactionStatus = '', withdrawType } = receipt;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const leave = useLeaveWallet();
  useOccupation(true);
  // Behind it waits a form that would pay out once more.
  useDismissRequest(useIsFocused(), () => leave());
  const isByBankPage = withdrawType === 'bank_verification_withdraw';
  useEffect(() => {
    if (isByBankPage) {
      dispatch(endOnPage('withdrawal'));
      // The bank may have been connected there.
      dispatch(myPaymentMethods());
    }
    dispatch(myCurrenciesAndTransactions());
  }, [dispatch, isByBankPage]);

  const amount = formatMoney(receipt.amount);
  const isCanceled = isByBankPage && !UNDER_WAY.includes(transactionStatus);
  return (
    <ReceiptPage
      leftContent={<DefaultHeader.CloseButton navigation={navigation} onPress={() => leave()} />}
      onDone={() => leave()}
      picture={{
        source: isCanceled ? 'transaction_empty' : 'transaction_success',
        size: 200,
        isFirst: true,
      }}
      title={isCanceled ? 'Transfer canceled' : 'Transfer scheduled'}
    >
      {isCanceled ? (
        <AmountSentence before="Your transaction could not be processed. Please try again." />
      ) : (
        <>
          {isByBankPage ? (
            <AmountSentence
              after=" is being processed."
              amount={amount}
              before="Your withdrawal of "
            />
          ) : (
            <AmountSentence
              after={` will be transferred to your ${paymentMethod ? describeMethod(paymentMethod).name : ''} account.`}
              amount={amount}
              isLarge
            />
          )}
          <ReceiptText>Please allow up to 48 hours for your withdrawal to process.</ReceiptText>
        </>
      )}
      {paymentMethod?.type === 'credit' && (
        <ReceiptText>
          Credit Card withdrawals may show as a charge until processed depending on your issuer.
        </ReceiptText>
      )}
    </ReceiptPage>
  );
}
