/*
 * Draws two boxes side by side, the week's highest scorer and its lowest. Both come from one table
 * of report keys, titles and pictures, and differ only in those and in the background. Names and
 * avatars are looked up in the report's own user map.
 */
import { StyleSheet, View } from 'react-native';
import { weeklyReportImages } from '@/assets/catalogues/weekly_report';
import type { WeeklyReport } from '@/rules/reports';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { ReportAvatar, ReportSection, ReportText, useReportTheme } from '../report_parts';
import { describeTeam, formatScore } from '../report_record';

const BOXES = [
  { key: 'highest_scorer', title: 'BEST TEAM', picture: 'best_winner', isActive: true },
  { key: 'lowest_scorer', title: 'WORST TEAM', picture: 'worst_team', isActive: false },
] as const;

export function BestWorstTeamSection({ report }: { report: WeeklyReport }) {
  const { theme, grounds } = useReportTheme();
  return (
    <View style={styles.boxes}>
      {BOXES.map(({ key, title, picture, isActive }) => {
        // A report without this entry still gets its box: there is no avatar, a dash stands for
        // the name, and the score is formatted from 0. The two halves therefore stay in place
        // whatever the report holds.
        const { roster_id: rosterId, points } = report[key] ?? {};
        const team = rosterId ? describeTeam(report, rosterId) : undefined;
        const backgroundColor = isActive ? theme.weeklyReportActiveColor : grounds.box;
        return (
          <View key={key} style={styles.half}>
            <ReportSection title={title}>
              <View style={[styles.box, { backgroundColor }]}>
                {team && <ReportAvatar team={team} width={44} />}
                <View>
                  <ReportText look="name">{team?.teamName ?? '–'}</ReportText>
                  {!!team?.displayName && <ReportText>{`@${team.displayName}`}</ReportText>}
                </View>
                <Row style={styles.result}>
                  <ReportText look="score">{formatScore(points)}</ReportText>
                  <Picture size={46} source={weeklyReportImages[picture]} />
                </Row>
              </View>
            </ReportSection>
          </View>
        );
      })}
    </View>
  );
}

/**
 * A minimum width of 0 lets a long name shrink inside its half, and the automatic top margin
 * pushes the score to the bottom of the box.
 */
const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: 8 },
  half: { flex: 1, minWidth: 0 },
  box: { minHeight: 156, gap: 6, padding: 12, paddingBottom: 8, borderRadius: 12 },
  result: { justifyContent: 'space-between', marginTop: 'auto' },
});
