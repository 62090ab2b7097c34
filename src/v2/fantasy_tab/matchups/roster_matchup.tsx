/*
 * Shows one team's matchup of a week and picks what to draw when there is none. The hooks load the
 * week, listen to live scores and find the opponent; then the cases are tried in order: pending
 * matchups, the playoff bracket, a missing week, and last the matchup itself. The order matters,
 * as each later case relies on the earlier ones having returned. In the last case the card or the
 * swiper stands over rows that suit the sport and the league's kind.
 */
import { StyleSheet, View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { useScoreListener } from '@/features/scores/live/use_score_listener';
import { showMascotsForLeague } from '@/state/league';
import { RetryNotice } from '@/ui/feedback';
import { useLeagueSport, useLeagueValue } from '../hooks';
import { LolCardsLoading } from '../lol/matchup/lol_cards_loading';
import { LolMatchupPositionRows } from '../lol/matchup/lol_matchup_position_rows';
import { PlayoffBracket } from '../playoffs/playoff_bracket';
import { LeagueMatchupHeader } from './header/league_matchup_header';
import { useMatchupFacts } from './header/matchup_facts';
import { LeagueMatchupPlayoffBracketWithSquad } from './league_matchup_playoff_bracket_with_squad';
import { MatchupSwiper } from './matchup_swiper';
import { BestballRows } from './rows/bestball_rows';
import { LineupRows } from './rows/lineup_rows';
import { LeagueWeekSelector } from './weeks/league_week_selector';
import { MissingWeek } from './weeks/missing_week';
import { PendingMatchupsNote, useAreMatchupsPending } from './weeks/pending_matchups_note';
import { useLeagueWeek } from './weeks/use_league_week';
import { useMatchupRosterIds } from './weeks/use_matchup_roster_ids';

interface RosterMatchupProps {
  leagueId: string;
  week: number;
  /** The team on the left; without one, that of the week's first matchup. */
  rosterId1?: number;
  /**
   * Also decides which bracket is shown in a playoff week without a matchup.
   */
  isShowWeekSelector?: boolean;
  hideTooltips?: boolean;
  /** The cards of all matchups in place of this one's; the host hands the chosen team back. */
  showSwiper?: boolean;
  onChangeRosterId?: (rosterId: number) => void;
}

/** One matchup of a week, live: its card, and under it both teams slot by slot. It doesn't scroll. */
export function RosterMatchup(props: RosterMatchupProps) {
  const { leagueId, week, hideTooltips, onChangeRosterId } = props;
  const sport = useLeagueSport(leagueId);
  const isBestball = useLeagueValue(leagueId, (league) => !!league?.settings.best_ball);
  const UsualRows = isBestball ? BestballRows : LineupRows;
  const isLol = isLeagueOfLegends(sport);
  // The sport outranks the league's kind: a League of Legends league gets its own rows even if it
  // is best ball.
  const Rows = isLol ? LolMatchupPositionRows : UsualRows;
  const load = useLeagueWeek(leagueId, week);
  const isLoading = load.status === 'loading';
  // This and the other hooks stand above the first return, since React needs them to run in the
  // same order at each render.
  useScoreListener(sport, { dispatchToStore: true });
  const showMascots = useAppSelector((state) =>
    showMascotsForLeague(state, leagueId, state.auth.user?.user_id),
  );
  const isPending = useAreMatchupsPending(leagueId, week);
  // A start week of 0 or none becomes Infinity, so no week counts as a playoff week; with a plain
  // 0 every week would. With a start of 15, week 14 is false and week 15 true.
  const isPlayoffWeek = useLeagueValue(
    leagueId,
    (league) => week >= (league?.settings.playoff_week_start || Infinity),
  );
  // With no matchups in the week the id falls back to 0, which is falsy and so also tells the
  // bracket check below that nothing was found.
  const [firstId = 0] = useMatchupRosterIds(leagueId, week);
  const { rosterId1 = firstId } = props;
  // hasLeg tells whether the team has a matchup in this week, and the cases below turn on it.
  const { hasLeg, rosterId2 } = useMatchupFacts({ leagueId, week, rosterId1 });

  // Built once and placed by each case: above the notes when there is no matchup, or handed to the
  // rows, which place it themselves. Before the sport is known there is no selector.
  const weekSelector = props.isShowWeekSelector && sport && (
    <LeagueWeekSelector
      disableExtraRightPadding
      leagueId={leagueId}
      sport={sport}
      type="matchup"
      week={week}
    />
  );

  // Without a matchup too, the user must find the way to another week.
  if (isPending) {
    return (
      <View>
        {weekSelector}
        <PendingMatchupsNote />
      </View>
    );
  }
  // The playoffs go on without a team that is out of them, or that has a week off.
  if (
    sport &&
    !hasLeg &&
    isPlayoffWeek &&
    props.rosterId1 &&
    (firstId || load.status === 'ready')
  ) {
    // Reached only for a team the caller named, and only once the week has matchups or has
    // finished loading. Before that a missing leg may just not have arrived, and the bracket would
    // flash up too early.
    return (
      <View style={styles.bracket}>
        {props.isShowWeekSelector ? (
          <LeagueMatchupPlayoffBracketWithSquad leagueId={leagueId} week={week} sport={sport} />
        ) : (
          <PlayoffBracket highlightWeek={week} leagueId={leagueId} />
        )}
      </View>
    );
  }
  if (!sport || !hasLeg) {
    // The load is spread into the notice, so it can tell a week still loading from one that
    // failed. League of Legends shows placeholder cards while it loads.
    return (
      <View>
        {weekSelector}
        {isLol && isLoading ? (
          <View style={styles.card}>
            <LolCardsLoading isMatchup />
          </View>
        ) : (
          <MissingWeek {...load} />
        )}
      </View>
    );
  }

  const matchup = { leagueId, week, rosterId1 };
  // From here on the sport is known and the team has a leg. A failed load adds a notice with a
  // retry but leaves the rows standing with what the store holds. The swiper is keyed by week, so
  // another week mounts a fresh one instead of carrying over its state.
  return (
    <View>
      {props.showSwiper ? (
        <MatchupSwiper
          leagueId={leagueId}
          week={week}
          showMascots={showMascots}
          onChangeRosterId={onChangeRosterId}
          key={week}
          rosterId={rosterId1}
        />
      ) : (
        <View style={styles.card}>
          <LeagueMatchupHeader
            {...matchup}
            showMascots={showMascots}
            showFooter
            showMaxPoints
            showYetToPlay
          />
        </View>
      )}
      {load.status === 'failed' && (
        <RetryNotice onPress={load.reload} text={localize(KEYS.roster.scoresFailed)} />
      )}
      <Rows
        {...matchup}
        rosterId2={rosterId2}
        hideTooltips={hideTooltips}
        isAwaited={load.isAwaited}
        isLoading={isLoading}
        weekSelector={weekSelector}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, paddingTop: 12 },
  bracket: { paddingHorizontal: 16, paddingTop: 12 },
});
