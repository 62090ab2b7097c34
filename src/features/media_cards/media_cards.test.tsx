/*
 * Checks which address a video card opens and how the video viewer recovers from errors. The
 * player is a mock that draws nothing, and the test calls the callbacks in its props to act out
 * loading, progress and failure.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useAppNavigation } from '@/navigation';
import { VideoPlayer } from '@/platform/video_player';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { VideoLinkCard } from './link_cards';
import { VideoModal } from './viewer/video_modal';

jest.mock('@/platform/video_player', () => ({ VideoPlayer: jest.fn(() => null) }));
jest.mock('@/navigation/routes/use_app_navigation');

liveSession();

/**
 * Has to be called anew after each act, because the callbacks belong to the render that passed
 * them.
 */
const player = () => jest.mocked(VideoPlayer).mock.lastCall![0];

const AUTOPLAY = 'auto_play=true&autoplay=1&playsinline=1';

it.each([
  ['https://a.example/v?id=1', 'still.jpg', `https://a.example/v?id=1&${AUTOPLAY}`],
  ['https://a.example/v#t?9', 'still.jpg', `https://a.example/v?${AUTOPLAY}#t?9`],
  ['https://a.example/v', undefined, 'https://a.example/v'],
])('opens %s with the still %s as %s', (videoUrl, thumbnailUrl, url) => {
  const navigate = jest.fn();
  jest.mocked(useAppNavigation).mockReturnValue({ navigate } as never);
  renderScreen(<VideoLinkCard videoUrl={videoUrl} thumbnailUrl={thumbnailUrl} />);
  fireEvent.press(screen.getByRole('button'));
  // The title is undefined here, which this matcher treats like a missing key.
  expect(navigate).toHaveBeenCalledWith('WebviewScreen', { url });
});

it('plays the file when the stream fails, and says so when that keeps failing too', () => {
  const videoUrl = 'https://a.example/v.mp4';
  renderScreen(
    <VideoModal onClose={jest.fn()} streamingUrl="https://a.example/v.m3u8" videoUrl={videoUrl} />,
  );
  act(() => player().onError());
  expect(player().address).toBe(videoUrl);
  act(() => player().onLoad());
  // 80 - 5 whole seconds leave 75, shown as 1:15.
  act(() => player().onProgress?.(5.9, 80.2));
  screen.getByText('1:15');
  // The stream's failure did not count, so it takes six of the file's to exceed five retries.
  for (let attempt = 0; attempt < 6; attempt += 1) act(() => player().onError());
  screen.getByText('This video can’t be played');
});
