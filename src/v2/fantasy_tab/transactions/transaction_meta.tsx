import type { Transaction } from '@/state/league';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { dayjs } from '@/utils/dates';

export interface TransactionItemProps {
  transaction: Transaction;
  sport: string;
  displayStatus?: boolean;
  displayDate?: boolean;
}

interface TransactionMetaProps extends TransactionItemProps {
  owner?: string;
  /** Stands for the status, which is otherwise given as it is. */
  label?: string;
}

/** The small line above a transaction: who, what became of it, and when. */
export function TransactionMeta({ transaction, owner, label, ...props }: TransactionMetaProps) {
  const styles = themed.useThemedStyles();
  if (!props.displayStatus && !props.displayDate) return null;
  return (
    <Row style={styles.line}>
      {!!owner && <AppText style={styles.owner}>{owner}</AppText>}
      {props.displayStatus && (
        <AppText style={styles.text}>{(label ?? transaction.status).toUpperCase()}</AppText>
      )}
      {props.displayDate && (
        <AppText style={styles.text}>
          {dayjs(transaction.status_updated).format('MMM Do, h:mm a')}
        </AppText>
      )}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  line: { flexWrap: 'wrap', columnGap: 8 },
  owner: { ...Fonts.Styles.Caption1Bold, fontSize: 11, color: theme.primaryText },
  text: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
}));
