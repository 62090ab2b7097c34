/*
 * Tests the chat cache as the app uses it: operations go through the store to a sandbox server,
 * and the results are read from the cached entry and compared with what the server holds. One
 * session and one open chat are shared by the tests, so messages pile up from test to test and the
 * checks look at the newest ones or at ids they have made themselves. Refused, lost and held-back
 * answers are provoked to see that the cache ends up right in whatever order things arrive. The
 * sign-out test has to start a new session for anything that follows.
 */
import { postMessage } from '@sandbox/chat/post';
import { chatOf } from '@sandbox/chat/state';
import { waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore, type Operation } from '@/core/store';
import { localDatabase } from '@/platform/local_database';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { holdAnswer } from '@/test/hold_answer';
import { type OpenChat, openChat } from '@/test/open_chat';
import { logout } from '../auth';
import { createFloatie, localFloatiesState } from '../floaties';
import { createPoll, getAllVotes, unvote, vote } from '../poll';
import { getMessageReactionMembers } from '../reactions';
import { createReceipt, getLastReadUsersMap, groupReadReceipts } from '../read_receipt';
import * as comment from '.';
import { unloadChats } from './cache/sync_storage';

const { dispatch, getState } = appStore;

let demo: DemoSandbox;
let chat: OpenChat;

/**
 * Also called after the sign-out test. It replaces both variables, which is why the helpers read
 * `demo` and `chat` when they are called and keep no copy.
 */
async function start() {
  demo = await startDemoSession();
  chat = await openChat(demo, 'Sunday Supper Club');
}

beforeAll(start);
afterAll(() => demo.stop());

/**
 * What the server holds, oldest first; the cache is measured against this.
 */
const storedIds = (parentId: string) =>
  chatOf(demo.sandbox.world, parentId).messages.map(({ message_id: id }) => id);

/** As the composer does it: shown first, then sent. */
function send(clientId: string, text: string, attachment?: comment.OutgoingAttachment) {
  // The same `clientId` goes into the unsent comment and into the request. It is what ties the two
  // together, so that a sent message takes the place of the one shown before it.
  const { parentId, ada } = chat;
  const author = { author_id: ada.user_id, author_display_name: ada.display_name };
  const unsent = { client_id: clientId, text, created: Date.now(), ...author };
  dispatch(comment.cacheTemporaryComment(parentId, unsent));
  return dispatch(
    comment.createMessage({ text, clientId, parentId, parentType: 'league', attachment }),
  );
}

/**
 * Searches all held comments, unsent ones too, so that a double shows as a second element.
 */
const withText = (text: string) =>
  Object.values(chat.getEntry().comments).filter((one) => one.text === text);

it('shows a message at once, announces it, and holds it once when it is sent', async () => {
  const heard = jest.fn();
  const subscription = messageStream.subscribe(heard);
  const sending = send('first', 'Hello');
  // Read before anything is awaited: with the chat in memory, the change is made during the
  // dispatch itself.
  expect(chat.getNewest()).toMatchObject({ text: 'Hello', temporaryMessageId: expect.any(String) });
  const key = comment.CHAT_KEY(chat.parentId);
  const event = {
    type: 'sync_storage_stream',
    key,
    action: 'data_changed',
    value: chat.getEntry(),
  };
  expect(heard).toHaveBeenCalledWith(event);
  subscription.dispose();

  const { message } = await sending;
  // `toMatchObject` also compares the length of arrays, so the unsent copy must be gone, not just
  // joined by the sent message.
  expect(withText('Hello')).toMatchObject([{ message_id: message?.message_id }]);
});

it('keeps a refused message, and finds one whose answer was lost', async () => {
  await demo.control('refuse', { operation: 'create_message', message: 'Not now.' });
  expect((await send('second', 'Again')).errors).toEqual(['Not now.']);
  // A fresh page doesn't contain the refused message, and merging it must not drop that message.
  // It is still unsent, hence the undefined id below.
  await dispatch(comment.getMessages(chat.parentId));
  expect(withText('Again').map((one) => one.message_id)).toEqual([undefined]);

  // This time the server stores the message and only the answer goes missing. Sending again with
  // the same client id must lead to the stored message: three sends as 'second' leave one entry,
  // with the server's last id.
  await demo.control('lose', { operation: 'create_message' });
  expect((await send('second', 'Again')).isLost).toBe(true);
  await send('second', 'Again');
  expect(withText('Again')).toMatchObject([{ message_id: storedIds(chat.parentId).at(-1) }]);
});

it('follows reactions, pins, edits and deletions, also with the chat open twice', async () => {
  const { parentId, ada } = chat;
  // Joins the chat a second time. Everything after `leaveSecond` shows that leaving once doesn't
  // cut off the one who still has it open.
  const leaveSecond = dispatch(comment.joinChat('league', parentId));
  const id = (await send('third', 'Tpyo')).message!.message_id;
  const expectHeld = (fields: object) =>
    waitFor(() => expect(chat.getEntry().comments[id]).toMatchObject(fields));

  await dispatch(comment.createReaction(id, parentId, 'fire'));
  await chat.asBen(
    `create_reaction(message_id: "${id}", parent_id: "${parentId}", reaction: "goat") { reaction }`,
  );
  await expectHeld({ reactions: { fire: 1, goat: 1 } });
  leaveSecond();
  const { members } = await dispatch(getMessageReactionMembers(id, parentId, 'goat'));
  expect(members).toMatchObject([{ reactor_display_name: 'ben' }]);

  await dispatch(comment.pinMessage(id, parentId));
  await dispatch(comment.changeMessageText(id, parentId, 'Typo'));
  const own = [{ reaction: 'fire', reactor_id: ada.user_id }];
  // `user_reactions` lists only the user's own reactions: ben's goat counts in `reactions` but
  // must not appear here.
  await expectHeld({ pinned: true, edited: true, text: 'Typo', user_reactions: own });
  expect((await dispatch(comment.pinnedMessages(parentId))).messages?.[0].message_id).toBe(id);

  await dispatch(comment.deleteReaction(id, parentId, 'fire'));
  await dispatch(comment.unpinMessage(id, parentId));
  await expectHeld({ pinned: false, user_reactions: [] });
  await dispatch(comment.deleteMessage(id, parentId));
  await expectHeld({ text: '[Deleted]' });
});

it.each<[string, (id: string, parentId: string) => Operation<Promise<unknown>>, object]>([
  ['an edit', (...ids) => comment.changeMessageText(...ids, 'Mended'), { text: 'Mended' }],
  ['a deletion', comment.deleteMessage, { text: '[Deleted]' }],
  [
    'a reaction',
    (...ids) => comment.createReaction(...ids, 'fire'),
    { reactions: { fire: 1 }, user_reactions: [{ reaction: 'fire' }] },
  ],
])('keeps %s that overtakes answers, and makes it count once', async (name, change, fields) => {
  const { parentId } = chat;
  // Only the answer to the sender is held back. The message still comes over the chat's topic, and
  // that is how the cache learns its id before the sender does.
  const deliverSent = await holdAnswer(() => send(name, 'Overtaken'));
  await waitFor(() =>
    expect(chat.getNewest()).toMatchObject({ client_id: name, message_id: expect.any(String) }),
  );
  const id = chat.getNewest().message_id!;
  const expectHeld = () => expect(chat.getEntry().comments[id]).toMatchObject(fields);
  // Asked for before the change, so this page carries the message as it was. Delivered later, it
  // must not undo what the topic has told since.
  const deliverLatest = await holdAnswer(() => dispatch(comment.getMessages(parentId)));
  // This one lacks the message, which so has the change already when it is made again.
  const deliverOlder = await holdAnswer(() => dispatch(comment.getOlderMessages(parentId)));
  await dispatch(change(id, parentId));
  await waitFor(expectHeld);
  // The three held answers now come in one by one, each followed by the same check. For the
  // reaction the count has to stay 1: 0 would mean an old page had won, and 2 that the reaction
  // was added twice.
  await deliverSent();
  expectHeld();
  await deliverLatest();
  expectHeld();
  await deliverOlder();
  expectHeld();
});

// The numbers are places in the list of choices. Voting for 0 and then 1 leaves [1] in a single
// poll, where the second vote replaces the first, and [0, 1] in a multiple one. Taking back 1
// leaves [] and [0].
it.each([
  ['single', [1], []],
  ['multiple', [0, 1], [0]],
] as const)("follows everybody's votes in a %s poll", async (pollType, afterTwo, afterUnvote) => {
  const { parentId } = chat;
  const { poll } = await dispatch(createPoll('Which?', ['Say "this"', 'That'], pollType));
  const { poll_id: pollId, choices_order: choices } = poll!;
  const messageId = (await send(pollType, '', { type: 'poll', id: pollId })).message!.message_id;
  const held = () => getState().poll.pollsMap[pollId];
  const expectOwn = (places: readonly number[]) =>
    waitFor(() => expect(held().user_votes).toEqual(places.map((place) => choices[place])));

  // One after the other, because in a single poll the last vote is the one that stays.
  for (const choice of choices) await dispatch(vote(choice, pollId, parentId, messageId));
  await expectOwn(afterTwo);
  await chat.asBen(`poll_vote(poll_id: "${pollId}", choice_id: "${choices[1]}") { poll_id }`);
  // Two votes: the user's own and ben's.
  await waitFor(() => expect(held().votes[choices[1]]).toBe(2));
  await dispatch(unvote(choices[1], pollId, parentId, messageId));
  await expectOwn(afterUnvote);
  expect((await dispatch(getAllVotes(pollId)))?.data?.at(-1)).toMatchObject({ name: 'ben' });

  // The cached message still holds the poll without any vote.
  dispatch(comment.messagesLoadedFromLocalCache(parentId, chat.getEntry().comments));
  // Ben's vote is the one left after the user took back their own. Loading the cached message must
  // not put its older, voteless poll over the newer one in the store.
  expect(held().votes[choices[1]]).toBe(1);
});

it("shows how far others have read, and moves the league's mark only by one's own", async () => {
  const { parentId, ada, ben } = chat;
  const [older, newest] = storedIds(parentId).slice(-2);
  const ownMark = () => findLeague('Sunday Supper Club').last_read_id;
  const readers = () => getLastReadUsersMap(getState(), 'league', parentId, ada.user_id);

  await dispatch(groupReadReceipts('league', parentId));
  const before = ownMark();
  expect(findLeague('Hardwood Social').last_read_id).toBe(
    storedIds(findLeague('Hardwood Social').league_id).at(-1),
  );
  await chat.asBen(
    `send_read_receipt(parent_type: "league", parent_id: "${parentId}", message_id: "${newest}") { type }`,
  );
  await waitFor(() => expect(readers()[newest]).toContain(ben.user_id));
  // Ben's receipt has arrived by now, as the wait above made sure, so an unchanged mark means
  // something.
  expect(ownMark()).toBe(before);

  // The newest comes first and the older one after it, to show that a late receipt doesn't move
  // the mark back.
  for (const id of [newest, older]) await dispatch(createReceipt('league', parentId, id));
  expect(ownMark()).toBe(newest);
  expect(readers()[newest]).toContain(ben.user_id);
  expect(readers()[newest]).not.toContain(ada.user_id);
});

it("sends only the last floatie of a window, and counts only others' when they come", async () => {
  const { parentId } = chat;
  // Spies without replacing anything, so the floatie is really published and comes back over the
  // topic. The count of 1 at the end therefore also shows that the user's own wasn't counted.
  const publish = jest.spyOn(demo.sandbox.world, 'publish');
  for (const item of ['a', 'b', 'c']) dispatch(createFloatie('league', parentId, item));
  await waitFor(() => expect(publish).toHaveBeenCalled());
  expect(publish.mock.calls.map(([, , floatie]) => floatie)).toMatchObject([{ floatieUrl: 'c' }]);
  publish.mockRestore();

  await chat.asBen(`signal(parent_type: "league", parent_id: "${parentId}", item: "d")`);
  await waitFor(() => expect(localFloatiesState[parentId]).toBeDefined());
  expect(localFloatiesState[parentId]).toBe(1);
});

it.each([
  ['near the end', 70, false],
  ['far back', 120, true],
])('opens at a last read message %s', async (_name, behind, canPaginateNewer) => {
  // The list begins with the last read message. With 70 from there to the end, all 70 are opened
  // and nothing newer is left; with 120, only the first 50 are, and the rest has to be paged.
  const ids = storedIds(chat.parentId).slice(-behind);
  const opened = await dispatch(comment.initializeComments(chat.parentId, ids[0]));
  expect(opened).toMatchObject({ canPaginateOlder: true, canPaginateNewer });
  expect(opened.messages?.map((one) => one.message_id)).toEqual(
    canPaginateNewer ? ids.slice(0, 50) : ids,
  );
});

it('pages both ways through 10,000 messages without a gap or a double, while more arrive', async () => {
  const { world } = demo.sandbox;
  const { parentId, ben, getEntry, leave } = await openChat(demo, 'Back Porch Bowl');
  const post = () =>
    postMessage(world, { type: 'league', id: parentId }, { author: ben, text: 'Hi' });
  // Publishing is silenced while the chat is filled, or thousands of events would reach the open
  // chat and put the messages into the cache before any paging.
  const publish = jest.spyOn(world, 'publish').mockImplementation();
  // Adds whole thousands, so the chat may end up with somewhat more than 10,000: from 40 it would
  // go to 10,040.
  while (storedIds(parentId).length < 10_000) Array.from({ length: 1000 }, post);
  publish.mockRestore();

  const middle = storedIds(parentId)[5000];
  // Starts over in the middle, so that there is something to page on both sides. `inclusive` keeps
  // the middle message itself, which becomes the first held id.
  await dispatch(
    comment.getMessages(parentId, { after: middle, inclusive: true, replaceCache: true }),
  );
  expect(getEntry().ids[0]).toBe(middle);
  while (getEntry().canPaginateOlder || getEntry().canPaginateNewer) {
    const pages = [
      getEntry().canPaginateOlder && dispatch(comment.getOlderMessages(parentId)),
      getEntry().canPaginateNewer && dispatch(comment.getNewerMessages(parentId)),
    ];
    // One message arrives while the pages are on their way and one after they are merged, the two
    // moments at which a live message could leave a gap or come in twice.
    post();
    await Promise.all(pages);
    post();
  }
  await waitFor(() => expect(getEntry().ids.at(-1)).toBe(storedIds(parentId).at(-1)));
  // Compares the whole lists in order, so a gap, a double or a wrong place would each fail.
  expect(getEntry().ids).toEqual(storedIds(parentId));
  leave();
});

it('has the chat again after a restart, with what came before it was opened', async () => {
  await dispatch(comment.getMessages(chat.parentId));
  await demo.control('refuse', { operation: 'create_message' });
  await send('offline', 'Not sent');
  // Taken before memory is emptied, to compare with what is read back from the device.
  const { ids, comments, canPaginateOlder, pagedUntilId } = chat.getEntry();
  // The last id belongs to the unsent message, so the one before it serves as the model. A new id
  // from the server makes it a different message, newer than the rest.
  const pushed = {
    ...comments[ids.at(-2)!],
    client_id: '',
    message_id: demo.sandbox.world.nextId(),
  };

  unloadChats();
  const key = comment.CHAT_KEY(chat.parentId);
  // Memory is empty now, but the store still lists the chat as stored. That is what makes the next
  // change read the device first.
  expect(comment.SyncStorage.has(key)).toBe(true);
  dispatch(comment.newCommentReceived(chat.parentId, pushed as comment.Comment));
  // Joins the load that the received message has already started. The message's change was
  // attached to that promise earlier and so has run when this wait ends.
  await comment.SyncStorage.load(key);
  expect(chat.getEntry()).toMatchObject({
    ids: [...ids, pushed.message_id],
    canPaginateOlder,
    pagedUntilId,
  });
  expect(withText('Not sent')).toHaveLength(1);
});

it('leaves nothing of any chat at sign-out', async () => {
  // Built before the sign-out, as the key contains the id of the signed-in user.
  const key = comment.CHAT_KEY(chat.parentId);
  await dispatch(logout());
  expect(comment.SyncStorage.has(key)).toBe(false);
  // Reads by the prefix common to all chats, so rows of chats other than this one would show up
  // too.
  expect(await localDatabase.readAll('chat:')).toEqual([]);
  expect(localFloatiesState).toEqual({});
  await demo.stop();
  await start();
});
