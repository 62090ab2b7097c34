/*
 * Tests the requests panel and the list card with the app's own store and a live session. The
 * first test checks which requests are listed, and in what order, for a filter and a screen
 * height; the second follows an accept that the server refuses.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { updateDeviceDimensions } from '@/state/device';
import { acceptRequest, getAllRequests } from '@/state/request';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { RequestListItem } from './cards/request_list_item';
import { NotificationsPanel } from './panel/notifications_panel';

const session = liveSession();
// The second test reads its request straight from the store, so the requests have to be loaded
// before it starts.
beforeEach(() => appStore.dispatch(getAllRequests()));

const NEWEST_FIRST = [
  'Lakeside Lineups',
  'hanatrevelyan',
  'gusravenhill, fionaquayle',
  'juneapplegarth',
  'Back Porch Bowl',
];

// A height of 915 has room for floor(715 / 111) = 6 requests, so all five appear; 640 has room for
// three, which drops the oldest.
test.each([
  [undefined, 915, NEWEST_FIRST],
  [undefined, 640, NEWEST_FIRST.slice(0, 3)],
  ['inbox', 640, NEWEST_FIRST.slice(1, 4)],
  ['league', 915, ['Lakeside Lineups', 'Back Porch Bowl']],
  ['squad', 915, []],
] as const)('the panel for %s on a screen %d high lists %j', async (filter, height, names) => {
  appStore.dispatch(updateDeviceDimensions(360, height));
  renderScreen(<NotificationsPanel filter={filter} isLocked />);
  await screen.findByText(names[0] ?? "You're all caught up");
  const listed = screen.queryAllByLabelText(/^Accept/).map(({ props }) => props.accessibilityLabel);
  expect(listed).toEqual(names.map((name) => `Accept ${name}`));
  await act(() => appStore.dispatch(getAllRequests()));
});

test('a card says "ADDED" at once, and takes that back when the server refuses', async () => {
  const [item] = appStore.getState().request.dm_group.inbounds ?? [];
  await session.control('refuse', { operation: 'accept_request' });
  renderScreen(
    <RequestListItem
      item={item}
      onAccept={() => appStore.dispatch(acceptRequest('dm_group', item.requester_id, item.type_id))}
      onDecline={jest.fn()}
      requestType="dm"
    />,
  );
  // The label is looked up without waiting, which proves that it comes before the server's answer.
  // Only the return of the accept button is awaited.
  screen.getByText('invite you to the group');
  fireEvent.press(screen.getByLabelText(/^Accept gusravenhill/));
  screen.getByText('ADDED');
  await screen.findByLabelText(/^Accept/);
  expect(screen.queryByText('ADDED')).toBeNull();
});
