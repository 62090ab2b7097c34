/*
 * Opens a mini from a shared preview in a chat and checks where each way out leads. Back button
 * and swipe must return to the chat, while pressing the tab must stay in the minis and show their
 * index.
 */
import { DrawerActions, StackActions } from '@react-navigation/native';
import { screen, waitFor } from '@testing-library/react-native';
import { SharePreviewMini } from '@/features/share/share_preview_mini';
import { getCurrentMainRouteData, navigateFromOutside, screen as page } from '@/navigation';
import { liveSession } from '@/test/live_session';
import { go, renderMainStack } from '@/test/main_stack';
import { pressWhenShown } from '@/test/user';
import { miniScreens } from '../screens';

liveSession();

const Conversation = () => <SharePreviewMini mini={{ id: 'dice', name: 'Dice' } as never} />;

type Container = Awaited<ReturnType<typeof renderMainStack>>;

it.each<[string, string, (container: Container) => unknown]>([
  ['a button', 'ChatStack', () => pressWhenShown('Back')],
  ['a swipe', 'ChatStack', (container) => go(() => container.dispatch(StackActions.pop()))],
  ['the tab', 'MinisIndexScreen', () => pressWhenShown('Minis', 'tab')],
])('leads by %s from a mini that was opened in a chat to %s', async (_, name, leave) => {
  const ChatStack = page(async () => ({ Conversation }), 'Conversation');
  const container = await renderMainStack({ ChatStack }, { Minis: [miniScreens] });
  await go(
    () => container.dispatch(DrawerActions.openDrawer()),
    () => navigateFromOutside<string>('ChatStack'),
  );
  await pressWhenShown(/^Dice/);
  // No list holds this mini, so the screen shows its empty state. That is enough here, as the way
  // back is set up before the mini is looked up.
  await screen.findByText('This mini isn’t here');
  expect(screen.getByRole('tab', { name: 'Minis' })).toBeOnTheScreen();
  await leave(container);
  // The return to the chat is queued behind the removal of the screen, so the route may change a
  // little later.
  await waitFor(() => expect(getCurrentMainRouteData().routeName).toBe(name));
});
