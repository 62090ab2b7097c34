import { SEEDED } from '@sandbox/channels/seeds';
import { act, screen, waitFor } from '@testing-library/react-native';
import { navigateMain } from '@/navigation';
import { liveSession } from '@/test/live_session';
import { go, renderMainStack } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { recordBus } from '@/test/record_bus';
import { press, typeInto } from '@/test/user';
import { FeedTabScreensInterface } from '../screens';

liveSession();
const { toasts } = recordBus();

it('closes once the topic is posted, and not what has been opened over it meanwhile', async () => {
  const stacks = Object.assign(
    {},
    ...FeedTabScreensInterface.map((of) => of.GlobalFullscreenModals),
  );
  const app = await renderMainStack({ ...stacks, ...pages('ChatStack') });
  const names = () => app.getRootState()?.routes.map(({ name }) => name);
  await go(() => navigateMain('CreateTopicScreen', { channelId: SEEDED.football }));
  await screen.findByLabelText('Topic');
  typeInto('Topic', 'Snow is coming');
  press('POST');
  act(() => navigateMain('ChatStack', { chatType: 'dm', parentId: '1' }));
  await waitFor(() => expect(toasts()).toContain('Topic posted'));
  expect(names()).toEqual(['MainLeftDrawer', 'ChatStack']);
});
