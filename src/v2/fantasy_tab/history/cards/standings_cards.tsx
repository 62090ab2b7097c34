/*
 * Builds two cards with a standings table. `StandingsCard` sorts the rows it is given and labels
 * them by roster, and with no rows it draws shimmering bars in the same columns.
 * `ManualStandingsCard` shows typed rows in the order they were typed, under plain names, and
 * disappears when there are none. Both write records through `getHistoryRecord`, which the podium
 * cards import too.
 */
import { StyleSheet, View } from 'react-native';
import {
  getWinPercentText,
  type HistoryStandingRow,
  type ManualStanding,
  sortHistoryStandings,
} from '@/rules/history';
import { formatPoints } from '@/rules/scoring';
import { getFormattedTeamRecord } from '@/rules/teams';
import { Row } from '@/ui/layout';
import { ShimmerPlaceholder as Bar } from '@/ui/loading';
import { TightText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { HistoryCard } from './history_card';
import { HistoryOwnerLabel } from './history_owner_label';
import { type Column, HistoryTable } from './history_table';

const SEASON_TITLE = 'REGULAR SEASON STANDINGS';

/**
 * The default `{}` lets a caller pass the result of a search that found no row: the three counts
 * are then undefined instead of the destructuring throwing.
 */
export const getHistoryRecord = ({ wins, losses, ties }: ManualStanding = {}) =>
  getFormattedTeamRecord(wins, losses, ties, { hideZeroTies: true });

const COLUMNS: Column<HistoryStandingRow>[] = [
  { label: 'WIN%', width: 36, read: getWinPercentText },
  { label: 'PF', width: 52, read: ({ fpts }) => formatPoints(fpts ?? 0) },
  { label: 'PA', width: 52, read: ({ fpts_against }) => formatPoints(fpts_against ?? 0) },
  { label: 'TRANS', width: 39, read: ({ total_transactions }) => total_transactions },
  { label: 'MSGS', width: 35, read: ({ total_messages }) => total_messages },
];

/**
 * Spreading each column keeps its label and width, so the header does not shift when the real rows
 * replace the bars. A 52 wide column gets a 37 wide bar, a 36 wide one gets 28.
 */
const PLACEHOLDER_COLUMNS = COLUMNS.map((column) => ({
  ...column,
  read: () => <Bar borderRadius={4} height={8} width={column.width > 50 ? 37 : 28} />,
}));

const renderPlaceholderName = () => (
  <Row style={styles.placeholder}>
    <Bar borderRadius={12} height={24} width={24} />
    <View style={styles.placeholder}>
      <Bar borderRadius={5} height={10} width={73} />
      <Bar borderRadius={4} height={8} width={32} />
    </View>
  </Row>
);

interface StandingsCardProps {
  leagueId: string;
  isOverall?: boolean;
  standings?: readonly HistoryStandingRow[];
}

/** The table of a season that was played here, or of them all. */
export function StandingsCard({ leagueId, isOverall, standings = [] }: StandingsCardProps) {
  // Sets how many placeholder rows are drawn. While the league is not in the store this is 0, and
  // the placeholder table has no rows.
  const teamCount = useLeagueValue(leagueId, (league) => league?.settings.num_teams ?? 0);
  return (
    <HistoryCard title={isOverall ? 'ALL TIME STANDINGS' : SEASON_TITLE}>
      {standings.length > 0 ? (
        <HistoryTable
          columns={COLUMNS}
          entries={sortHistoryStandings(standings)}
          renderName={(row) => (
            <HistoryOwnerLabel
              descriptionText={getHistoryRecord(row)}
              leagueId={leagueId}
              rosterId={row.roster_id}
            />
          )}
        />
      ) : (
        <HistoryTable
          columns={PLACEHOLDER_COLUMNS}
          entries={Array.from({ length: teamCount })}
          renderName={renderPlaceholderName}
        />
      )}
    </HistoryCard>
  );
}

/** Half a record says nothing. */
const whenWhole = (write: (row: ManualStanding) => string) => (row: ManualStanding) =>
  typeof row.wins === 'number' && typeof row.losses === 'number' ? write(row) : '';

/**
 * A row with 7 wins and null losses leaves both cells empty, while 0 and 0 are numbers and are
 * written. Missing ties do not blank a row.
 */
const MANUAL_COLUMNS: Column<ManualStanding>[] = [
  { label: 'RECORD', width: 64, read: whenWhole(getHistoryRecord) },
  { label: 'WIN%', width: 48, read: whenWhole(getWinPercentText) },
];

export function ManualStandingsCard({
  standings,
}: {
  standings?: readonly ManualStanding[] | null;
}) {
  const { primaryText } = useAppTheme();
  // Null, undefined and an empty list all remove the whole card. There is no placeholder here,
  // unlike in `StandingsCard`.
  if (!standings?.length) return null;
  return (
    <HistoryCard title={SEASON_TITLE}>
      <HistoryTable
        columns={MANUAL_COLUMNS}
        entries={standings}
        renderName={({ name }) => (
          <TightText color={primaryText} style={Fonts.Styles.Body2Bold}>
            {name ?? ''}
          </TightText>
        )}
      />
    </HistoryCard>
  );
}

const styles = StyleSheet.create({ placeholder: { gap: 6 } });
