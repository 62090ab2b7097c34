import { View } from 'react-native';
import { TRANSACTION_STATUS, WAIVER_CLAIM_FAILED_NOTES_DEFAULT } from '@/constants/league';
import { KEYS, localize } from '@/core/localisation';
import { getAddsDropsByRoster } from '@/rules/trades';
import type { Transaction } from '@/state/league';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useOwnerName } from '../rosters/use_owner_name';
import { PickMoveChip, PlayerMoveChip } from './move_chips';
import { type TransactionItemProps, TransactionMeta } from './transaction_meta';

/** What a transaction is called once it is complete. */
const LABELS: Partial<Record<Transaction['type'], (transaction: Transaction) => string>> = {
  commissioner: () => 'COMMISSIONER ACTION',
  free_agent: () => localize(KEYS.leagueTransactions.meta.freeAgency),
  waiver: ({ settings }) =>
    settings?.waiver_bid === undefined ? 'WAIVER' : `WAIVER ($${settings.waiver_bid})`,
};

/** A pickup, a decided claim or a commissioner's move: for each team, who came and who left. */
export function RosterMovesItem(props: TransactionItemProps) {
  const styles = themed.useThemedStyles();
  const { roster_ids: rosterIds, status, metadata } = props.transaction;
  const reason = status === TRANSACTION_STATUS.FAILED ? metadata?.notes : undefined;
  return (
    <View style={styles.teams}>
      {rosterIds?.map((rosterId) => (
        <TeamMoves {...props} key={rosterId} rosterId={rosterId} />
      ))}
      {!!reason && reason !== WAIVER_CLAIM_FAILED_NOTES_DEFAULT && (
        <AppText style={styles.reason}>{reason}</AppText>
      )}
    </View>
  );
}

function TeamMoves({ rosterId, ...props }: TransactionItemProps & { rosterId: number }) {
  const { transaction, sport } = props;
  const { league_id: leagueId, type, status, player_map: players } = transaction;
  const styles = themed.useThemedStyles();
  const owner = useOwnerName(leagueId, rosterId);
  const moves = getAddsDropsByRoster(transaction)[rosterId];
  const label = status === TRANSACTION_STATUS.COMPLETE ? LABELS[type]?.(transaction) : undefined;

  const renderChips = (move: 'adds' | 'drops') =>
    moves?.[move].map(
      (id) =>
        players?.[id] && (
          <PlayerMoveChip
            key={id}
            leagueId={leagueId}
            move={move}
            player={players[id]}
            sport={sport}
          />
        ),
    );

  return (
    <View style={styles.team}>
      <TransactionMeta {...props} label={label} owner={owner} />
      <View style={styles.chips}>
        {renderChips('adds')}
        {renderChips('drops')}
        {transaction.draft_picks?.map((pick) => (
          <PickMoveChip key={pick} leagueId={leagueId} pickTradeFormat={pick} rosterId={rosterId} />
        ))}
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  teams: { gap: 12 },
  team: { gap: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  reason: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
