/*
 * Counts in the store how often one league's topic was joined: a mounted hook joins it once, and
 * once more after its socket is cut.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import { useAccountTopics } from './use_account_topics';

const session = liveSession();

it('hears the platform again after a break in which the token has run out', async () => {
  const { league_id: id } = findLeague('Sunday Supper Club');
  const countJoins = () => appStore.getState().league.topicJoins[id];
  const { unmount } = renderHook(() => useAccountTopics(true, jest.fn()), { wrapper });
  // Without this wait the cut could precede the first join, and a count of 2 would no longer prove
  // a return.
  await waitFor(() => expect(countJoins()).toBe(1));
  await session.control('renew_sessions', { name: 'ada' });
  await session.control('cut', { name: 'ada', seconds: 0 });
  await waitFor(() => expect(countJoins()).toBe(2));
  unmount();
});
