/*
 * Draws two cards side by side, for the highest and the lowest scorer of a weekly report. One list
 * ties each report field to its title, colour and picture, so a single loop draws both. The team
 * is looked up from the entry's roster id, and the colour of the texts follows from the card's
 * background. A report without these entries still gets both cards, with no avatar and with empty
 * names.
 */
import { View } from 'react-native';
import { weeklyReportImages } from '@/assets/catalogues/weekly_report';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import type { LolWeeklyReport } from '@/rules/reports';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AutoShrinkText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getLabelColor, useAppTheme } from '@/ui/theme';
import { ReportAvatar, ReportSection, ReportText } from '../../reports/report_parts';
import { describeTeam, formatScore } from '../../reports/report_record';

const texts = KEYS.weeklyReport.bestAndWorst;

/**
 * The literal types from "as const" let key, color and picture index the report, the theme and the
 * images with type checks. A new card needs a name that exists in all three.
 */
const CARDS = [
  { key: 'highest_scorer', title: texts.bestHeader, color: 'aqua', picture: 'best_winner' },
  { key: 'lowest_scorer', title: texts.worstHeader, color: 'salmon', picture: 'worst_team' },
] as const;

/** The week's highest and lowest score, each with its points before picks and bans. */
export function LolBestAndWorst({ report }: { report: LolWeeklyReport }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // Both scores also serve as React keys, so a changed number mounts a fresh text, which fits
  // itself to its space from the start. The "base " prefix keeps the two siblings apart when the
  // numbers are equal: 95 and "base 95".
  return (
    <View style={styles.cards}>
      {CARDS.map(({ key, title, color, picture }) => {
        // The empty object lets a missing entry be taken apart without throwing. All three values
        // are then undefined, and the score is shown as 0.00.
        const { roster_id: rosterId, points, base_points: base } = report[key] ?? {};
        // Without a roster id there is nobody to describe, so the lookup is skipped and the name
        // lines fall back to empty strings.
        const team = rosterId ? describeTeam(report, rosterId) : undefined;
        const ink = getLabelColor(theme[color]);
        return (
          <View key={key} style={styles.half}>
            <ReportSection title={localize(title).toUpperCase()}>
              <View style={[styles.card, { backgroundColor: theme[color] }]}>
                <Row style={styles.line}>
                  {team && <ReportAvatar hasRing team={team} width={32} />}
                  <View style={styles.names}>
                    <ReportText color={ink} style={styles.team}>
                      {team?.teamOrOwnerName ?? ''}
                    </ReportText>
                    <ReportText color={ink}>
                      {team?.displayName ? `@${team.displayName}` : ''}
                    </ReportText>
                  </View>
                </Row>
                <Row style={styles.line}>
                  <Picture size={isSmallScreen ? 40 : 48} source={weeklyReportImages[picture]} />
                  <FixedTextSize>
                    <View style={styles.figures}>
                      <AutoShrinkText
                        key={points}
                        style={[styles.points, isSmallScreen && styles.smaller, { color: ink }]}
                        text={formatScore(points)}
                      />
                      <AutoShrinkText
                        key={`base ${base}`}
                        leastScale={0.8}
                        style={[styles.base, isSmallScreen && styles.smallerBase, { color: ink }]}
                        text={`(${localize(KEYS.league.lol.scoring.base)}) ${formatScore(base)}`}
                      />
                    </View>
                  </FixedTextSize>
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
 * With flex 1 and minWidth 0 a long name can't make its card wider than the other one. The smaller
 * sizes, 18 for 20 and 12 for 14, work because they come after the normal style in the array,
 * where the later value wins.
 */
const themed = createThemedStyleSheet(() => ({
  cards: { flexDirection: 'row', gap: 10 },
  half: { flex: 1, minWidth: 0 },
  card: { gap: 10, padding: 10, borderRadius: 16 },
  line: { gap: 8 },
  names: { flex: 1, minWidth: 0 },
  team: { fontFamily: Fonts.INTER_BOLD, fontSize: 15, lineHeight: 20 },
  figures: { flex: 1, minWidth: 0 },
  points: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 20,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
  },
  smaller: { fontSize: 18 },
  smallerBase: { fontSize: 12 },
  base: {
    fontFamily: Fonts.INTER_REGULAR,
    fontSize: 14,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
  },
}));
