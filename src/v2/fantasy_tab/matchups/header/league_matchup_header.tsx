/*
 * Shows the card that heads a matchup, in one form for League of Legends and in another for other
 * sports. In the usual form `useMatchupFacts` finds the opponent, and a selector settles the
 * footer as a word: none, averages or plays. `renderFooter` then turns that word into a component
 * below the teams.
 */
import { View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { getRosterMatchup } from '@/state/league';
import { isFeatureEnabled } from '@/state/preference';
import { getHasStartedGamesForRound } from '@/state/score';
import { InTurn } from '@/ui/layout';
import { createThemedStyleSheet } from '@/ui/theme';
import { useLeagueSport } from '../../hooks';
import { LolMatchupHeader } from '../../lol/matchup/lol_matchup_header';
import { FooterPanel } from './footer_panel';
import { useMatchupFacts } from './matchup_facts';
import { MatchupMascots } from './matchup_mascots';
import { MatchupNotes, type MatchupNotesProps } from './matchup_notes';
import { MatchupPlayByPlayFooter } from './matchup_play_by_play_footer';
import type { MatchupSideLook } from './matchup_side';
import { MatchupSummaryStartSitPointsAvg } from './matchup_summary_start_sit_points_avg';
import { MatchupTeams } from './matchup_teams';

interface LeagueMatchupHeaderProps extends MatchupNotesProps, MatchupSideLook {
  /** Football: the season's averages before the week's games, and then their latest play. */
  showFooter?: boolean;
  /** Above the card stand the mascots that both sides have chosen for the week. */
  showMascots?: boolean;
}

/** The card that heads a matchup. Whoever shows it loads the week: `useLeagueWeek`. */
export function LeagueMatchupHeader(props: LeagueMatchupHeaderProps) {
  // The forms are components of their own, so that the hooks of the usual one don't run for League
  // of Legends.
  const isLol = isLeagueOfLegends(useLeagueSport(props.leagueId));
  return isLol ? <LolMatchupHeader {...props} /> : <UsualHeader {...props} />;
}

function UsualHeader({ showFooter, showMascots, ...props }: LeagueMatchupHeaderProps) {
  const { leagueId, week, rosterId1 } = props;
  const styles = themed.useThemedStyles();
  const { rosterId2, isMatchupComplete } = useMatchupFacts(props);
  // The result is a plain word and not an object, so that live points redraw the header through
  // this selector only when the word changes.
  const footer = useAppSelector((state) => {
    // A league that isn't in the store yet leaves `sport` undefined, and so there is no footer.
    const { sport, season } = state.league.leaguesMap[leagueId] ?? {};
    const isOn =
      showFooter && sport === 'nfl' && isFeatureEnabled('matchup_play_by_play_v2', true, state);
    if (!isOn) return undefined;
    // The points are here before the games.
    const hasBegun =
      isMatchupComplete ||
      Object.values(getRosterMatchup(state, leagueId, week, rosterId1)).some(
        (leg) => leg?.points,
      ) ||
      getHasStartedGamesForRound(state, sport, season, REGULAR_SEASON, week);
    // One sign is enough: the week is complete, either side has points other than 0, or a game of
    // the round has started. A matchup at 0 to 0 thus shows its plays as soon as a game is on.
    return hasBegun ? 'plays' : 'averages';
  });

  // Called as a function and not used as a component: it is made anew at each render, and as a
  // component it would remount the footer each time.
  const renderFooter = () => {
    // Both footers need two teams. The id is compared with undefined and not tested for truth, so
    // that 0 would still count as a roster.
    if (!footer || rosterId2 === undefined) return null;
    const matchup = { leagueId, week, rosterId1, rosterId2 };
    if (footer === 'averages') return <MatchupSummaryStartSitPointsAvg {...matchup} />;
    // Holds back only the plays, as the averages have already been returned above. Further down,
    // `InTurn` gets an empty panel as its placeholder, which keeps at least 48 of height for the
    // plays.
    if (props.isDisabled) return <FooterPanel isLoading />;
    return (
      <InTurn placeholder={<FooterPanel />}>
        <MatchupPlayByPlayFooter {...matchup} />
      </InTurn>
    );
  };

  return (
    <View>
      {showMascots && (
        <MatchupMascots leagueId={leagueId} rosterIds={[rosterId1, rosterId2]} week={week} />
      )}
      <View style={styles.card}>
        <MatchupTeams {...props} />
        {renderFooter()}
      </View>
      <MatchupNotes {...props} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: { borderRadius: 16, backgroundColor: theme.backgroundCard },
}));
