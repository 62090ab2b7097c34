/*
 * Runs the messages tab against a demo session and steers the app between background and
 * foreground through the store. The steps build on one another: nothing loads while hidden, a
 * first page loads in front, a press brings the rest, and a later return picks up what is new.
 */
import { DrawerStatusContext } from '@react-navigation/drawer';
import { addConversation } from '@sandbox/conversations/state';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getDms } from '@/state/dm';
import { setAppState } from '@/state/native_ui';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { LeftDrawerDmsTab } from './left_drawer_dms_tab';

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

/**
 * Counts what the store holds, not the rows that are drawn.
 */
const countDms = () => getDms(appStore.getState()).length;

/**
 * Waiting for a frame inside `act` lets the updates that follow the change be applied before the
 * test goes on.
 */
async function goTo(state: string) {
  await act(async () => {
    appStore.dispatch(setAppState(state));
    await new Promise(requestAnimationFrame);
  });
}

test('conversations load in the foreground only: a page at first, and all once they were asked for', async () => {
  const { world } = demo.sandbox;
  const [ada] = world.people.values();
  const addGroups = (count: number) => {
    for (let added = 0; added < count; added++) addConversation(world, 'group', ada, []);
  };
  addGroups(71);
  // A map keeps the order of insertion, so the last value is the group added last.
  const [hidden] = [...world.conversations.values()].slice(-1);
  // However many were founded in one millisecond, it is on the first page.
  hidden.created += 1;
  hidden.members.get(ada.user_id)!.hidden_at = world.nextId();

  await goTo('background');
  renderScreen(
    <DrawerStatusContext value="open">
      <LeftDrawerDmsTab />
    </DrawerStatusContext>,
  );
  // The drawer is open, so only the background can be what holds the loading back.
  expect(screen.queryByRole('progressbar')).toBeNull();

  await goTo('active');
  const more = await screen.findByText('Load more');
  expect(countDms()).toBe(59);
  fireEvent.press(more);
  await waitFor(() => expect(countDms()).toBe(74));

  // 74 + 1 = 75: coming back to the front loads again without a press, and the button does not
  // return.
  addGroups(1);
  await goTo('background');
  await goTo('active');
  await waitFor(() => expect(countDms()).toBe(75));
  expect(screen.queryByText('Load more')).toBeNull();
});
