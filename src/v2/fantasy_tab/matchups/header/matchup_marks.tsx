/*
 * Shows a team's marks beside each other: one for beating the league's median and a trophy for its
 * matchup. One selector works out both flags, and the shallow comparison redraws the marks only
 * when a flag changes. The trophy goes by the points as they stand, so whoever shows it has to
 * wait for the week's end.
 */
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { useAppSelectorShallowEqual } from '@/core/store';
import { calculateLeagueAverage, getLegPoints } from '@/rules/matchups';
import { getMatchupsInLeague, getRosterMatchup, type Matchup } from '@/state/league';
import { Picture } from '@/ui/images';
import { canAddUpWeek } from '../totals/matchup_totals';

interface MatchupMarksProps {
  leagueId: string;
  week: number;
  rosterId: number;
  /** Those of a schedule, in place of the week's. */
  leg?: Matchup;
  opponentLeg?: Matchup;
  flip?: boolean;
}

/** What a team has won in a finished week: its matchup, and the one against the league's median. */
export function MatchupMarks({ leagueId, week, rosterId, flip, ...given }: MatchupMarksProps) {
  const { isWinner, hasBeatenMedian } = useAppSelectorShallowEqual((state) => {
    const league = state.league.leaguesMap[leagueId];
    // A leg that is handed in brings its own opponent, even a missing one; the store is asked only
    // without it.
    const { leg, opponentLeg } = given.leg
      ? given
      : getRosterMatchup(state, leagueId, week, rosterId);
    const {
      playoff_week_start: start,
      playoff_round_type,
      league_average_match,
    } = league?.settings ?? {};
    // With a start of 15, week 14 is outside the playoffs and week 15 inside. A start of 0 or none
    // means no playoffs.
    const isInPlayoffs = !!start && week >= start;
    const points = getLegPoints(leg);
    const legs = getMatchupsInLeague(state, leagueId, week);
    // A function, so that the average is worked out only after the cheaper tests before it have
    // passed.
    const getMedian = () =>
      Number(calculateLeagueAverage(league, week, legs, state.player.scoreAndProjectionMap));
    // Both comparisons are strict: a tie gives neither side a trophy, and a team exactly on the
    // median gets no mark. In the playoffs a `playoff_round_type` other than 0 withholds the
    // trophy. Legs from a schedule are left out of the median.
    return {
      // One week of two decides nothing.
      isWinner:
        !!opponentLeg &&
        points > getLegPoints(opponentLeg) &&
        !(isInPlayoffs && playoff_round_type),
      hasBeatenMedian:
        !!league_average_match &&
        !given.leg &&
        canAddUpWeek(state, leagueId, week) &&
        points > getMedian(),
    };
  });
  return (
    <View style={[styles.marks, flip && styles.flipped]}>
      {hasBeatenMedian && (
        <View accessible aria-label="Beat the league median" role="img">
          <Picture source={AppImages.matchup_extra} style={styles.mark} />
        </View>
      )}
      {isWinner && (
        <View accessible aria-label="Winner" role="img">
          <Picture source={AppImages.matchup_trophy} style={styles.mark} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', gap: 5 },
  flipped: { flexDirection: 'row-reverse' },
  mark: { width: 16, height: 16 },
});
