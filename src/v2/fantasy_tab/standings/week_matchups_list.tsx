/*
 * Draws one week's matchups by passing its props on to LeagueMatchups, and hands it a banner with
 * the league median when the league's setting asks for it. The banner works its number out from
 * the store through a selector, so it follows the scores as they change.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { LEAGUE_STATUS } from '@/constants/league';
import { useAppSelector } from '@/core/store';
import { calculateLeagueAverage } from '@/rules/matchups';
import { getMatchupsInLeague } from '@/state/league';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueValue } from '../hooks';
import { LeagueMatchups } from '../matchups/league_matchups';
import { canAddUpWeek } from '../matchups/totals/matchup_totals';

interface WeekMatchupsListProps {
  leagueId: string;
  sport: string;
  week: number;
}

/** A week's matchups; where teams also play against the median, under a banner that names it. */
export function WeekMatchupsList(props: WeekMatchupsListProps) {
  // A league not in the store yet gives false, so the banner appears only once its settings are
  // known. A league in the postseason gets none, whatever the setting says.
  const hasMedian = useLeagueValue(
    props.leagueId,
    (league) =>
      !!league?.settings.league_average_match && league.status !== LEAGUE_STATUS.POST_SEASON,
  );
  return <LeagueMatchups {...props} banner={hasMedian && <LeagueMedianBanner {...props} />} />;
}

function LeagueMedianBanner({ leagueId, week }: WeekMatchupsListProps) {
  const styles = themed.useThemedStyles();
  // The check comes first, so the average is worked out only for a week that can be added up.
  // Until then the title reads "League Median: -" rather than showing a number from partial data.
  const median = useAppSelector((state) =>
    canAddUpWeek(state, leagueId, week)
      ? calculateLeagueAverage(
          state.league.leaguesMap[leagueId],
          week,
          getMatchupsInLeague(state, leagueId, week),
          state.player.scoreAndProjectionMap,
        )
      : '-',
  );
  return (
    <Row style={styles.banner}>
      <Picture size={40} source={AppImages.matchup_extra} />
      <View style={styles.texts}>
        <AppText style={styles.title}>{`League Median: ${median}`}</AppText>
        <AppText style={styles.explanation}>
          Win an extra matchup by scoring higher than league median.
        </AppText>
      </View>
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  banner: { gap: 12, padding: 12, borderRadius: 16, backgroundColor: theme.backgroundCard },
  texts: { flex: 1, gap: 2 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  explanation: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
}));
