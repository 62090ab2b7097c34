/*
 * Tests how useChannelTopics pages, refreshes, reports a failure and catches up, against a live
 * sandbox session. The tests compare listShown, taken from the app's store, with listOpen, taken
 * from the sandbox's own records, by ids and order. Both leave out pinned and shadowed topics, as
 * otherwise the two could not be equal.
 */
import { SEEDED } from '@sandbox/channels/seeds';
import { newestFirst } from '@sandbox/topics/state';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { createTopic, deleteTopic, getTopicsData } from '@/state/topic';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import { useChannelTopics } from './use_channel_topics';

const demo = liveSession();
const { dispatch, getState } = appStore;
const { football } = SEEDED;

const listShown = () =>
  getTopicsData(getState(), football)
    .latestTopics.filter(({ pinned, shadowed }) => !pinned && !shadowed)
    .map((topic) => topic.topic_id);

const listOpen = () =>
  [...demo.world.topics.values()]
    .filter((topic) => topic.channel_id === football && !topic.pinned)
    .filter(({ hidden, shadowed, deleted }) => !hidden && !shadowed && !deleted)
    .sort(newestFirst)
    .map((topic) => topic.topic_id);

/**
 * The hook fetches by itself when it mounts, so 'ready' means that the first page has arrived.
 */
async function open() {
  const { result } = renderHook(() => useChannelTopics(football), { wrapper });
  await waitFor(() => expect(result.current.status).toBe('ready'));
  return result;
}

it('pages to the end while topics come and go, and keeps all pages at a refresh', async () => {
  const channel = await open();
  expect(listShown()).toHaveLength(20);
  // Each round shifts the list at both ends before it asks for the next page: one topic is added
  // and the last one shown is deleted.
  while (getState().topic.paginationStatus[football]) {
    await dispatch(createTopic(football, 'Snow is coming'));
    // The next page must not begin after this one.
    await dispatch(deleteTopic(listShown().at(-1)!, football));
    await act(() => channel.current.loadMore());
  }
  expect(listShown()).toEqual(listOpen());
  expect(listShown().length).toBeGreaterThan(30);

  const creation = `create_topic(channel_id: "${football}", title: "Wind") { topic_id }`;
  // Posted by another user directly in the sandbox, past this app's store, so the refresh has to
  // bring it in.
  await demo.askAs('ben', `mutation { ${creation} }`);
  await act(() => channel.current.pull());
  expect(listShown()).toEqual(listOpen());
});

it('tells of a page that failed, and fetches it at the next try', async () => {
  const channel = await open();
  await demo.control('refuse', { operation: 'load_topics' });
  await act(() => channel.current.loadMore());
  expect(channel.current.pageStatus).toBe('failed');
  // Works only if the failed try has released the hook's paging lock; otherwise this call would
  // return at once and the status would stay 'failed'.
  await act(() => channel.current.loadMore());
  expect(channel.current.pageStatus).toBe('ready');
  expect(listShown()).toEqual(listOpen());
});

it('catches up with what was posted while the connection was away', async () => {
  await open();
  const creation = `create_topic(channel_id: "${football}", title: "Wind") { topic_id }`;
  await demo.askAs('ben', `mutation { ${creation} }`);
  // Proves that the topic was really missed. Without this the last expectation could pass with no
  // catching up at all.
  expect(listShown()).not.toEqual(listOpen().slice(0, 20));
  await demo.followChannel(football);
  await waitFor(() => expect(listShown().slice(0, 20)).toEqual(listOpen().slice(0, 20)));
});
