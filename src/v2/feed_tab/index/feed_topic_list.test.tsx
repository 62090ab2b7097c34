import { SEEDED } from '@sandbox/channels/seeds';
import { screen } from '@testing-library/react-native';
import { updateNetworkState } from '@/state/network';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { tellViews } from '@/test/tell_views';
import { FeedTopicList } from './feed_topic_list';

const session = liveSession();
const feed = <FeedTopicList channelFilter="latest" />;

const post = (title: string) =>
  session.askAs(
    'ben',
    `mutation { create_topic(channel_id: "${SEEDED.football}", title: "${title}") { topic_id } }`,
  );

it('keeps its topics while it is built anew, and has the newest once the network is back', async () => {
  const { unmount } = renderScreen(feed);
  const old = 'Lamont Stonebraker is on a tear. Sell high, or enjoy the ride?';
  await screen.findByText(old);
  unmount();
  await post('Rain');
  renderScreen(feed);
  expect(screen.getByText(old)).toBeOnTheScreen();
  await screen.findByText('Rain');

  await post('Wind');
  const tell = (isInternetReachable: boolean) =>
    tellViews(updateNetworkState({ type: 'wifi', isInternetReachable, isInDoubt: false }));
  await tell(false);
  expect(screen.queryByText('Wind')).toBeNull();
  await tell(true);
  await screen.findByText('Wind');
});
