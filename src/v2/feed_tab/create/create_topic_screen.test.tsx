import { SEEDED } from '@sandbox/channels/seeds';
import { act, screen, waitFor } from '@testing-library/react-native';
import { navigateMain } from '@/navigation';
import { liveSession } from '@/test/live_session';
import { go, renderMainStack } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { recordBus } from '@/test/record_bus';
import { press, pressWhenShown, typeInto } from '@/test/user';
import { FeedTabScreensInterface } from '../screens';

const session = liveSession();
const { toasts, postedAs } = recordBus();

async function write(text: string) {
  const stacks = Object.assign(
    {},
    ...FeedTabScreensInterface.map((of) => of.GlobalFullscreenModals),
  );
  const app = await renderMainStack({ ...stacks, ...pages('ChatStack') });
  await go(() => navigateMain('CreateTopicScreen', { channelId: SEEDED.football }));
  await screen.findByLabelText('Topic');
  typeInto('Topic', text);
  return { app, names: () => app.getRootState()?.routes.map(({ name }) => name) };
}

it('closes once the topic is posted, and not what has been opened over it meanwhile', async () => {
  const { names } = await write('Snow is coming');
  press('POST');
  act(() => navigateMain('ChatStack', { chatType: 'dm', parentId: '1' }));
  await waitFor(() => expect(names()).toEqual(['MainLeftDrawer', 'ChatStack']));
  expect(toasts()).toEqual(['Topic posted']);
});

it('asks nobody about a topic that is on its way, and offers it again if it fails', async () => {
  const { app, names } = await write('Snow is coming');
  await session.control('hang', { operation: 'create_topic' });
  await session.control('refuse', { operation: 'create_topic', message: 'Not now.' });
  press('POST');
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  await go(app.goBack);
  expect(names()).toEqual(['MainLeftDrawer']);
  expect(postedAs('alert')).toEqual([]);

  await session.control('release', {});
  await pressWhenShown('Keep writing');
  expect(await screen.findByLabelText('Topic')).toHaveDisplayValue('Snow is coming');
  screen.getByText('Your topic is still here.');

  // Beneath another page, nobody would see it fail.
  await session.control('hang', { operation: 'create_topic' });
  await session.control('refuse', { operation: 'create_topic', message: 'Not yet.' });
  press('POST');
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  await go(() => navigateMain('ChatStack', { chatType: 'dm', parentId: '1' }));
  await session.control('release', {});
  await waitFor(() => expect(toasts()).toEqual(['Not yet.']));
  await go(app.goBack);
  press('POST');
  await waitFor(() => expect(toasts()).toEqual(['Not yet.', 'Topic posted']));
});
