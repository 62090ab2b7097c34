/*
 * Renders the two-team header over a seeded world and the app's own store, and checks the texts
 * that reach the screen. Both tests open the same league through one helper and look at week 4.
 * The first loads no scores, the second fetches them before it renders.
 */
import { seedLolLeagues } from '@sandbox/leagues/seeds';
import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { formatPoints } from '@/rules/scoring';
import { getLeague, getLeagueDetail, getMyRosterId, getRosterMatchup } from '@/state/league';
import { batchGetScoresByWeek } from '@/state/score';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { LolMatchupHeader } from './lol_matchup_header';

const session = liveSession();
const { dispatch, getState } = appStore;

/**
 * Seeds first, since the league is then looked up in the session's world, and loads the league
 * before the detail of week 4, the week that both tests render.
 */
async function openLeague() {
  seedLolLeagues(session.world);
  const { league } = [...session.world.leagues.values()].find(
    (state) => state.league.name === 'Back Porch Rift',
  )!;
  const { league_id: leagueId, sport } = league;
  await dispatch(getLeague(leagueId, true));
  await dispatch(getLeagueDetail(leagueId, [4], false, sport));
  return { league, leagueId, rosterId1: getMyRosterId(getState(), leagueId)! };
}

it('shows both teams with the server’s points, as long as there are no statistics', async () => {
  const { leagueId, rosterId1 } = await openLeague();
  const { leg, opponentLeg } = getRosterMatchup(getState(), leagueId, 4, rosterId1);

  await renderScreen(<LolMatchupHeader leagueId={leagueId} rosterId1={rosterId1} week={4} />);
  screen.getByText('Ward Games');
  screen.getByText('Minion Wave');
  // getByText throws on no match and also on two, so this needs the two teams' points to differ
  // once formatted.
  for (const { points } of [leg!, opponentLeg!]) screen.getByText(formatPoints(points!));
  // Those before picks and bans aren't known yet.
  expect(screen.getAllByText('-')).toHaveLength(2);
});

it('counts the matches that are still open in the league’s own split, and in no later one', async () => {
  const { league, leagueId, rosterId1 } = await openLeague();
  await dispatch(batchGetScoresByWeek(league.sport, 'regular', league.season, 4));
  await renderScreen(<LolMatchupHeader leagueId={leagueId} rosterId1={rosterId1} week={4} />);
  expect((await screen.findAllByText(/^yet to play/)).length).toBeGreaterThan(0);

  // This changes the seeded league itself, so the store learns of the new season only through the
  // fetch that follows.
  league.season = '2020-spring';
  await act(() => dispatch(getLeague(leagueId, true)));
  await waitFor(() => expect(screen.queryAllByText(/^yet to play/)).toHaveLength(0));
});
