/*
 * Collects samples of the wallet's views under the titles they are shown by. The amount sheets
 * work on fixed props and callbacks that do nothing, while balances, payment methods and the
 * ledger are rendered without data of their own. `Ledger` loads the transactions itself before
 * there is anything to list.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { formatMoney } from '@/rules/wallet';
import { myCurrenciesAndTransactions } from '@/state/wallet';
import { noAction, type Samples } from '@/ui/samples';
import { AppText } from '@/ui/text';
import { AmountSheet } from './amount_sheet';
import { WalletBalanceText } from './balance/wallet_balance_text';
import { KycVerificationBanner } from './deposit/kyc_verification_banner';
import { PaymentMethodsList } from './methods/payment_methods_list';
import { TransactionTitleText } from './transactions/transaction_title_text';
import { UnclearedTransactionItem } from './transactions/uncleared_transaction_item';

/**
 * Widens the sheet by 16 on both sides, to offset padding around the sample.
 */
const wide = { marginHorizontal: -16 };

function Ledger() {
  const dispatch = useAppDispatch();
  // Takes the map out and leaves the id lists in `held`. Selecting the whole wallet means a new
  // render whenever any part of it changes.
  const { currencyTransactionMap: map, ...held } = useAppSelector(({ wallet }) => wallet);
  useEffect(() => {
    dispatch(myCurrenciesAndTransactions());
  }, [dispatch]);
  // Uncleared rows get an id and find their transaction themselves; the titles need the
  // transaction handed to them.
  return (
    <View>
      {held.unclearedTransactionIds.map((id) => (
        <UnclearedTransactionItem key={id} transactionId={id} />
      ))}
      {held.currencyTransactionIds.map((id) => (
        <TransactionTitleText color="white" key={id} transaction={map[id]} />
      ))}
    </View>
  );
}

/**
 * A `check` that returns a text finds a fault, and undefined lets the amount pass. So 250 is fine
 * in the first sheet, where 1001 would not be, while the second sheet faults whatever is typed.
 */
export const samples: Samples = {
  'An amount': () => (
    <View style={wide}>
      <AmountSheet
        check={(text) => (Number(text) > 1000 ? 'Maximum amount: $1000' : undefined)}
        defaultText="250"
        note="Deposit amount: $10 - $1000"
        onClose={noAction}
        onSave={noAction}
        subtitle="Each month"
        title="Enter custom amount"
      />
    </View>
  ),
  'An amount that is too high': () => (
    <View style={wide}>
      <AmountSheet
        check={() => "Limit can't be increased until 03/02/27"}
        defaultText="12"
        onClose={noAction}
        onSave={noAction}
        subtitle="Contests each day"
        symbol=""
        title="Entry block"
      >
        <AppText color="white">{`Once set, it holds for ${formatMoney(90, { symbol: '' })} days.`}</AppText>
      </AmountSheet>
    </View>
  ),
  // The same currency twice, as the whole balance and as the part that can be withdrawn.
  Balances: () => (
    <>
      <WalletBalanceText type="USD" />
      <WalletBalanceText showWithdrawable type="USD" />
    </>
  ),
  'Who has yet to show who he is': KycVerificationBanner,
  'Ways to pay': () => (
    <>
      <PaymentMethodsList hideFooter horizontal />
      <PaymentMethodsList hideFooter onDelete={noAction} />
    </>
  ),
  'What has happened': Ledger,
};
