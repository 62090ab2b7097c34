import type { Transaction } from '@/state/league';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { FILTER_TYPES, TRANSACTION_TYPE_NAMES } from './transaction_types';

/** How many of each type there are. */
export function TransactionTotals({ transactions }: { transactions: readonly Transaction[] }) {
  const styles = themed.useThemedStyles();
  return (
    <Row style={styles.totals}>
      {FILTER_TYPES.map((type) => (
        <Center key={type} style={styles.total}>
          <AppText style={styles.count}>
            {transactions.filter((transaction) => transaction.type === type).length}
          </AppText>
          <AppText style={styles.name}>{TRANSACTION_TYPE_NAMES[type]}</AppText>
        </Center>
      ))}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  totals: { gap: 8, paddingVertical: 8 },
  total: { flex: 1, paddingVertical: 10, borderRadius: 12, backgroundColor: theme.backgroundCard },
  count: { ...Fonts.Styles.H4, color: theme.primaryText },
  name: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
