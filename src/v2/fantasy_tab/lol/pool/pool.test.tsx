/*
 * Plays a sandbox pool through in a single test, from an entry's open picks to the finished
 * bracket. The store and the live session are shared by all steps, so their order matters: picks
 * go in first, then the clock moves, and after a reload the grid or the tab is rendered with the
 * new results. What is expected is read both from the screen and from the session's own roster
 * records.
 */
import { seedLolPool } from '@sandbox/pools/lol_playoffs';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { LOL_BRACKET } from '@/rules/brackets';
import {
  getAllTournamentPicks,
  getLeague,
  getMyRosterId,
  getTournamentPicks,
  getUsersAndRostersInLeague,
} from '@/state/league';
import { getLolBracketScores } from '@/state/score';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { LolBracketGrid } from './lol_bracket_grid';
import { LolBracketSelectTeamModal } from './lol_bracket_select_team_modal';
import { LolPoolTab } from './lol_pool_tab';

const session = liveSession();
const { dispatch, getState } = appStore;

/**
 * In minutes, the unit that the session's clock takes: 7 * 24 * 60 = 10080.
 */
const WEEK = 7 * 24 * 60;

it('has its matches picked one after the other, and ranks who was right', async () => {
  seedLolPool(session.world);
  const state = [...session.world.leagues.values()].find(
    ({ league }) => league.name === 'Rift Forecast',
  )!;
  const { league_id: leagueId, sport, season } = state.league;
  // Run again after each move of the clock, or the screens would render the scores from before it.
  const load = async () => {
    await dispatch(getUsersAndRostersInLeague(leagueId));
    await dispatch(getLolBracketScores(sport, season));
  };
  await dispatch(getLeague(leagueId, true));
  await load();
  // Read from the store, so it has to come after the rosters are loaded.
  const rosterId = getMyRosterId(getState(), leagueId)!;
  await dispatch(getTournamentPicks(leagueId, rosterId));

  // Four are picked already.
  const view = await renderScreen(
    <LolBracketSelectTeamModal
      leagueId={leagueId}
      rosterId={rosterId}
      gameNum="5"
      onClose={() => {}}
    />,
  );
  const readPicks = () => getState().league.tournamentPicksInLeague[leagueId]?.[rosterId] ?? {};
  // The modal is opened once, on match 5, and has to go on by itself. With eight matches the loop
  // runs for 5, 6, 7 and 8, and after each press the store must hold exactly that many picks.
  for (let count = 5; count <= LOL_BRACKET.length; count += 1) {
    // Two unchecked sides mean that a match without a pick is up. Pressing sooner could hit the
    // match that was just picked.
    await waitFor(() => expect(screen.getAllByRole('radio', { checked: false })).toHaveLength(2));
    await fireEvent.press(screen.getAllByRole('radio')[0]);
    await waitFor(() => expect(Object.keys(readPicks())).toHaveLength(count));
  }
  const entry = state.rosters.get(rosterId)!;
  await waitFor(() => expect(entry.metadata.round_4_winner).toBeTruthy());
  expect(entry.metadata.bracket_name).toBe('Wards and Prayers');
  view.unmount();

  // In the middle of the playoffs, a club that is out is still foreseen in a later match.
  await act(() => session.control('clock', { minutes: WEEK }));
  await load();
  const midway = await renderScreen(<LolBracketGrid leagueId={leagueId} rosterId={rosterId} />);
  expect(screen.getAllByLabelText(/^(Lower · Round 3|Final), .*\(missed\)/)).not.toEqual([]);
  midway.unmount();

  await act(() => session.control('clock', { minutes: 3 * WEEK }));
  await load();
  await renderScreen(<LolPoolTab leagueId={leagueId} />);
  await screen.findByText('Wards and Prayers');
  // The best total is taken from the rosters, not written down here. Asking for more than zero
  // keeps a table full of zeros from passing.
  const best = Math.max(...[...state.rosters.values()].map(({ settings }) => settings.fpts));
  expect(best).toBeGreaterThan(0);
  expect(screen.getAllByText(String(best))).not.toEqual([]);
  expect(screen.queryByText(/Tap a match/)).toBeNull();
  expect(screen.getAllByLabelText(/^Champion: \w+, out$/)).not.toEqual([]);

  // By now the others' picks are open to everybody.
  await act(() => dispatch(getAllTournamentPicks(leagueId)));
  // Another entry's picks are in the store only because all picks were fetched just before.
  const other = [...state.rosters.keys()].find((id) => id !== rosterId);
  await renderScreen(<LolBracketGrid leagueId={leagueId} rosterId={other} />);
  expect(screen.getAllByLabelText(/, picked \w+, \w+ won$/)).toHaveLength(LOL_BRACKET.length);
});
