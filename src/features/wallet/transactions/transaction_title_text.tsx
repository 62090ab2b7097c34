/*
 * Shows a transaction's title, on two lines at most unless the caller's props, spread last, say
 * otherwise; without a transaction the text is empty.
 */
import type { ComponentProps } from 'react';
import { type CurrencyTransaction, getTransactionTitle } from '@/rules/wallet';
import { AppText } from '@/ui/text';

interface TransactionTitleTextProps extends Omit<ComponentProps<typeof AppText>, 'children'> {
  transaction?: CurrencyTransaction;
}

export const TransactionTitleText = ({ transaction, ...text }: TransactionTitleTextProps) => (
  <AppText numberOfLines={2} {...text}>
    {transaction && getTransactionTitle(transaction)}
  </AppText>
);
