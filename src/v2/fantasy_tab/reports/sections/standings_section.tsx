/*
 * Draws the report's standings as rows of rank, avatar, names, record, and points for and against.
 * The rows keep the order of the report, and a row's index is its rank; last week's ranks, looked
 * up by roster id, give the movement beside it. RecordLine turns an entry's wins, losses, ties and
 * streak into one line, and is exported for use elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { StandingsEntry } from '@/rules/reports';
import { getFormattedTeamRecord } from '@/rules/teams';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { useAppTheme, useGetTheme } from '@/ui/theme';
import { RankChange } from '../../standings/rank_change';
import { useLastWeekRanks } from '../../standings/standings_race';
import { ReportAvatar, ReportSection, ReportText } from '../report_parts';
import { describeTeam, formatScore, type ReportProps } from '../report_record';

/** The table as it stood after the week, with the places won and lost in it. */
export function StandingsSection({ leagueId, report }: ReportProps) {
  const { borderColor } = useGetTheme();
  // Narrows the two point columns and the avatars, which leaves more width for the team names.
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const lastWeekRanks = useLastWeekRanks(leagueId, report.week);
  // Shared by the PF and PA labels and by the figures in the rows. The labels are pushed to the
  // right edge, so equal widths are what keeps each one above its own figures.
  const column = [styles.column, { width: isSmallScreen ? 54 : 60 }];

  return (
    <ReportSection title="STANDINGS">
      <View>
        <Row style={styles.labels}>
          {['PF', 'PA'].map((label) => (
            <ReportText isQuiet key={label} look="label" style={column}>
              {label}
            </ReportText>
          ))}
        </Row>
        {report.standings?.map((entry, index) => {
          // Nothing is sorted here: the standings must arrive best first. A change of last rank
          // minus this one is positive for a climb, so fifth to third gives 2. A team without a
          // rank from last week is measured against its present one, which gives 0.
          const rank = index + 1;
          const team = describeTeam(report, entry.roster_id);
          // The dividing line belongs to the figures and not to the whole row, so it doesn't run
          // under the rank and the avatar. The first row has none.
          return (
            <Row key={entry.roster_id} style={styles.row} testID="standing">
              <View style={styles.rank}>
                <ReportText look="name">{rank}</ReportText>
                <RankChange change={(lastWeekRanks[entry.roster_id] ?? rank) - rank} />
              </View>
              <ReportAvatar team={team} width={isSmallScreen ? 32 : 40} />
              <Row style={[styles.figures, index > 0 && { borderTopWidth: 1, borderColor }]}>
                <View style={styles.team}>
                  <ReportText look="strong" numberOfLines={2}>
                    {team.teamName}
                  </ReportText>
                  {team.hasOwner && !!team.displayName && (
                    <ReportText isQuiet look="small">{`@${team.displayName}`}</ReportText>
                  )}
                  <RecordLine entry={entry} />
                </View>
                <ReportText style={column}>{formatScore(entry.points)}</ReportText>
                <ReportText isQuiet style={column}>
                  {formatScore(entry.points_against)}
                </ReportText>
              </Row>
            </Row>
          );
        })}
      </View>
    </ReportSection>
  );
}

/** "7-3 (▲3W)". */
export function RecordLine({ entry: { wins, losses, ties, streak } }: { entry: StandingsEntry }) {
  const { mint, salmon } = useAppTheme();
  // Ties are left out while they are zero, so 7 wins and 3 losses read "7-3".
  const record = getFormattedTeamRecord(wins, losses, ties, { hideZeroTies: true });
  // Only the last letter counts: "3W" gets a mint caret up, any other ending a salmon caret down.
  const isWinning = streak?.endsWith('W');
  // The caret is an icon between two texts, so the parentheses are split: the first text ends with
  // "(" and the last closes it. Without a streak both go, along with the caret, and the record
  // stands alone.
  return (
    <Row>
      <ReportText isQuiet look="small">
        {streak ? `${record} (` : record}
      </ReportText>
      {!!streak && (
        <>
          <Icon
            color={isWinning ? mint : salmon}
            name={isWinning ? 'caret-up' : 'caret-down'}
            size={10}
          />
          <ReportText isQuiet look="small">{`${streak})`}</ReportText>
        </>
      )}
    </Row>
  );
}

/**
 * The zero minimum width lets a long team name wrap or shrink instead of pushing the point columns
 * out of the row.
 */
const styles = StyleSheet.create({
  labels: { justifyContent: 'flex-end' },
  column: { textAlign: 'right' },
  row: { gap: 8 },
  rank: { width: 22, alignItems: 'center' },
  figures: { flex: 1, minHeight: 68, paddingVertical: 6 },
  team: { flex: 1, minWidth: 0, gap: 2 },
});
