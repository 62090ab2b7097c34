/*
 * Tests the picker as a user meets it, with the real store and a session whose requests can be
 * made to fail. The tests cover the confirmation before sending, the delayed search and the frozen
 * list of favourites.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { liveSession } from '@/test/live_session';
import '@/test/measured_lists';
import { renderScreen } from '@/test/render_screen';
import { AlertHost } from '@/ui/feedback';
import { GiphyPicker } from './giphy_picker';

const session = liveSession();

const press = async (text: string) => fireEvent.press(await screen.findByText(text));

async function pressFirst(label: string) {
  fireEvent.press((await screen.findAllByLabelText(label))[0]);
}

/**
 * The alert host is drawn too, because the question before sending appears there and not in the
 * picker.
 */
function showPicker() {
  const host = { onSubmit: jest.fn(), onClose: jest.fn() };
  renderScreen(
    <>
      <GiphyPicker {...host} chatType="topic" modalHeight={500} />
      <AlertHost />
    </>,
  );
  return host;
}

it('tries again after a failure, and sends a GIF only once that is confirmed', async () => {
  // The query doesn't retry by itself, so one refusal is enough to bring up the button.
  await session.control('refuse', { operation: '/v1/gifs/trending' });
  const { onSubmit, onClose } = showPicker();
  await press('Try again');
  await pressFirst('Send this GIF');
  await press('Cancel');
  expect(appStore.getState().giphy.recents).toEqual([]);

  await pressFirst('Send this GIF');
  await press('Send');
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  // The sent GIF must be the one that was put among the recents.
  const [sent] = appStore.getState().giphy.recents;
  expect(onSubmit.mock.calls).toEqual([[null, { type: 'giphy', data: sent }]]);
});

it('searches once for what was typed, with the mildest rating in a topic', async () => {
  const asking = jest.spyOn(globalThis, 'fetch');
  showPicker();
  // Both changes fall within the typing pause, so the first must never be asked for.
  for (const text of ['no', ' no such '])
    fireEvent.changeText(screen.getByPlaceholderText('Search'), text);
  await screen.findByText('No GIFs found');
  const searches = asking.mock.calls
    .map(([url]) => String(url))
    .filter((url) => url.includes('/search'));
  // A list of exactly one search, with the outer spaces trimmed and the inner one turned into a
  // plus.
  expect(searches).toEqual([expect.stringMatching(/q=no\+such&.*rating=g&/)]);
  asking.mockRestore();
});

it('keeps a GIF among the favourites on screen after its star has gone', async () => {
  showPicker();
  await press('Favorite');
  expect(screen.getByText('No favorites')).toBeTruthy();
  // A second press leaves the tab and brings back the trending GIFs, where one can be starred.
  await press('Favorite');
  await pressFirst('Favorite GIF');
  await press('Favorite');
  expect(screen.getByLabelText('Favorite GIF')).toBeChecked();
  // The list was read when the tab was chosen, so the cell stays while its star follows the store.
  await pressFirst('Favorite GIF');
  await waitFor(() => expect(screen.getByLabelText('Favorite GIF')).not.toBeChecked());
});
