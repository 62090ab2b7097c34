/*
 * Shows a row for a deposit that hasn't cleared: title, day of creation, signed amount and when it
 * clears. The row gets an id and looks the transaction up in the wallet's store.
 * `describeClearing` stands apart from it because the ledger's rows use the same wording.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { type CurrencyTransaction, formatMoney } from '@/rules/wallet';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { TransactionTitleText } from './transaction_title_text';

export function describeClearing({ display_data, status }: CurrencyTransaction): string {
  // The details are keyed by status, so a pending deposit is read from `status_info.pending`. If
  // any step of the way is missing, the text falls back to waiting for an earlier deposit.
  const clearsAt = display_data?.status_info?.[status ?? '']?.clears_at;
  return clearsAt
    ? `Clears by ${dayjs(clearsAt).format('MM/DD/YY hh:mma')}`
    : 'Waiting for previous deposit to clear';
}

/** A deposit that can't be withdrawn yet. */
export function UnclearedTransactionItem({ transactionId }: { transactionId: string }) {
  const styles = themed.useThemedStyles();
  // The annotation adds undefined, as the map may hold nothing under this id.
  const transaction = useAppSelector(
    ({ wallet }): CurrencyTransaction | undefined => wallet.currencyTransactionMap[transactionId],
  );
  // Stands below the hooks, which have to run in the same order on each render.
  if (!transaction) return null;
  const { created, currency_amount: amount } = transaction;
  // The sign is written here and the amount formatted without one, so that it can't show twice:
  // 25.5 becomes "+$25.50".
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <TransactionTitleText style={styles.title} transaction={transaction} />
        <AppText style={styles.note}>
          {`${dayjs(created).format('MM/DD/YY')} • `}
          <AppText style={styles.clearing}>{describeClearing(transaction)}</AppText>
        </AppText>
      </View>
      <AppText style={styles.amount}>
        {(amount > 0 ? '+' : '-') + formatMoney(Math.abs(amount))}
      </AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  texts: { flex: 1, gap: 4 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  note: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  clearing: { ...Fonts.Styles.Body3, color: theme.yellow },
  amount: { ...Fonts.Styles.Body2Bold, color: theme.primaryText, fontVariant: ['tabular-nums'] },
}));
