/*
 * Renders the research stack within a live test session and checks the stepping through weeks, the
 * projected game beside past ones, the use of last season's figures and the retry after a failure.
 * The last test calls getChartScale directly. getProps fills the store with players, so it comes
 * before rendering.
 */
import { seasonOf } from '@sandbox/sport/sports';
import { screen, waitFor, within } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { calcScore } from '@/rules/scoring';
import { getPlayerSeasonKey, loadPlayerDatabase, type PlayerStatLine } from '@/state/player';
import { simulateSportInfo } from '@/state/sport_info';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { getChartScale } from './chart_scale';
import { NbaPlayerResearch } from './nba_player_research';

const session = liveSession();
const { dispatch, getState } = appStore;

/**
 * The player is searched for in the store, so the database must be loaded first. A years_exp of 0
 * counts as none, which passes over players in their first year.
 */
async function getProps() {
  const { league_id: leagueId, season } = findLeague('Hardwood Social');
  await dispatch(loadPlayerDatabase('nba'));
  const player = Object.values(getState().player.playerInfoMap.nba).find(
    ({ position, years_exp: years, injury_status: injury }) =>
      position === 'PG' && years && !injury,
  )!;
  const { player_id: playerId, team } = player;
  return { leagueId, season, sport: 'nba', player, playerId, team: team!, week: 3 };
}

it("steps through the weeks, and explains a game's points by the league's scoring", async () => {
  const props = await getProps();
  renderScreen(<NbaPlayerResearch {...props} />);
  await screen.findByText('OPPONENT DEFENSIVE RANKINGS');
  await screen.findByLabelText(/^MON \d+\.\d, TUE/);
  screen.getByText('VS. PG');

  await pressWhenShown(/next week/i);
  // One step on from week 3 is week 4, whose lines are read here once the screen has loaded them.
  const weeks = getState().player.playerStats[getPlayerSeasonKey(props.playerId, props.season)];
  const [game] = weeks[4] as PlayerStatLine[];
  // Worked out apart from the screen, so the text to press has to agree with the league's scoring
  // to the second decimal.
  const points = calcScore('nba', game.stats, findLeague('Hardwood Social').scoring_settings);
  await pressWhenShown(points.toFixed(2));
  await screen.findByText('Breakdown');
});

it("sets the chosen game's projection beside the last five", async () => {
  const props = await getProps();
  // Taken from the session's world, so the id is known before the screen has loaded anything.
  const [game] = seasonOf(session.world, props)!.gamesOf(props.playerId, 9);
  renderScreen(<NbaPlayerResearch {...props} selectedGameId={game.fixture.gameId} week={9} />);
  // A function, because the chart has its test id only after the placeholder is gone, and so has
  // to be looked up anew.
  const chart = () => within(screen.getByTestId('recent-games'));
  // Six columns but five dates, as the chosen game has PROJ in place of its date.
  await waitFor(() => expect(chart().getAllByText(/^\d\d\/\d\d$/)).toHaveLength(5));
  await chart().findByText('PROJ');
});

it('goes by last season in the first week, and says so', async () => {
  const props = await getProps();
  // Set before rendering, so the first render already takes the week to be 1.
  dispatch(simulateSportInfo('nba', { ...getState().sportInfo.nba, week: 1 }));
  renderScreen(<NbaPlayerResearch {...props} isPlayerCard week={1} />);
  await screen.findByText('OPPONENT DEFENSIVE RANKINGS (2025-26)');
  screen.getByText('2025');
  // One for each line of the averages table. The recent games write their minutes as whole numbers
  // and don't match.
  await waitFor(() => expect(screen.getAllByText(/^\d+:\d\d$/)).toHaveLength(3));
});

it('loads again what has failed', async () => {
  const props = await getProps();
  // His projections are among the loads whose failure puts the retry view in place of the stack.
  await session.control('refuse', { operation: `/projections/nba/player/${props.playerId}` });
  renderScreen(<NbaPlayerResearch {...props} isPlayerCard />);
  await pressWhenShown(/try again/i);
  await screen.findAllByRole('button', { name: 'PROJ' });
});

it('never draws a chart below nought', () => {
  // The low end would be 0 - 2 and is held at 0.
  expect(getChartScale([0, 0])).toMatchObject({ low: 0, high: 2 });
  // The scale runs from 0 to 12, so -3 would stand at -0.25 and is held at 0.
  expect(getChartScale([-3, 10]).shareOf(-3)).toBe(0);
});
