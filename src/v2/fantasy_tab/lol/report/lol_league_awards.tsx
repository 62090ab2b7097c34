/*
 * Lays out award cards for matchups of the week, up to four of them. Each award names a report
 * field that holds a pair of rosters with their points. Awards without a pair, or with a roster
 * that the report has no owner for, are dropped before anything is drawn, and with none left the
 * whole section disappears. The others carry their pair along to the card, which describes both
 * sides and takes its colour from the award's tone and the current theme.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { weeklyReportImages } from '@/assets/catalogues/weekly_report';
import { KEYS, localize } from '@/core/localisation';
import type { LolWeeklyReport } from '@/rules/reports';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { createThemedStyleSheet, getLabelColor, useAppTheme, useGetTheme } from '@/ui/theme';
import { ReportAvatar, ReportSection, ReportText } from '../../reports/report_parts';
import { describeTeam, formatScore } from '../../reports/report_record';

const texts = KEYS.weeklyReport.leagueAwards;

/**
 * The cards appear in this order. Each key has to be a report field that holds a pair, and each
 * tone has to exist in both palettes below.
 */
const AWARDS = [
  { key: 'blowout', title: texts.biggestWinner, picture: 'best_winner', tone: 'blue' },
  { key: 'nailbiter', title: texts.narrowestWinner, picture: 'narrow_winner', tone: 'blue' },
  { key: 'highest_loser', title: texts.highestPointsInLoss, picture: 'highest_loser', tone: 'red' },
  { key: 'lowest_winner', title: texts.lowestPointsInWin, picture: 'lowest_winner', tone: 'blue' },
] as const;

/**
 * Indexed by the theme's name, so a theme with another name would need its own entry here.
 */
const COLORS = {
  dark: { blue: '#00BAFF', red: '#FF6086' },
  light: { blue: '#B3EAFF', red: '#FDCFDB' },
};

/** Four matchups that stand out. The first side of each is whom the award is about. */
export function LolLeagueAwards({ report }: { report: LolWeeklyReport }) {
  const styles = themed.useThemedStyles();
  const colors = COLORS[useGetTheme().name];
  const { backgroundCard } = useAppTheme();
  // Without a roster map no owner is found, so every award is dropped and the section goes too.
  const owners = report.roster_user_map ?? {};
  // Filters and maps in one go: an empty array adds nothing, an object adds one award. Both owners
  // are checked because the card names both sides. If just two of the pairs are complete, two
  // cards are drawn.
  const given = AWARDS.flatMap((award) => {
    const pair = report[award.key];
    return pair && owners[pair.roster_id_1] && owners[pair.roster_id_2] ? { ...award, pair } : [];
  });
  if (given.length === 0) return null;
  return (
    <ReportSection title={localize(texts.header).toUpperCase()}>
      <View style={styles.cards}>
        {given.map(({ key, title, picture, tone, pair }) => {
          // The points follow the same sides, so points_1 belongs to the holder even where it is
          // the lower score.
          const holder = describeTeam(report, pair.roster_id_1);
          const other = describeTeam(report, pair.roster_id_2);
          return (
            <View key={key} style={styles.card}>
              <LinearGradient colors={[colors[tone], backgroundCard]} style={styles.top}>
                <ReportText color={getLabelColor(colors[tone])} look="label" numberOfLines={2}>
                  {localize(title).toUpperCase()}
                </ReportText>
                <Row style={styles.pictures}>
                  <ReportAvatar hasRing isPersonal team={holder} width={40} />
                  <Picture size={44} source={weeklyReportImages[picture]} />
                </Row>
              </LinearGradient>
              <View style={styles.texts}>
                <Row style={styles.line}>
                  <ReportText look="strong" style={styles.name}>
                    {holder.ownerName}
                  </ReportText>
                  <ReportText look="strong">{formatScore(pair.points_1)}</ReportText>
                </Row>
                <ReportText isQuiet style={styles.other} tail={` ${formatScore(pair.points_2)}`}>
                  {`${localize(KEYS.common.vs)} ${other.ownerName}`}
                </ReportText>
              </View>
            </View>
          );
        })}
      </View>
    </ReportSection>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  // Two to a line, and a last one alone is no wider than the others.
  card: {
    width: '48%',
    flexGrow: 1,
    maxWidth: '49%',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  top: { minHeight: 84, justifyContent: 'space-between', gap: 6, padding: 10, paddingBottom: 4 },
  pictures: { justifyContent: 'space-between' },
  texts: { gap: 3, padding: 10, paddingTop: 6 },
  line: { gap: 6 },
  name: { flex: 1 },
  other: { textAlign: 'right' },
}));
