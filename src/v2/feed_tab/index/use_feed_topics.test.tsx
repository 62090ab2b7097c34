import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { useFeedTopics } from './use_feed_topics';

liveSession();

function Feed() {
  return <Text>{useFeedTopics().loading ? 'Loading' : 'Topics'}</Text>;
}

it('hides no topics that are there already when the feed is built anew', async () => {
  const { unmount } = renderScreen(<Feed />);
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  await screen.findByText('Topics');
  unmount();
  renderScreen(<Feed />);
  expect(screen.getByText('Topics')).toBeOnTheScreen();
});
