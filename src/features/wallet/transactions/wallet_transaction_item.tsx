/*
 * Shows a ledger row with an icon, title, day, optional note and amount, and opens the
 * transaction's details when pressed. The row reads its transaction from the store by id. What it
 * says of the state follows from `status` and `reference_action`: failures are struck through, and
 * a note appears for them, for pending withdrawals, or for clearing where the list asks for that.
 * The icon and failure rules are exported, so other views can judge a transaction the same way.
 */
import { View } from 'react-native';
import type { IconName } from '@/assets';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import {
  type CurrencyTransaction,
  formatMoney,
  PAYMENT_TRANSACTION_ERROR_STATUS,
} from '@/rules/wallet';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { toStartCase } from '@/utils/text';
import { TransactionTitleText } from './transaction_title_text';
import { describeClearing } from './uncleared_transaction_item';

/**
 * `Partial` makes a lookup possibly undefined, so the compiler knows that an action can be absent
 * here.
 */
const ICONS: Partial<Record<string, IconName>> = {
  deposit: 'arrow-down',
  withdrawal: 'arrow-up',
  create: 'ticket',
  won: 'trophy',
  cancel: 'arrow-undo',
  promo: 'gift',
  marketing: 'gift',
  conditional: 'gift',
};

/**
 * An action without an icon of its own gets the two arrows.
 */
export const getTransactionIcon = ({ reference_action: action }: CurrencyTransaction): IconName =>
  ICONS[action] ?? 'swap-horizontal';

export const hasFailed = ({ status }: CurrencyTransaction): boolean =>
  PAYMENT_TRANSACTION_ERROR_STATUS.has(status);

interface WalletTransactionItemProps {
  transactionId: string;
  /** Says when it clears, where that is what the list is about. */
  showsClearing?: boolean;
}

/** One entry of the ledger. A press tells all about it. */
export function WalletTransactionItem({
  transactionId,
  showsClearing,
}: WalletTransactionItemProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const { navigate } = useAppNavigation();
  const transaction = useAppSelector(
    ({ wallet }): CurrencyTransaction | undefined => wallet.currencyTransactionMap[transactionId],
  );
  // An id that the store doesn't know renders nothing. The check has to follow the hooks.
  if (!transaction) return null;

  const { created, currency_amount: amount, reference_action: action, status } = transaction;
  const isFailure = hasFailed(transaction);
  // A pending deposit doesn't count here: without `showsClearing` it gets no note.
  const isOnItsWay = status === 'pending' && action === 'withdrawal';
  // Clearing takes precedence over the status, so a failed entry in such a list shows the clearing
  // text, though still in the failure's colour. Otherwise the note is false for an entry that
  // neither failed nor is a pending withdrawal, and the dot before it is left out too.
  const note = showsClearing
    ? describeClearing(transaction)
    : (isFailure || isOnItsWay) && toStartCase(status);
  // A plus is added to positive amounts, while a negative one goes to `formatMoney` with its sign.
  // `failed` comes after `income` in the styles, so a failed deposit of 25 is grey and struck
  // through instead of green.
  return (
    <Touchable
      onPress={() => navigate('WalletTransactionDetailScreen', { transactionId })}
      style={styles.row}
    >
      <View style={styles.emblem}>
        <Icon color={theme.gray200} name={getTransactionIcon(transaction)} size={18} />
      </View>
      <View style={styles.texts}>
        <TransactionTitleText style={styles.title} transaction={transaction} />
        <AppText style={styles.note}>
          {dayjs(created).format('MM/DD/YY')}
          {!!note && (
            <>
              {' • '}
              <AppText color={isFailure ? theme.salmon : theme.yellow} inheritStyles>
                {note}
              </AppText>
            </>
          )}
        </AppText>
      </View>
      <AppText style={[styles.amount, amount > 0 && styles.income, isFailure && styles.failed]}>
        {(amount > 0 ? '+' : '') + formatMoney(amount)}
      </AppText>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  emblem: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundCard,
  },
  texts: { flex: 1, gap: 4 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  note: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  amount: { ...Fonts.Styles.Body2Bold, color: theme.primaryText, fontVariant: ['tabular-nums'] },
  income: { color: theme.green },
  failed: { color: theme.secondaryText, textDecorationLine: 'line-through' },
}));
