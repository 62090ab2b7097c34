/*
 * Checks that useParentRecord recovers by itself: a conversation that fails to load offline opens
 * once the network is reported back, with no press on retry. Opening turns the hook's results into
 * text that the test can wait for.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appStore } from '@/core/store';
import { updateNetworkState } from '@/state/network';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { tellViews } from '@/test/tell_views';
import { wrapper } from '@/test/wrapper';
import { FailedView } from '@/ui/feedback';
import { useParentRecord } from './use_parent_record';

let demo: DemoSandbox;

// The demo session must run before the test reads the signed-in user and the conversations from
// it.
beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

function Opening({ parentId }: { parentId: string }) {
  const { isReadyForChatList, errorMessage, retry } = useParentRecord({ chatType: 'dm', parentId });
  if (errorMessage) return <FailedView message={errorMessage} onRetry={retry} />;
  return <Text>{isReadyForChatList ? 'open' : 'opening'}</Text>;
}

it('opens a conversation that a start without a network knows nothing of, once that is back', async () => {
  const userId = appStore.getState().auth.user?.user_id ?? '';
  const conversations = [...demo.sandbox.world.conversations];
  const [dmId] = conversations.find(([, { members }]) => members.has(userId)) ?? [''];
  const network = (isInternetReachable: boolean) =>
    tellViews(updateNetworkState({ type: 'wifi', isInternetReachable }));
  await network(false);
  // From here each fetch fails the way a lost connection does, so the first load ends in an error.
  const lost = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  render(<Opening parentId={dmId} />, { wrapper });
  await screen.findByText(/Check your connection/);

  // Fetch must work again before the store hears of the network, or a load started by that news
  // would fail too.
  lost.mockRestore();
  await network(true);
  await screen.findByText('open');
});
