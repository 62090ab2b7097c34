/*
 * Compares two teams over the weeks scored so far, with start and sit accuracy on the outside and
 * average points in the middle of a footer that opens the matchup overview. An exported hook
 * supplies the data: it works out which scored weeks the store lacks, requests them and retries
 * after a failure. Both teams' averages are then calculated during render from the same stored
 * weeks, so they refer to the same span.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { getAvgFPTS, getAvgStartSitAccuracy } from '@/rules/matchups';
import { formatPoints } from '@/rules/scoring';
import { getMultipleMatchupLegs } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { useLoadWhenMissing, useTimeout } from '@/ui/hooks';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { RETRY_AFTER } from '../weeks/use_league_week';
import { FooterPanel, type MatchupFooterProps } from './footer_panel';

/** The league's legs of the weeks that have been scored; it fetches those that are missing, until they come. */
export function useScoredWeeks(leagueId: string) {
  const legsByWeek = useAppSelector(({ league }) => league.matchupsInLeagueMap[leagueId]);
  // Before any week is scored, or while the league is unknown, this is 0. The list of missing
  // weeks is then empty and nothing is requested.
  const lastWeek = useLeagueValue(leagueId, (league) => league?.settings.last_scored_leg ?? 0);
  // Weeks count from 1. With a last scored week of 4 and weeks 1 and 3 in the store, this gives 2
  // and 4, which are requested together.
  const missing = Array.from({ length: lastWeek }, (_, index) => index + 1).filter(
    (week) => !legsByWeek?.[week],
  );
  // The key names the league and the last scored week but not the missing weeks, so it stays the
  // same while weeks arrive and changes once another week is scored.
  const request = useLoadWhenMissing(
    `scored weeks ${leagueId} ${lastWeek}`,
    (dispatch) => dispatch(getMultipleMatchupLegs(leagueId, missing)),
    missing.length > 0,
  );
  // A delay is passed only after a failure; at other times it is null, and no retry is due.
  useTimeout(request.retry, request.hasFailed ? RETRY_AFTER : null);
  return { legsByWeek, lastWeek, ...request };
}

/**
 * Only undefined gives the dash. An accuracy of 0 is a real value and reads "0.0% avg", and 87.65
 * is cut to one decimal.
 */
export const describeAccuracy = (accuracy: number | undefined) =>
  accuracy === undefined ? '–' : `${accuracy.toFixed(1)}% avg`;

/** How two teams have done so far: their average score, and how near they came to their best. */
export function MatchupSummaryStartSitPointsAvg(matchup: MatchupFooterProps) {
  const { leagueId, rosterId1, rosterId2 } = matchup;
  const styles = themed.useThemedStyles();
  const { legsByWeek, lastWeek, loading, hasFailed, retry } = useScoredWeeks(leagueId);
  // A failure replaces the averages altogether, even if some of the weeks are stored, since they
  // would cover only part of the season. This panel gets no `onPress` of its own, so a tap on the
  // text means a retry and not the overview.
  if (hasFailed) {
    return (
      <FooterPanel>
        <Touchable hitSlop={14} onPress={retry}>
          <AppText style={styles.retry}>The averages didn’t load. Try again</AppText>
        </Touchable>
      </FooterPanel>
    );
  }

  const renderAccuracy = (rosterId: number, flip: boolean) => {
    const { avgStartSitAccuracy } = getAvgStartSitAccuracy(legsByWeek, rosterId, lastWeek);
    return (
      <View style={[styles.side, flip && styles.right]}>
        <AppText style={styles.accuracy}>{describeAccuracy(avgStartSitAccuracy)}</AppText>
        <AppText numberOfLines={1} screenShrink={1} style={styles.caption}>
          start & sit accuracy
        </AppText>
      </View>
    );
  };
  // The left number is aligned to the right and the right one keeps the default, so both sit
  // against the divider. Their minimum width keeps the divider in place when the numbers differ in
  // length.
  const renderAverage = (rosterId: number, flip: boolean) => (
    <AppText style={[styles.average, !flip && styles.leftAverage]}>
      {formatPoints(getAvgFPTS(legsByWeek, rosterId, lastWeek).avgFpts)}
    </AppText>
  );

  return (
    <FooterPanel isLoading={loading} onPress={() => navigateMain('MatchupOverviewModal', matchup)}>
      <FixedTextSize>
        {renderAccuracy(rosterId1, false)}
        <View style={styles.middle}>
          <AppText style={styles.tab}>AVG. FPTS</AppText>
          <View style={styles.averages}>
            {renderAverage(rosterId1, false)}
            <View style={styles.divider} />
            {renderAverage(rosterId2, true)}
          </View>
        </View>
        {renderAccuracy(rosterId2, true)}
      </FixedTextSize>
    </FooterPanel>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  retry: { ...Fonts.Styles.Body3Bold, color: theme.gray100 },
  side: { flex: 1, minWidth: 0 },
  right: { alignItems: 'flex-end' },
  accuracy: { ...Fonts.Styles.Caption1Bold, color: theme.mint },
  caption: { ...Fonts.Styles.Caption1, color: theme.gray300 },
  middle: { alignSelf: 'flex-start', alignItems: 'center', gap: 3, marginTop: -1 },
  tab: {
    ...Fonts.Styles.Overline,
    width: 72,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.gray300,
    backgroundColor: theme.backgroundCard,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    overflow: 'hidden',
  },
  averages: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  average: { ...Fonts.Styles.Body2Bold, minWidth: 46, color: theme.gray100 },
  leftAverage: { textAlign: 'right' },
  divider: { width: 1, height: 20, backgroundColor: theme.lavender },
}));
