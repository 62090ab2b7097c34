/*
 * Checks that useLeagueLoad loads again when a league's topic is joined after the first load. The
 * test opens a league, lets that load end, changes a roster on the server and only then joins the
 * topic. The change must reach the store by the second load.
 */
import { act, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getLeagueDetail, getUserRosterId } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { useLeagueLoad } from './use_league_load';

const session = liveSession();

/**
 * The latest load, kept outside the component so that the test can wait for its end.
 */
let loading: Promise<object> | undefined;

function OpenLeague({ id }: { id: string }) {
  useLeagueLoad(id, 'post', () => (dispatch) => {
    loading = dispatch(getLeagueDetail(id, [], false, 'nfl'));
    return loading;
  });
  return null;
}

it('catches up on what changed between its load and the join of its topic', async () => {
  const { league_id: id } = findLeague('Sunday Supper Club');
  const { unmount } = renderScreen(<OpenLeague id={id} />);
  await waitFor(() => expect(loading).toBeDefined());
  await act(() => loading);

  const rosterId = getUserRosterId(appStore.getState(), id, session.idOf('ben'))!;
  // Comes after the first load has ended, so that load can't have brought the motto already.
  await session.askAs(
    'ben',
    `mutation ($id: String!, $rosterId: Int!) {
      roster_update_metadata(league_id: $id, roster_id: $rosterId, k_metadata: ["motto"], v_metadata: ["Go"]) { roster_id }
    }`,
    { id, rosterId },
  );
  // The join changes the league's entry in topicJoins, which makes the hook mark its data as stale
  // and reload while the screen is in focus.
  await act(() => session.followLeague(id));
  await waitFor(() =>
    expect(appStore.getState().league.rostersInLeagueMap[id][rosterId].metadata?.motto).toBe('Go'),
  );
  unmount();
});
