/*
 * Ranks a week's teams by score and draws for each a bar of the points scored over a bar of its
 * best possible points. The matchups come from the store by league and week, while the report
 * supplies the names and avatars. All bars share one scale, the highest maximum in the league, so
 * their lengths can be compared between teams. The percentage above a bar is measured against that
 * team's own maximum instead.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getLegPoints } from '@/rules/matchups';
import { getMatchupsInLeague } from '@/state/league';
import { Row } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { clamp } from '@/utils/numbers';
import { GOLD, ReportAvatar, ReportSection, ReportText, useReportTheme } from '../report_parts';
import { describeTeam, formatScore, type ReportProps } from '../report_record';

interface TeamPerformanceSectionProps extends ReportProps {
  title: string;
  naming: 'teamName' | 'teamOrOwnerName';
}

/** In percent of the bar. Navy can be read only on the gold: after a shorter bar the text follows its track. */
const ROOM_FOR_TEXT = 48;

/**
 * A whole of zero gives 0 and not NaN or Infinity, so the widths stay valid before any points
 * exist.
 */
const percentOf = (part: number, whole: number) => (whole > 0 ? (100 * part) / whole : 0);

/** What each team scored of what its best lineup would have, the highest score first. */
export function TeamPerformanceSection(props: TeamPerformanceSectionProps) {
  const { leagueId, report, title, naming } = props;
  const { theme, grounds } = useReportTheme();
  const { dark } = useAppTheme();
  const legs = useAppSelector((state) => getMatchupsInLeague(state, leagueId, report.week ?? 0));
  // Sorted as a copy, since sort works in place and would reorder the array that came from the
  // store. Equal scores fall back to the lower roster id, which keeps their order stable.
  const ranked = [...legs].sort(
    (one, other) => getLegPoints(other) - getLegPoints(one) || one.roster_id - other.roster_id,
  );
  // The leading 0 covers a week without matchups, where Math.max of nothing would be -Infinity.
  const topMaxPoints = Math.max(0, ...legs.map((leg) => leg.max_points ?? 0));
  // The clamp keeps a bar inside its box even if a score exceeds the highest maximum.
  const widthOf = (points: number) => `${clamp(percentOf(points, topMaxPoints), 0, 100)}%` as const;

  return (
    <ReportSection title={title}>
      {ranked.map((leg, index) => {
        const [points, maximum] = [leg.points ?? 0, leg.max_points ?? 0];
        const team = describeTeam(report, leg.roster_id);
        // With a top maximum of 150, 60 points fill 40% of the bar, less than 48, so the text
        // leaves the gold; 90 points fill 60% and keep it.
        const isShort = percentOf(points, topMaxPoints) < ROOM_FOR_TEXT;
        // Where a short bar's text begins. After the track if at least 48% of the width is left
        // there: a maximum of 70 out of 150 ends at 46.7%, and the text starts there. A maximum of
        // 100 ends at 66.7%, too far right, so the text starts on the track, where the gold ends.
        const textStart = percentOf(maximum, topMaxPoints) > 100 - ROOM_FOR_TEXT ? points : maximum;
        return (
          <Row key={leg.roster_id} style={styles.row} testID="performance">
            <ReportText isQuiet look="name" style={styles.place}>
              {index + 1}
            </ReportText>
            <ReportAvatar hasRing team={team} width={40} />
            <View style={styles.figures}>
              <Row style={styles.line}>
                <ReportText look="strong" style={styles.name}>
                  {team[naming]}
                </ReportText>
                <ReportText color={GOLD} look="strong">
                  {maximum ? `${percentOf(points, maximum).toFixed(1)}%` : '0%'}
                </ReportText>
              </Row>
              <View style={styles.bar}>
                <View
                  style={[
                    styles.layer,
                    { width: widthOf(maximum), backgroundColor: grounds.track },
                  ]}
                />
                <View style={[styles.layer, styles.scored, { width: widthOf(points) }]} />
                <ReportText
                  color={isShort ? theme.primaryTextColor : dark}
                  look="smallStrong"
                  style={[styles.scores, isShort && { marginLeft: widthOf(textStart) }]}
                >
                  {`${formatScore(points)} of ${formatScore(maximum)} MAX`}
                </ReportText>
              </View>
            </View>
          </Row>
        );
      })}
    </ReportSection>
  );
}

/**
 * The two layers are absolute and start at the same left edge, so the gold lies over the track;
 * the text comes last and stays in the flow, centered on the bar's height.
 */
const styles = StyleSheet.create({
  row: { minHeight: 50, gap: 8 },
  place: { width: 22, textAlign: 'center' },
  figures: { flex: 1, minWidth: 0, gap: 4 },
  line: { gap: 8 },
  name: { flex: 1 },
  bar: { height: 18, justifyContent: 'center' },
  layer: { position: 'absolute', top: 0, bottom: 0, left: 0, borderRadius: 9 },
  scored: { backgroundColor: GOLD },
  scores: { paddingLeft: 8 },
});
