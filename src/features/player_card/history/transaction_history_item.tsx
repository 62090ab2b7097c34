import { StyleSheet, View } from 'react-native';
import { useAppSelectorShallowEqual } from '@/core/store';
import { getShortName } from '@/rules/players';
import {
  generateTextFromPickTradeFormat,
  getAddsDropsByRoster,
  getAddsDropsPicksByRoster,
} from '@/rules/trades';
import type { Transaction } from '@/state/league';
import { Icon, type IconName } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme, useGetTheme } from '@/ui/theme';
import { formatDay } from '@/utils/dates';
import { CARD_INSET } from '../card_section';
import { describeMove, type Managers, type MoveLabel } from './describe_move';

const LOOKS = {
  Added: { name: 'add-circle', color: 'green' },
  Dropped: { name: 'remove-circle', color: 'salmon' },
  Traded: { name: 'swap-horizontal', color: 'aqua' },
  Keeper: { name: 'grid', color: 'yellow' },
  Drafted: { name: 'grid', color: 'yellow' },
} as const satisfies Record<MoveLabel, { name: IconName; color: string }>;

function MoveIcon({ label, size }: { label: MoveLabel; size: number }) {
  const { name, color } = LOOKS[label];
  return <Icon color={useAppTheme()[color]} name={name} size={size} />;
}

/** All that a team got in a trade, beside all that it gave. */
function TradeDetail(props: Managers & { transaction: Transaction; rosterId: number }) {
  const { transaction, rosterId, rosters, members } = props;
  const { transHistoryBodyTextColor: color } = useGetTheme();
  const listOf = (side: 'adds' | 'drops') => [
    ...(getAddsDropsByRoster(transaction)[rosterId]?.[side] ?? [])
      .flatMap((id) => transaction.player_map?.[id] ?? [])
      .map(getShortName),
    ...(getAddsDropsPicksByRoster(transaction)[rosterId]?.[side] ?? []).map((pick) =>
      generateTextFromPickTradeFormat(pick, rosterId, rosters, members),
    ),
  ];
  const column = (label: MoveLabel, texts: string[]) => (
    <View style={styles.column}>
      {texts.map((text, index) => (
        <Row key={index} style={styles.asset}>
          <MoveIcon label={label} size={12} />
          <AppText color={color} style={styles.sentence}>
            {text}
          </AppText>
        </Row>
      ))}
    </View>
  );
  return (
    <View style={styles.detail}>
      {column('Added', listOf('adds'))}
      {column('Dropped', listOf('drops'))}
    </View>
  );
}

interface TransactionHistoryItemProps {
  transaction: Transaction;
  playerId: string;
  isStriped: boolean;
}

/** One thing that happened to a player: what, by whom, and when. */
export function TransactionHistoryItem({
  transaction,
  playerId,
  isStriped,
}: TransactionHistoryItemProps) {
  const theme = useGetTheme();
  const managers = useAppSelectorShallowEqual(({ league }) => ({
    rosters: league.rostersInLeagueMap[transaction.league_id],
    members: league.usersInLeagueMap[transaction.league_id],
  }));
  const move = describeMove(transaction, playerId, managers);
  if (!move) return null;

  const [label, ...sentence] = move;
  const receiver = label === 'Traded' ? transaction.adds?.[playerId] : undefined;
  const { transHistoryActionTextColor: strong, transHistoryBodyTextColor: plain } = theme;
  return (
    <View
      style={[styles.item, isStriped && { backgroundColor: theme.transHistoryRowHighlightColor }]}
    >
      <Row style={styles.line}>
        <Row style={styles.action}>
          <MoveIcon label={label} size={14} />
          <AppText color={strong} style={Fonts.Styles.Overline}>
            {label.toUpperCase()}
          </AppText>
        </Row>
        <AppText color={plain} style={styles.sentence}>
          {sentence.map((piece, index) =>
            index % 2 ? (
              <AppText color={strong} key={index} style={Fonts.Styles.Body3Bold}>
                {piece}
              </AppText>
            ) : (
              piece
            ),
          )}
        </AppText>
        <AppText color={plain} style={Fonts.Styles.Caption1}>
          {formatDay(transaction.status_updated)}
        </AppText>
      </Row>
      {receiver !== undefined && (
        <TradeDetail {...managers} rosterId={receiver} transaction={transaction} />
      )}
    </View>
  );
}

const ACTION_WIDTH = 72;
const GAP = 8;

const styles = StyleSheet.create({
  item: { gap: 6, paddingHorizontal: CARD_INSET, paddingVertical: 12 },
  line: { gap: GAP },
  action: { width: ACTION_WIDTH, gap: 4 },
  sentence: { ...Fonts.Styles.Body3, flex: 1, lineHeight: 17 },
  detail: { flexDirection: 'row', gap: GAP, marginLeft: ACTION_WIDTH + GAP },
  column: { flex: 1, gap: 2 },
  asset: { gap: 4 },
});
