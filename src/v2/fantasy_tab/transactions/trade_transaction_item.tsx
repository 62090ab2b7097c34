import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getAddsDropsByRoster } from '@/rules/trades';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { HighlightPulse } from '@/ui/loading';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getTradeTitle } from './trade_title';
import { type TransactionItemProps, TransactionMeta } from './transaction_meta';

const MOST_PICTURES = 3;

interface TradeTransactionItemProps extends TransactionItemProps {
  /** The team from whose side it is seen. */
  forRosterId?: number;
  isHighlight?: boolean;
}

/** A trade's summary, for a row that opens the trade. */
export function TradeTransactionItem({ forRosterId, ...props }: TradeTransactionItemProps) {
  const { transaction, sport } = props;
  const styles = themed.useThemedStyles();
  const { gray200 } = useAppTheme();
  const title = useAppSelector((state) => getTradeTitle(state, transaction, forRosterId));
  const moves = getAddsDropsByRoster(transaction);
  const received = forRosterId ? moves[forRosterId] : Object.values(moves)[0];

  return (
    <Row style={styles.row}>
      {props.isHighlight && <HighlightPulse />}
      <View style={styles.texts}>
        <TransactionMeta {...props} />
        <AppText style={styles.title}>{title}</AppText>
        <AppText style={styles.hint}>{localize(KEYS.leagueTransactions.view)}</AppText>
      </View>
      {received?.adds.slice(0, MOST_PICTURES).map((id, index) => (
        <View key={id} style={index > 0 && styles.overlapping}>
          <PlayerImage
            hideTeamLogo
            playerId={id}
            sport={sport}
            team={transaction.player_map?.[id]?.team ?? undefined}
            usePhoto
            width={40}
          />
        </View>
      ))}
      <Icon color={gray200} name="chevron-forward" size={14} />
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 6 },
  texts: { flex: 1, minWidth: 0, gap: 3 },
  title: { ...Fonts.Styles.Body2Bold, lineHeight: 19, color: theme.primaryText },
  hint: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  overlapping: { marginLeft: -18 },
}));
