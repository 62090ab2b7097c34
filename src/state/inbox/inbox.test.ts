/*
 * Follows Ada's inbox in the real store while other people, or Ada on another device, act through
 * `demo.askAs`. Their changes reach the store on their own and not as an answer to the test, hence
 * the many `waitFor`. The state holds all mentions and the unread ones as two lists, and the
 * user's account has a count of its own; the tests check that these stay in step.
 */
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { listDms } from '@/state/dm';
import { deleteTopic } from '@/state/topic';
import { blockUser, unblockUser } from '@/state/user';
import { findLeague } from '@/test/demo_session';
import { holdAnswer } from '@/test/hold_answer';
import { liveSession } from '@/test/live_session';
import * as inbox from '.';

const demo = liveSession();
const { dispatch, getState } = appStore;

/**
 * Read anew on each call, because the state object is replaced when it changes.
 */
const held = () => getState().inbox;
/**
 * The length of the unread list and the number on the account come from different places and have
 * to agree.
 */
const counts = () => [
  held().unreadMentions.length,
  getState().auth.user?.notifications?.unread_mentions,
];
/**
 * Only a topic's mention has a `channel_id` here; those that `mentionAda` writes go to a league.
 * After the topic is deleted this gives `undefined`, despite the `!`.
 */
const findTopicMention = () => held().unreadMentions.find((one) => one.metadata.channel_id)!;

/**
 * The text also serves as `client_id`, so each call within a test needs a different one, and it
 * must not contain double quotes.
 */
async function mentionAda(text: string, author = 'ben') {
  const chat = `parent_type: "league", parent_id: "${findLeague('Sunday Supper Club').league_id}"`;
  const sent = `text: "@ada ${text}", client_id: "${text}"`;
  await demo.askAs(author, `mutation { create_message(${chat}, ${sent}) { message_id } }`);
}

beforeEach(() => demo.followOwnTopic());

it('counts unread mentions from the start, as they come, and as they are read', async () => {
  const [atStart = 0] = counts();
  expect(findTopicMention().metadata.parent_name).toBe('Football');
  expect(counts()).toEqual([atStart, atStart]);
  // Ada mentioning herself does not count: two messages are sent, but the numbers rise by one.
  await mentionAda('note to self', 'ada');
  await mentionAda('your move');
  await waitFor(() => expect(counts()).toEqual([atStart + 1, atStart + 1]));
  const [{ message_id: messageId, metadata }] = held().mentions;
  expect(metadata).toMatchObject({ text: '<@ada> your move', parent_name: 'Sunday Supper Club' });

  // Sent past the store, as from another device, so the app can learn of it only from the server.
  await demo.askAs('ada', `{ mark_mention_as_read(message_id: "${messageId}") }`);
  await waitFor(() => expect(counts()).toEqual([atStart, atStart]));
  await dispatch(inbox.markMentionAsRead(findTopicMention().message_id));
  await waitFor(() => expect(counts()).toEqual([atStart - 1, atStart - 1]));
  await dispatch(inbox.clearUnreadMentions());
  await waitFor(() => expect(counts()).toEqual([0, 0]));
  expect(held().mentions.filter((mention) => mention.unread)).toEqual([]);
});

it('keeps a new mention and a read mark that overtake the list', async () => {
  const { message_id: readId } = findTopicMention();
  // The answer is made now but kept back, so it knows neither of the read mark nor of the mention
  // that follow.
  const deliver = await holdAnswer(() => dispatch(inbox.getMentions({ unread: true })));
  await demo.askAs('ada', `{ mark_mention_as_read(message_id: "${readId}") }`);
  await mentionAda('overtaking');
  await waitFor(() => expect(held().unreadMentions[0].metadata.text).toContain('overtaking'));
  // Taken when both changes have arrived; the late answer must not bring the read mention back or
  // drop the new one.
  const { unreadMentions } = held();
  await deliver();
  expect(held().unreadMentions).toEqual(unreadMentions);
});

it('leaves out what somebody blocked has written, until the block ends', async () => {
  await dispatch(inbox.getMentions());
  await mentionAda('listen');
  await waitFor(() => expect(held().mentions[0].metadata.text).toContain('listen'));
  const { author_id: author } = held().mentions[0].metadata;
  const isShown = () =>
    inbox.getVisibleMentions(getState()).some(({ metadata }) => metadata.author_id === author);
  expect(isShown()).toBe(true);
  await dispatch(blockUser(author));
  expect(isShown()).toBe(false);
  // The mention shows again without the test asking for the list, so blocking has to hide it and
  // not lose it.
  await dispatch(unblockUser(author));
  expect(isShown()).toBe(true);
});

it('pages mentions by twenty, and keeps them through other answers', async () => {
  // One after the other, which fixes their order. Twenty fill a page exactly, so more is expected
  // after it.
  for (let number = 0; number < 20; number += 1) await mentionAda(`number ${number}`);
  await dispatch(inbox.getMentions());
  expect([held().mentions.length, held().hasPaginationMentions]).toEqual([20, true]);
  await dispatch(inbox.getMentions({ before: held().mentions[19].message_id }));
  const { mentions } = held();
  // No mention may appear twice where the two pages meet.
  expect(new Set(mentions.map((mention) => mention.message_id)).size).toBe(mentions.length);
  expect(mentions.length).toBeGreaterThan(21);

  await dispatch(inbox.getMentions({ unread: true }));
  // Neither the answer for unread mentions nor a refused request may shorten the pages already
  // held.
  await demo.control('refuse', { operation: 'mentions' });
  await dispatch(inbox.getMentions());
  expect([held().mentions, held().hasPaginationMentions]).toEqual([mentions, false]);
});

it('opens the topic of a mention, which goes when the topic is deleted', async () => {
  // Kept in variables because the mention is gone once the topic is deleted, and the ids are
  // needed once more after that.
  const { parent_id: topicId, metadata } = findTopicMention();
  const ids = { topicId, channelId: metadata.channel_id };
  expect(inbox.getParentDataForChat(getState(), 'topic', topicId)).toEqual({});
  await dispatch(inbox.getInboxParentData(ids));
  dispatch(inbox.selectInboxItem(topicId, 'topic'));
  // Without a type the topic is still found by its id alone.
  const topic = inbox.getParentDataForChat(getState(), undefined, topicId);
  expect(topic).toMatchObject({ topic_id: topicId, num_messages: 4 });
  expect(inbox.getSelectedInboxParentData(getState())).toBe(topic);

  await dispatch(deleteTopic(topicId, ids.channelId!));
  await waitFor(() => expect(findTopicMention()).toBeUndefined());
  const { errors } = await dispatch(inbox.getInboxParentData(ids));
  expect(errors).toEqual(['This topic has been deleted.']);
});

it('asks for the conversation unless both ids of a topic are given', async () => {
  const { dms } = await dispatch(listDms({ unread: true }));
  const dmId = dms![0].dm_id;
  // A topic id without its channel is not enough, so the conversation is loaded.
  await dispatch(inbox.getInboxParentData({ topicId: '1', dmId }));
  expect(inbox.getParentDataForChat(getState(), 'dm', dmId)).toEqual(dms![0]);
});

it('lists the user’s topics and comments', async () => {
  await Promise.all([dispatch(inbox.getMyTopics()), dispatch(inbox.getCommentedTopics())]);
  const { topics, commented, hasPaginationTopics } = held();
  expect([topics.length, commented.length, hasPaginationTopics]).toEqual([2, 4, false]);
  expect(commented[0].metadata).toMatchObject({
    title: expect.stringContaining('superstition'),
    text: expect.stringContaining('Same mug'),
  });
  // Nothing is older than the fourth and last comment. The empty page must leave the very same
  // array in place, so that views do not render again.
  await dispatch(inbox.getCommentedTopics({ before: commented[3].type_id }));
  expect(held().commented).toBe(commented);
});
