/*
 * Runs two loaders against a demo server with the app's own store, and checks what they request
 * and what ends up in the state. fetch is spied on but still goes through, so refusals are ordered
 * from the server by operation and the request log shows the retries. Both tests share the store,
 * the server and the log, which each clears where its counting has to start afresh.
 */
import { findPlayers } from '@sandbox/sport/lookups';
import { act, render, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { wrapper } from '@/test/wrapper';
import { PlayerInfoBySportLoader } from './player_info_by_sport_loader';
import { WatchlistSyncManager } from './watchlist_sync_manager';

const { dispatch, getState } = appStore;
let demo: DemoSandbox;
let sent: jest.SpyInstance;

beforeAll(async () => {
  demo = await startDemoSession();
  sent = jest.spyOn(globalThis, 'fetch');
});
afterAll(() => demo.stop());

test('a refused download is tried again, football’s injuries are laid over it, and both are kept fresh', async () => {
  // Two refusals use up the first try and the first retry, so the second retry succeeds and three
  // requests are counted.
  await demo.control('refuse', { operation: '/players/nfl', times: 2 });
  render(<PlayerInfoBySportLoader />, { wrapper });
  const listPlayers = () => Object.values(getState().player.playerInfoMap.nfl ?? {});
  await waitFor(() => expect(listPlayers().some((one) => one.injury_status)).toBe(true));
  expect(sent.mock.calls.filter(([url]) => String(url).includes('/players/nfl?'))).toHaveLength(3);

  // Back in the foreground, hours later, it asks who is injured now, and who has changed his team.
  const [{ player_id: id }] = listPlayers();
  const traded = findPlayers(demo.sandbox.world, 'nfl').find((one) => one.player_id === id)!;
  traded.team = traded.team === 'SEA' ? 'DAL' : 'SEA';
  // The clock stands still one hour ahead (3,600,000 ms) until mockRestore.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  // Drops the earlier requests, so calls[0] below is the first one after the return.
  sent.mockClear();
  for (const state of ['background', 'active']) {
    await act(async () => void dispatch({ type: 'native.ui/SET_APP_STATE', state }));
  }
  await waitFor(() => expect(String(sent.mock.calls[0]?.[0])).toContain('/nfl/injuries'));
  await waitFor(() => expect(getState().player.playerInfoMap.nfl[id].team).toBe(traded.team));
  later.mockRestore();
});

test('the watch list is fetched at each change on the server; a failure is no sync', async () => {
  const getSyncTime = () => getState().watchlist.watchlistSyncTimestamp.nfl;
  const stamp = (watchlist: number) =>
    act(
      () =>
        void dispatch({ type: 'sync_local/ON_DATA_UPDATED_RECEIVED', dataUpdated: { watchlist } }),
    );
  stamp(100);
  await demo.control('refuse', { operation: 'watched_players' });
  sent.mockClear();
  render(<WatchlistSyncManager />, { wrapper });
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(1));
  // A whole round trip later, the refusal has long been taken in.
  await act(() => sent.mock.results[0].value.then(() => fetch(demo.sandbox.urls.api)));
  expect(getSyncTime()).toBeUndefined();

  // Each new server stamp has to end up as the sync time, 200 and then 300, which also shows that
  // the failure at 100 didn't stop the manager.
  for (const time of [200, 300]) {
    stamp(time);
    await waitFor(() => expect(getSyncTime()).toBe(time));
  }
});
