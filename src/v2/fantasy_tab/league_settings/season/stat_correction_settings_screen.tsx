/*
 * Lists, for one chosen week, the stat corrections that changed points for a league's starters.
 * The week comes from the selector in the title bar, and `useCorrections` reads that week's
 * corrections and matchups from the store and loads them when the week changes. `listCorrections`
 * then keeps the lines that count and puts the user's own starters first, and each player left
 * becomes a row. Corrections are held by sport, season and week, so leagues can share them, while
 * matchups are held for each league.
 */
import { useAppSelector } from '@/core/store';
import { CollapsingTitleScreen } from '@/navigation';
import { getAllStartersFromMatchupsInLeague, listStarters } from '@/rules/matchups';
import {
  getLeagueOwnedPlayersForRound,
  getMatchupLegs,
  getWeekStatCorrections,
  type League,
} from '@/state/league';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueValue, useMyRosterId } from '../../hooks';
import { LeagueGoneView } from '../../league_detail/league_gone_view';
import { LeagueWeekSelector } from '../../matchups/weeks/league_week_selector';
import { useSelectedWeek } from '../../matchups/weeks/week_events';
import { CorrectionLabels, CorrectionRow } from './correction_row';
import { listCorrections } from './corrections';

const TITLE = 'Stat Corrections';

/** What has been corrected in players' statistics, and what that was worth in the league. */
export function StatCorrectionSettingsScreen({ leagueId }: { leagueId: string }) {
  const league = useLeagueValue(leagueId, (held) => held);
  return league ? (
    <WeekOfCorrections league={league} />
  ) : (
    <CollapsingTitleScreen title={TITLE}>
      <LeagueGoneView />
    </CollapsingTitleScreen>
  );
}

/**
 * The data comes straight from the store, and the load adds only its state and a way to retry.
 * Both values can be undefined until the load is done.
 */
function useCorrections(league: League, week: number) {
  const { league_id: leagueId, sport, season, season_type: seasonType } = league;
  // The parts are joined in this order, so week 5 of an NFL season ends in "_5". The key must
  // match the one under which the store files the corrections.
  const corrections = useAppSelector(
    (state) => state.league.statCorrections[[sport, season, week].join('_')],
  );
  const legs = useAppSelector((state) => state.league.matchupsInLeagueMap[leagueId]?.[week]);
  // League and week are both in the key, so another week is a load of its own. Corrections already
  // held aren't asked for again, but an empty set is, as it can't be told from one that never
  // came. An empty-handed answer is turned into one with errors, so that it isn't taken for a week
  // without corrections.
  const answer = useLoadWhenMissing(`corrections/${leagueId}/${week}`, (dispatch) =>
    Promise.all([
      Object.keys(corrections ?? {}).length > 0 ||
        dispatch(getWeekStatCorrections(sport, seasonType, season, week)).then(
          (found) => found ?? { errors: ['The corrections didn’t come'] },
        ),
      // Of some weeks only the user's own matchup is held.
      dispatch(getMatchupLegs(leagueId, week, true)),
    ]),
  );
  return { ...answer, corrections, legs };
}

function WeekOfCorrections({ league }: { league: League }) {
  const styles = themed.useThemedStyles();
  const { league_id: leagueId, sport } = league;
  // Before any week is scored this gives week 1 rather than 0.
  const lastScored = Math.max(1, league.settings.last_scored_leg ?? 0);
  // The name 'stat_correction' ties this to the week selector below, which has the same `type`;
  // the two must stay equal for a choice there to arrive here.
  const week = useSelectedWeek('stat_correction', lastScored);
  const presentWeek = useAppSelector(({ sportInfo }) => sportInfo[sport]?.leg);
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  // Owners are taken from the last scored week, whichever week is chosen. They supply the owner's
  // name and the `isOwn` mark, not the order of the rows.
  const owners = useAppSelector((state) =>
    getLeagueOwnedPlayersForRound(state, leagueId, lastScored),
  );
  const myRosterId = useMyRosterId(leagueId);
  const { corrections, legs = {}, loading, hasFailed, retry } = useCorrections(league, week);

  const renderPlayers = () => {
    if (loading) return <LoadingView />;
    if (hasFailed) return <FailedView onRetry={retry} />;
    // `all` decides which players are listed, and `own` only which of them come first. Both are
    // taken from the chosen week's matchups.
    const starters = {
      all: getAllStartersFromMatchupsInLeague(legs),
      own: listStarters(legs[myRosterId ?? ''] ?? {}),
    };
    const players = listCorrections(league, corrections, starters, isSmallScreen);
    if (players.length === 0)
      return <EmptyView icon="checkmark-done" title="THERE ARE NO STAT CORRECTIONS" />;
    // Player details come with the matchups, so the maps of all teams are merged into one. A
    // player who is in none of them gets no row.
    const known = Object.assign({}, ...Object.values(legs).map((leg) => leg.player_map));
    return (
      <>
        <CorrectionLabels />
        {players.map(
          ({ playerId, lines }) =>
            known[playerId] && (
              <CorrectionRow
                isOwn={!!userId && owners[playerId]?.user_id === userId}
                isSmallScreen={isSmallScreen}
                key={playerId}
                lines={lines}
                ownerName={owners[playerId]?.display_name}
                player={known[playerId]}
                sport={sport}
              />
            ),
        )}
      </>
    );
  };

  return (
    <CollapsingTitleScreen
      rightContent={
        <LeagueWeekSelector
          disableExtraRightPadding
          displayUntilWeek={presentWeek}
          leagueId={leagueId}
          sport={sport}
          type="stat_correction"
          week={week}
        />
      }
      title={TITLE}
    >
      <AppText style={styles.note}>
        All corrections have been retroactively applied to each player's total
      </AppText>
      {renderPlayers()}
    </CollapsingTitleScreen>
  );
}

/**
 * The negative top margin pulls the note closer to the title.
 */
const themed = createThemedStyleSheet((theme) => ({
  note: {
    ...Fonts.Styles.Body2,
    margin: 16,
    marginTop: -8,
    color: theme.secondaryText,
  },
}));
