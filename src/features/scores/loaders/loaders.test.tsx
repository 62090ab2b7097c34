/*
 * Checks that the loaders turn the many wishes of single rows into few requests. Each test draws a
 * loader that shows nothing, dispatches what rows would ask, and compares the requests that
 * reached `fetch`, as `listRequests` words them, with those expected. One spy serves all the
 * tests, so `beforeEach` empties its record after loading the players through it.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { setAppState } from '@/state/native_ui';
import { updateNetworkState } from '@/state/network';
import { getPlayerScoreAndProjection, loadPlayerDatabase, type Player } from '@/state/player';
import { getAllScores, getGameStatsRestBatch } from '@/state/score';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { tellViews } from '@/test/tell_views';
import { wrapper } from '@/test/wrapper';
import { StatsAndProjectionsDataManager } from './stats_and_projections_data_manager';
import { StatsByGameDataManager } from './stats_by_game_data_manager';

const { dispatch, getState } = appStore;
const session = liveSession();
const sent = jest.spyOn(globalThis, 'fetch');
let league: ReturnType<typeof findLeague>;
let players: Player[];

/** The requests for lines so far, as "stats 9 QB,WR". */
const listRequests = () =>
  sent.mock.calls.flatMap(([address]) => {
    // Any other address fails to match and leaves `kind` undefined; the empty list returned for it
    // vanishes in `flatMap`.
    const [, kind, last, query] =
      String(address).match(/\/(stats|projections)\/.*\/(\w+)\?(.*)/) ?? [];
    const positions = new URLSearchParams(query).getAll('position[]').sort();
    // A game's request names no positions, and `trim` then takes off the last space.
    return kind ? `${kind} ${last} ${positions}`.trim() : [];
  });

function ask(position: string, week: number) {
  const { player_id } = players.find((player) => player.position === position)!;
  dispatch(getPlayerScoreAndProjection('', player_id, 'nfl', league.season, 'regular', week));
}

beforeEach(async () => {
  league = findLeague('Sunday Supper Club');
  players = await (await fetch(`${session.world.apiUrl}/players/nfl`)).json().then(Object.values);
  sent.mockClear();
});

it('answers all rows of a week at once when it knows the players, and each position once', async () => {
  render(<StatsAndProjectionsDataManager sport="nfl" />, { wrapper });
  for (const position of ['WR', 'QB', 'WR']) ask(position, 3);
  // The asks above wait in the loader, for no position is known until the players are here. Two
  // for WR and one for QB then become one request of each kind.
  await act(() => dispatch(loadPlayerDatabase('nfl')));
  await waitFor(() => expect(listRequests()).toEqual(['stats 3 QB,WR', 'projections 3 QB,WR']));

  for (const position of ['QB', 'TE']) ask(position, 3);
  await waitFor(() => expect(listRequests().slice(2)).toEqual(['stats 3 TE', 'projections 3 TE']));

  // Back on the network, the loader forgets all that it had asked for, so QB is fetched once more.
  await tellViews(updateNetworkState({ type: 'none', isInternetReachable: false }));
  await tellViews(updateNetworkState({ type: 'wifi', isInternetReachable: true }));
  ask('QB', 3);
  await waitFor(() => expect(listRequests()).toContain('stats 3 QB'));
});

it('reads running games again, and again a little later, after the app was away', async () => {
  await dispatch(loadPlayerDatabase('nfl'));
  const week = league.settings.leg!;
  // The loader retries only while the present week has a game running, which it looks up in the
  // store.
  await dispatch(getAllScores('nfl', 'regular', league.season, week));
  render(<StatsAndProjectionsDataManager sport="nfl" />, { wrapper });
  const countReads = (asked: number) =>
    listRequests().filter((one) => one === `stats ${asked} K`).length;
  for (const asked of [week, 2]) ask('K', asked);
  const isHere = (asked: number) =>
    getState().player.scoreAndProjectionDataFetchMap[`nfl_${league.season}_${asked}_stat`];
  await waitFor(() => expect([week, 2].map(isHere)).toEqual([true, true]));

  // Each state gets an `act` of its own, so that the view is drawn in the background first;
  // otherwise the return could go unnoticed.
  for (const state of ['background', 'active'])
    await act(async () => void dispatch(setAppState(state)));
  for (const asked of [2, week]) ask('K', asked);
  // Once at the start, once on the return and once more as a retry. Week 2 isn't being played, so
  // its count stops at two.
  await waitFor(() => expect(countReads(week)).toBe(3));
  expect(countReads(2)).toBe(2);
});

it('fetches a game once, however many rows ask for it', async () => {
  await dispatch(getAllScores('nfl', 'regular', league.season, league.settings.leg!));
  render(<StatsByGameDataManager />, { wrapper });
  const { game_id: id } = Object.values(getState().score.scoresMap).find(
    ({ status }) => status === 'complete',
  )!;
  // The second 'stats' equals the first and falls away: three asks, two requests.
  for (const category of ['stats', 'projections', 'stats'] as const) {
    dispatch(getGameStatsRestBatch('nfl', 'regular', league.season, category, id));
  }
  await waitFor(() => expect(getState().score.gameStatMap[id]).toBeDefined());
  expect(listRequests()).toEqual([`stats ${id}`, `projections ${id}`]);
});
