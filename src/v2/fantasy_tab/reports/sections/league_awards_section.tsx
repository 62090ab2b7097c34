/*
 * Lays out prepared award rows as cards, two to a row, and looks up each holder's name and picture
 * in the report. Which awards appear, and in what order, is settled by the caller; the section
 * skips rows with nothing in them. A card has a coloured header with the title and a body with two
 * lines, the holder's score above and the comparison below.
 */
import { StyleSheet, View } from 'react-native';
import { weeklyReportImages } from '@/assets/catalogues/weekly_report';
import { useAppSelector } from '@/core/store';
import type { WeeklyReport } from '@/rules/reports';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { FixedTextSize } from '@/ui/text';
import { ReportAvatar, ReportSection, ReportText, useReportTheme } from '../report_parts';
import { describeTeam, formatScore } from '../report_record';
import type { Award, AwardRow } from './awards';

/**
 * A gap inside a row is kept as an empty half, so a lone award stays at half width and on its own
 * side: with [undefined, award] the card stands on the right. Filtering comes first, or an empty
 * row would still take up a gap in the section.
 */
export const LeagueAwardsSection = ({
  report,
  rows,
}: {
  report: WeeklyReport;
  rows: AwardRow[];
}) => (
  <ReportSection title="LEAGUE AWARDS">
    {rows
      .filter((row) => row.some(Boolean))
      .map((row, rowIndex) => (
        <View key={rowIndex} style={styles.row}>
          {row.map((award, index) => (
            <View key={index} style={styles.fill}>
              {award && <LeagueAwardsItem award={award} report={report} />}
            </View>
          ))}
        </View>
      ))}
  </ReportSection>
);

function LeagueAwardsItem({ award, report }: { award: Award; report: WeeklyReport }) {
  const { theme, grounds } = useReportTheme();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const team = describeTeam(report, award.rosterId);
  // Lit awards take the active colour, the others the default one.
  const backgroundColor =
    theme[award.isActive ? 'weeklyReportActiveColor' : 'weeklyReportDefaultColor'];
  // The second figure is tested against undefined and not for truth, so a comparison with 0 points
  // is still written out.
  return (
    <View style={[styles.card, { backgroundColor: grounds.card }]}>
      <Row style={[styles.header, { backgroundColor }]}>
        <ReportAvatar isPersonal={award.isPersonal} team={team} width={isSmallScreen ? 32 : 36} />
        <FixedTextSize>
          <ReportText look="label" numberOfLines={3} style={[styles.fill, styles.title]}>
            {award.title}
          </ReportText>
        </FixedTextSize>
        {award.picture && (
          <Picture size={isSmallScreen ? 30 : 36} source={weeklyReportImages[award.picture]} />
        )}
      </Row>
      <View style={styles.body}>
        <Row style={styles.line}>
          <ReportText look="strong" style={styles.fill}>
            {team.ownerName}
          </ReportText>
          <ReportText look="strong">{formatScore(award.points)}</ReportText>
        </Row>
        <Row style={styles.line}>
          <ReportText isQuiet style={styles.fill}>
            {award.detail}
          </ReportText>
          {award.detailPoints !== undefined && (
            <ReportText isQuiet>{formatScore(award.detailPoints)}</ReportText>
          )}
        </Row>
      </View>
    </View>
  );
}

/**
 * Clipping the overflow cuts the header's colour to the card's round corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  fill: { flex: 1, minWidth: 0 },
  card: { borderRadius: 12, overflow: 'hidden' },
  header: { minHeight: 52, gap: 6, paddingLeft: 8, paddingRight: 4 },
  title: { lineHeight: 13 },
  body: { minHeight: 56, justifyContent: 'center', gap: 4, paddingHorizontal: 10 },
  line: { gap: 6 },
});
