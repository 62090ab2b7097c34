import { seasonOf } from '@sandbox/sport/sports';
import { appStore } from '@/core/store';
import { getWatchedPlayers, unwatchAllPlayers, unwatchPlayer, watchPlayer } from '@/state/draft';
import { liveSession } from '@/test/live_session';
import { getWatchlistIdsForSport } from '.';

const live = liveSession();
const { dispatch, getState } = appStore;
const watched = () => getWatchlistIdsForSport(getState(), 'nf');

it('watches at once, takes refusals back, and appends what another device watched', async () => {
  const [first, second, third] = seasonOf(live.world, { sport: 'nfl' })!.players.keys();
  live.world.watchedPlayers.clear();
  await dispatch(watchPlayer(first, 'nfl'));
  await dispatch(watchPlayer(second, 'nfl'));
  await live.askAs(
    'ada',
    `mutation { watch_player(sport: "nfl", player_id: "${third}") { player_id } }`,
  );
  await dispatch(getWatchedPlayers('nfl'));
  expect(watched()).toEqual([second, first, third]);

  const watching = dispatch(watchPlayer('nobody', 'nfl'));
  expect(watched()[0]).toBe('nobody');
  await watching;
  await live.control('refuse', { operation: 'unwatch_player', message: 'Not now.' });
  await dispatch(unwatchPlayer(second, 'nfl'));
  expect(watched()).toEqual([second, first, third]);

  await dispatch(unwatchAllPlayers('nfl'));
  await dispatch(getWatchedPlayers('nfl'));
  expect(getState().watchlist.watchlistPlayerIdsMap.nfl).toEqual({});
});

it('drops whom another device unwatched, and keeps what is changed here meanwhile', async () => {
  const [first, second, third] = seasonOf(live.world, { sport: 'nfl' })!.players.keys();
  await dispatch(unwatchAllPlayers('nfl'));
  await dispatch(watchPlayer(first, 'nfl'));
  await dispatch(watchPlayer(second, 'nfl'));
  await live.askAs('ada', `mutation { unwatch_player(sport: "nfl", player_id: "${first}") }`);
  await Promise.all([
    dispatch(getWatchedPlayers('nfl')),
    dispatch(watchPlayer(third, 'nfl')),
    dispatch(unwatchPlayer(second, 'nfl')),
  ]);
  expect(watched()).toEqual([third]);
});
