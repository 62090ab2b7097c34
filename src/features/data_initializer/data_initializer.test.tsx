/*
 * Checks when the initializer sends requests and when it reports that a run has ended, against a
 * demo session and the real app store. Requests are counted by spying on `fetch`, which still lets
 * the calls through, and by searching their bodies for the name of the query.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { simulateSportInfo } from '@/state/sport_info';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { wrapper } from '@/test/wrapper';
import { DataInitializer } from '.';

let demo: DemoSandbox;

beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

it('loads when shown and at each refresh, and reports the end also of a run that fails', async () => {
  const { league_id: leagueId } = findLeague('Hardwood Social');
  const onRefreshComplete = jest.fn();
  const sent = jest.spyOn(globalThis, 'fetch');
  // Counts by query name, because the other loads of the same run use `fetch` as well.
  const countTeamRequests = () =>
    sent.mock.calls.filter(([, init]) => String(init?.body).includes('query teams')).length;
  const show = (isRefreshing: boolean) => (
    <DataInitializer
      requests={['Teams', 'UsersInLeague']}
      excludeScoreListeners
      leagueId={leagueId}
      isRefreshing={isRefreshing}
      onRefreshComplete={onRefreshComplete}
    />
  );

  const { rerender } = await render(show(false), { wrapper });
  await waitFor(() => expect(onRefreshComplete).toHaveBeenCalledTimes(1));
  // The named league has a sport, so players are loaded for that one and not for all that are in
  // season.
  expect(Object.keys(appStore.getState().player.playerInfoMap)).toEqual(['nba']);

  // Refused from here on, so the refresh meets a failing load and must report its end all the
  // same.
  await demo.control('refuse', { operation: 'teams' });
  await rerender(show(true));
  await waitFor(() => expect(onRefreshComplete).toHaveBeenCalledTimes(2));
  // One request from opening and one from the refresh: the second went out although the teams were
  // loaded already.
  expect(countTeamRequests()).toBe(2);

  // Starts the count afresh, as the next step is about the end of a refresh, which must send
  // nothing.
  sent.mockClear();
  await rerender(show(false));
  // Gives effects a frame in which they could send something; checking at once could pass too
  // early.
  await new Promise(requestAnimationFrame);
  expect(sent).not.toHaveBeenCalled();
});

it('loads again when the app is back, and in a new week', async () => {
  const sent = jest.spyOn(globalThis, 'fetch');
  const countRequests = () =>
    sent.mock.calls.filter(([, init]) => String(init?.body).includes('query my_parlays')).length;
  await render(
    <DataInitializer excludePlayerInitializers excludeScoreListeners requests={['MyParlays']} />,
    { wrapper },
  );
  await waitFor(() => expect(countRequests()).toBe(1));
  const { dispatch, getState } = appStore;
  // Going to the background and coming back makes one return, hence one more request.
  for (const state of ['background', 'active']) {
    await act(async () => void dispatch({ type: 'native.ui/SET_APP_STATE', state }));
  }
  await waitFor(() => expect(countRequests()).toBe(2));
  const { nfl } = getState().sportInfo;
  // The week is part of the key under which the loads run, so raising it by 1 starts them a third
  // time.
  await act(async () => void dispatch(simulateSportInfo('nfl', { ...nfl, week: nfl.week + 1 })));
  await waitFor(() => expect(countRequests()).toBe(3));
});
