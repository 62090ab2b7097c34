/*
 * Draws the season of each given team as a bar, with its average points and the accuracy of its
 * lineups. useScoredWeeks supplies the legs by week, from which both averages are computed over
 * the same span. All bars share one scale, set by the highest possible average among the teams, so
 * their lengths can be compared with each other.
 */
import { View } from 'react-native';
import { getAvgFPTS, getAvgStartSitAccuracy } from '@/rules/matchups';
import { formatPoints } from '@/rules/scoring';
import { RosterOwnersAvatar } from '@/ui/avatars';
import { FailedView, LoadingView } from '@/ui/feedback';
import { Center, Row } from '@/ui/layout';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { describeAccuracy, useScoredWeeks } from '../header/matchup_summary_start_sit_points_avg';

interface SeasonAveragesProps {
  leagueId: string;
  teams: { rosterId: number; name: string }[];
}

/** Each team's average week as a bar; a full one is what the better team could have scored. */
export function SeasonAverages({ leagueId, teams }: SeasonAveragesProps) {
  const styles = themed.useThemedStyles();
  const { legsByWeek, lastWeek, loading, hasFailed, retry } = useScoredWeeks(leagueId);
  // A failure is looked at before loading, so the retry button shows whatever the loading flag
  // says.
  if (hasFailed) return <FailedView onRetry={retry} />;
  // The spinner sits in the same card as the result, whose minimum height keeps the surroundings
  // from moving much when the figures arrive.
  if (loading) {
    return (
      <View style={styles.card}>
        <LoadingView />
      </View>
    );
  }

  const rows = teams.map((team) => {
    const { avgFpts } = getAvgFPTS(legsByWeek, team.rosterId, lastWeek);
    const { avgStartSitAccuracy: accuracy } = getAvgStartSitAccuracy(
      legsByWeek,
      team.rosterId,
      lastWeek,
    );
    // Accuracy is the share of the possible points that was scored, in percent, so dividing by it
    // gives the possible average: 90 points at 75 percent make 120. If either figure is missing or
    // 0, the average itself is used, which also avoids dividing by zero.
    return {
      ...team,
      avgFpts,
      accuracy,
      possible: avgFpts && accuracy ? (100 * avgFpts) / accuracy : avgFpts,
    };
  });
  // The value that a full bar stands for. A missing figure counts as 0, and the floor of 1 keeps
  // the division below valid before anything is scored. With 120 and 150 possible, the scale is
  // 150, and an average of 90 fills 60 percent of the track.
  const most = Math.max(1, ...rows.map(({ possible = 0 }) => possible));

  return (
    <View style={styles.card}>
      <AppText accessibilityRole="header" style={styles.title}>
        Season so far
      </AppText>
      <Row style={styles.labels}>
        <AppText style={styles.label}>AVG. FPTS</AppText>
        <AppText style={styles.label}>START & SIT ACCURACY</AppText>
      </Row>
      {rows.map(({ rosterId, name, avgFpts, accuracy, possible }) => (
        <Row key={rosterId} style={styles.team}>
          <Center style={styles.disc}>
            <RosterOwnersAvatar avatarSize={42} leagueId={leagueId} rosterId={rosterId} />
          </Center>
          <View style={styles.figures}>
            <Row style={styles.line}>
              <TightText style={styles.name}>{name}</TightText>
              <AppText style={styles.possible}>{`${formatPoints(possible)} max`}</AppText>
              <AppText style={styles.accuracy}>{describeAccuracy(accuracy)}</AppText>
            </Row>
            <View style={styles.track}>
              <View style={[styles.bar, { width: `${(100 * (avgFpts ?? 0)) / most}%` }]}>
                <AppText style={styles.average}>{formatPoints(avgFpts)}</AppText>
              </View>
            </View>
          </View>
        </Row>
      ))}
    </View>
  );
}

/**
 * The size of the disc behind an avatar. Together with GAP it also indents the labels by 46 + 10 =
 * 56 points, which puts them right above the column of names and bars.
 */
const DISC = 46;
const GAP = 10;

/**
 * The bar's minimum width leaves room for the number inside it, even at 0 percent. Very low
 * averages therefore look alike in length, and only the number tells them apart.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    width: '100%',
    maxWidth: 760,
    minHeight: 190,
    alignSelf: 'center',
    gap: 4,
    padding: 16,
    paddingBottom: 8,
  },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  labels: { justifyContent: 'space-between', paddingLeft: DISC + GAP },
  label: { ...Fonts.Styles.Overline, color: theme.secondaryText },
  team: { minHeight: 54, gap: GAP },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, backgroundColor: theme.mint },
  figures: { flex: 1, minWidth: 0, gap: 4 },
  line: { gap: 8 },
  name: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
  possible: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  accuracy: { ...Fonts.Styles.Body3Bold, color: theme.mint },
  track: { borderRadius: 10, backgroundColor: theme.gray600 },
  bar: {
    height: 20,
    minWidth: 48,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: theme.mint,
  },
  average: { ...Fonts.Styles.Body3Bold, color: theme.dark },
}));
