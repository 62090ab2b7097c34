import { postMessage } from '@sandbox/chat/post';
import { waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { getMessages } from '@/state/comment';
import { updateNetworkState } from '@/state/network';
import { blockUser } from '@/state/user';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { adjustId } from '@/utils/ids';
import { ChatFeed } from './chat_feed';

const endings: (() => void)[] = [];

// Before the sandbox stops, and long enough for the answers that are on their way.
afterEach(async () => {
  for (const end of endings.splice(0)) end();
  await appStore.dispatch(getMessages(getParentId()));
});

const session = liveSession();
let toasts: string[];

const getParentId = () => findLeague('Sunday Supper Club').league_id;

const post = (text: string, author = 'ben') =>
  postMessage(
    session.world,
    { type: 'league', id: getParentId() },
    { author: session.person(author), text },
  ).message_id;

const postLines = (count: number) =>
  Array.from({ length: count }, (_, line) => post(`Line ${line}`));

async function deleteUnheard(messageId: string, andThen?: () => void) {
  const publish = jest.spyOn(session.world, 'publish').mockImplementation(() => undefined);
  await session.askAs(
    'ben',
    'mutation ($id: String!, $messageId: String!) { delete_message(parent_id: $id, message_id: $messageId) }',
    { id: getParentId(), messageId },
  );
  andThen?.();
  publish.mockRestore();
}

function openFeed(messageId?: string) {
  const feed = new ChatFeed({ chatType: 'league', parentId: getParentId() }, messageId);
  const close = feed.open();
  endings.push(close);
  const shows = (fields: object) => waitFor(() => expect(feed.getState()).toMatchObject(fields));
  const endsWith = (text: string) =>
    waitFor(() => expect(feed.getState().comments.at(-1)?.text).toBe(text));
  return { feed, close, shows, endsWith };
}

beforeEach(() => {
  toasts = [];
  const shown = messageStream.filter(({ type }) => type === 'toast');
  endings.push(shown.subscribe(({ text }) => toasts.push(text)).dispose);
});

it('lands on the next message when the target is gone, and says so', async () => {
  const ids = postLines(80);
  const next = ids[0];
  await openFeed(adjustId(next, -1)).shows({ scrollRequest: { messageId: next } });
  expect(toasts).toEqual(['Message was deleted.']);
});

it('ends the first load when a jump fails, without calling the message deleted', async () => {
  const [target] = postLines(80);
  // The chat asks again as soon as it has joined its topic, which would mend the failure.
  await session.control('refuse', { operation: 'messages', times: 2 });
  await openFeed(target).shows({ isInitialLoading: false, hasFailed: true });
  expect(toasts).toEqual([expect.stringContaining('something went wrong')]);
});

it('fetches what came or went since, after opening at a message that the device holds', async () => {
  const gone = post('Taken back');
  const target = post('Before');
  const first = openFeed();
  await first.endsWith('Before');
  first.close();
  await deleteUnheard(gone, () => post('Since'));

  const { feed, shows, endsWith } = openFeed(target);
  await shows({ scrollRequest: { messageId: target } });
  const { scrollRequest } = feed.getState();
  feed.onTargetMessageVisible();
  await endsWith('Since');
  await waitFor(() =>
    expect(feed.getState().comments.map(({ text }) => text)).not.toContain('Taken back'),
  );
  await feed.refresh();
  expect(feed.getState().scrollRequest).toBe(scrollRequest);
});

it('goes to the latest messages when one is sent from far up', async () => {
  const [target] = postLines(120);
  const { feed, shows, endsWith } = openFeed(target);
  await shows({ scrollRequest: { messageId: target }, canPaginateNewer: true });
  feed.onTargetMessageVisible();
  expect(feed.getState().commentsWaitingToRenderCount).toBe(0);
  feed.submit({ text: 'Late to this' });
  await shows({ isScrolledToBottom: true, canPaginateNewer: false });
  await endsWith('Late to this');
});

it('misses no message that is written while its first page is on the way', async () => {
  const { feed, endsWith } = openFeed();
  const stop = feed.subscribe(() => {
    if (feed.getState().comments.length === 0) return;
    stop();
    // Stored without an event, as for a chat whose topic is being joined.
    const publish = jest.spyOn(session.world, 'publish').mockImplementationOnce(() => undefined);
    post('Meanwhile');
    publish.mockRestore();
  });
  await endsWith('Meanwhile');
});

it('catches up on what was deleted unheard, also while it stands further up', async () => {
  const messageId = post('Taken back');
  post('Before');
  const { feed, endsWith } = openFeed();
  await endsWith('Before');
  feed.onChangeScrolledToBottom(false);
  await deleteUnheard(messageId, () => post('Since'));

  await feed.catchUp();
  const texts = feed.getState().comments.map(({ text }) => text);
  expect(texts.slice(-2)).toEqual(['Before', 'Since']);
  expect(texts).not.toContain('Taken back');
  expect(feed.getState().commentsWaitingToRenderCount).toBe(1);
});

it('brings the device’s copy of older messages up to date when they are read', async () => {
  const [messageId] = postLines(120);
  const first = openFeed();
  await first.endsWith('Line 119');
  for (const _page of [2, 3]) await first.feed.paginate('older');
  first.close();
  await deleteUnheard(messageId);

  // The topic stays away: nothing else asks for messages.
  await session.control('cut', { name: 'ada', seconds: 600 });
  const { feed, endsWith } = openFeed();
  await endsWith('Line 119');
  await feed.catchUp();
  // A page that fails is asked for again.
  await session.control('drop', { operation: 'messages' });
  await waitFor(() => {
    feed.checkAt(messageId);
    expect(feed.getState().comments.map(({ text }) => text)).not.toContain('Line 0');
  });
  expect(feed.getState().comments.map(({ text }) => text)).toContain('Line 1');
});

it.each([true, false])(
  'catches up once requests get through again (at the end: %s)',
  async (isAtEnd) => {
    // The topic stays away: only requests bring anything.
    await session.control('cut', { name: 'ada', seconds: 600 });
    post('Before');
    const { feed, shows, endsWith } = openFeed();
    await endsWith('Before');
    await feed.refresh();
    feed.onChangeScrolledToBottom(isAtEnd);
    const lastMessageId = post('Meanwhile');
    await session.control('drop', { operation: 'messages' });
    feed.catchUp();
    await shows({ hasFailed: true });

    for (const isInDoubt of [true, false]) {
      appStore.dispatch(updateNetworkState({ type: 'wifi', isInternetReachable: true, isInDoubt }));
    }
    await endsWith('Meanwhile');
    await shows({ hasFailed: false, lastMessageId });
  },
);

it('stays where a jump has led while it caught up', async () => {
  const [target] = postLines(120);
  const { feed, endsWith } = openFeed();
  await endsWith('Line 119');
  feed.onChangeScrolledToBottom(false);
  await Promise.all([feed.catchUp(), feed.jumpTo(target)]);
  expect(feed.getState().comments.map((comment) => comment.message_id)).toContain(target);
});

it('counts what comes while it stands further up, but nothing of somebody who is blocked', async () => {
  await session.followLeague(getParentId(), () => undefined);
  await appStore.dispatch(blockUser(session.idOf('ben')));
  const { feed, shows, endsWith } = openFeed();
  await shows({ isInitialLoading: false });
  feed.onChangeScrolledToBottom(false);
  post('Hidden');
  post('Seen', 'carlawinslow');
  await endsWith('Seen');
  expect(feed.getState().commentsWaitingToRenderCount).toBe(1);
});

it('shows a message at once, even while the first page does not come', async () => {
  await session.control('delay', { operation: 'messages', ms: 300 });
  const { feed } = openFeed();
  feed.submit({ text: 'Anybody?' });
  expect(feed.getState()).toMatchObject({
    isInitialLoading: false,
    comments: [{ text: 'Anybody?' }],
  });
  await waitFor(() => expect(feed.getState().comments.length).toBeGreaterThan(1));
});

it('stays where it is, and says so, when the latest messages cannot be had', async () => {
  const [target] = postLines(120);
  const { feed, shows } = openFeed(target);
  await shows({ scrollRequest: { messageId: target } });
  await session.control('refuse', { operation: 'messages' });
  await feed.jumpToLatest();
  expect(feed.getState().isScrolledToBottom).toBe(false);
  expect(toasts).toHaveLength(1);
});

it('offers to resend a message that failed after its chat was left', async () => {
  const first = openFeed();
  await first.shows({ isInitialLoading: false });
  await session.control('refuse', { operation: 'create_message', message: 'Slow down' });
  first.feed.submit({ text: 'Hello' });
  first.close();

  const { feed } = openFeed();
  const find = () => feed.getState().comments.filter(({ text }) => text === 'Hello');
  await waitFor(() => expect(find()).toMatchObject([{ resubmit: expect.any(Function) }]));
  expect(toasts).toEqual(['Slow down']);
  const [failed] = find();
  if (failed.message_id === undefined) failed.resubmit?.();
  await waitFor(() => expect(find()).toMatchObject([{ message_id: expect.any(String) }]));
});
