/*
 * Checks that a mounted hook for the lines of running games reacts to the feature switch in the
 * app info: no progress before it, a pending query afterwards.
 */
import '@/test/whole_store';
import { renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { wrapper } from '@/test/wrapper';
import { useInGameLineGroupsForGames } from './line_queries';

it('opens the lines of running games as soon as the server has switched them on', async () => {
  const game = { sport: 'nfl', season: '2026', seasonType: 'regular', gameId: 'live' };
  const { result } = renderHook(() => useInGameLineGroupsForGames([game]).progress, { wrapper });
  expect(result.current).toEqual({});
  const appInfo = { enable_feature: { enable_nfl_in_game_dfs: true } };
  appStore.dispatch({ type: 'preference/GET_APP_INFO_COMPLETE', appInfo });
  // Progress is keyed by game id, and no remount is needed.
  await waitFor(() => expect(result.current).toEqual({ live: 'pending' }));
});
