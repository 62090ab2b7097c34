/*
 * Runs the topic menu against the app's real store and a demo session, with a recorder for what
 * goes over the message bus. Before each test the channels and the topics of two of them are
 * loaded, which findTopic relies on. The tests open a menu through its operation, read the options
 * back from the store, and press them by title.
 */
import { SEEDED } from '@sandbox/channels/seeds';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getMetadataForChannels } from '@/state/channel';
import { createTopic, loadTopics, type Topic } from '@/state/topic';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { openTopicMenu } from './topic_menu';

const demo = liveSession();
const { postedAs } = recordBus();
const { dispatch, getState } = appStore;
// Ada moderates the first, and is a plain member of the second.
const { football, sundays } = SEEDED;

/**
 * Reads the store anew on each call, so a topic looked up after a change shows that change.
 */
const findTopic = (words: string) =>
  Object.values(getState().topic.topicsMap).find(({ title }) => title.includes(words))!;

/**
 * With no actions nothing is dispatched and earlier options would stay in the store, so the first
 * test checks the empty menu before it opens any other.
 */
function openMenu(topic: Topic) {
  dispatch(openTopicMenu(topic));
  return getState().nativeUI.popUpMenuOptions;
}
const titlesFor = (words: string) => openMenu(findTopic(words)).map(({ title }) => title);

beforeEach(() =>
  Promise.all([
    dispatch(getMetadataForChannels()),
    dispatch(loadTopics(football)),
    dispatch(loadTopics(sundays)),
  ]),
);

it('offers what the user’s roles or authorship allow', async () => {
  expect(openMenu(findTopic('superstition'))).toEqual([]);
  await dispatch(createTopic(sundays, 'Fog at noon'));
  // As the author of a topic in a channel where she is a plain member, she gets just the two
  // actions marked isAuthorsOwn.
  expect(titlesFor('Fog')).toEqual(['Edit topic', 'Delete from channel']);
  expect(titlesFor('Welcome')).toEqual([
    'Push Topic',
    'Edit player tags',
    'Unpin from channel',
    'Edit topic',
    'Shadow topic',
    'Delete from channel',
  ]);
});

it('pins and shadows, and says so when that is refused', async () => {
  const choose = (words: string, title: string) =>
    openMenu(findTopic(words))
      .find((option) => option.title === title)!
      .onPress();
  // Compares the whole record of toasts, so a later call repeats the earlier texts. It also shows
  // that pinning, when it succeeds, posts none.
  const expectToasts = (...texts: string[]) =>
    waitFor(() => expect(postedAs('toast').map(({ text }) => text)).toEqual(texts));
  choose('on a tear', 'Pin to top');
  await waitFor(() => expect(findTopic('on a tear').pinned).toBe(true));
  choose('on a tear', 'Shadow topic');
  await expectToasts('Topic shadowed');
  await demo.control('refuse', { operation: 'shadow_topic' });
  choose('highlight', 'Shadow topic');
  await expectToasts('Topic shadowed', 'There was an error');
});
