import { messageStream } from '@/core/message_bus';
import type { AnyAction, AppDispatch, GetState } from '@/core/store';
import { type ChannelMessage, channelSocketEvents, deliverChannelBatches, watchChannel } from '.';

const ME = '1';
let actions: AnyAction[];
let stop: () => void;

const BLOCKED = '66';
const getState = (() => ({
  auth: { user: { user_id: ME } },
  localData: { blockedUserIds: { [BLOCKED]: BLOCKED }, blockerIds: {} },
  role: { userRoles: {}, possibleRoles: {} },
})) as unknown as GetState;
const dispatch = ((action: AnyAction | CallableFunction) =>
  typeof action === 'function' ? action(dispatch, getState) : actions.push(action)) as AppDispatch;

const hear = (channelId: string, event: string, payload: object) =>
  dispatch(channelSocketEvents.inChannel?.[event](channelId, payload as never) as never);
const write = (channelId: string, topicId: string, authorId: string, id: string) =>
  hear(channelId, 'message_created', { parent_id: topicId, author_id: authorId, message_id: id });
const openDrawer = () =>
  messageStream.onNext({ type: 'drawer_menu', action: 'opening_left_panel' });

/** The ids of the messages in each action since the last look. */
const takeDelivered = () =>
  actions
    .splice(0)
    .map(({ messagesData }) => messagesData.map((one: ChannelMessage) => one.message.message_id));

beforeEach(() => {
  actions = [];
  stop = dispatch(deliverChannelBatches());
});
afterEach(() => stop());

it('keeps one own and one other message of each topic until the drawer opens', () => {
  write('a', 'first', '2', '1');
  write('b', 'third', '2', '2');
  write('a', 'second', '2', '3');
  write('a', 'first', '3', '4');
  write('a', 'first', ME, '5');
  write('a', 'first', BLOCKED, '6');
  expect(actions).toEqual([]);
  openDrawer();
  openDrawer();
  expect(takeDelivered()).toEqual([['3', '4', '5', '2']]);
});

it('delivers at once for the channels on screen, and nothing after the session', () => {
  write('a', 'first', '2', '1');
  write('b', 'third', '2', '2');
  const leave = dispatch(watchChannel('a'));
  write('a', 'first', '2', '3');
  // In a wide window's other half, or opened from the first.
  const leaveOther = dispatch(watchChannel('b'));
  leave();
  write('a', 'first', '2', '4');
  write('b', 'third', '2', '5');
  leaveOther();
  expect(takeDelivered()).toEqual([['1'], ['3'], ['2'], ['5']]);

  stop();
  stop = dispatch(deliverChannelBatches());
  openDrawer();
  expect(actions).toEqual([]);
});

it('delivers a topic as it has become while it waited', () => {
  for (const id of ['7', '8']) hear('a', 'topic_created', { topic_id: id, title: 'Old' });
  hear('a', 'topic_updated', { topic_id: '7', title: 'New' });
  write('a', '7', '2', '9');
  hear('a', 'topic_deleted', { topic_id: '8' });
  openDrawer();
  expect(actions.at(-1)?.topics).toMatchObject([
    { title: 'New', last_message_id: '9', num_messages: 1 },
    { deleted: true },
  ]);
});
