/*
 * Takes a chat of every parent type through the same talk in a sandbox session: a poll sent and
 * voted on, a reaction, a read receipt, a report and a deletion, with refusals for those who lack
 * the right. `PARENTS` finds or prepares the parent, `open` joins and loads its chat, and the
 * checks then read the cache, which follows the chat's topic. Two more tests cover attachments and
 * metadata that members may not set, and a page that arrives after the user has changed.
 */
import { SEEDED } from '@sandbox/channels/seeds';
import { topicsOf } from '@sandbox/topics/state';
import { waitFor } from '@testing-library/react-native';
import { mainSocket } from '@/core/realtime';
import { appStore } from '@/core/store';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { login } from '../auth';
import { changeDmTitle, getDms, listDms } from '../dm';
import { createPoll, getPoll, vote } from '../poll';
import { createReceipt } from '../read_receipt';
import { endSession } from '../session';
import { createTopic, getTopic } from '../topic';
import * as comment from '.';

const demo = liveSession();
const { dispatch, getState } = appStore;

const STRANGER = 'juneapplegarth';

/** A chat of each kind in which ada and ben may write. */
const PARENTS: Record<comment.ParentType, () => Promise<string>> = {
  league: async () => findLeague('Back Porch Bowl').league_id,
  // The demo league must have a draft: `!` only quiets the type check, and a missing id would go
  // on as undefined.
  draft: async () => findLeague('Back Porch Bowl').draft_id!,
  async dm() {
    // `getDms` reads the store, so the list has to be loaded first. The id is then taken from the
    // answer to the rename, which makes a refused rename fail here.
    await dispatch(listDms());
    const group = getDms(getState()).find(({ title }) => title === 'Draft night')!;
    return (await dispatch(changeDmTitle(group.dm_id, 'Porch'))).dm!.dm_id;
  },
  async topic() {
    // Hidden and shadowed topics are passed over, as the chat must be one that both members can
    // use.
    const open = topicsOf(demo.world, SEEDED.football).find((one) => !one.hidden && !one.shadowed)!;
    return (await dispatch(getTopic(SEEDED.football, open.topic_id))).topic!.topic_id;
  },
};

/**
 * `joinChat` returns the function that leaves, not a promise. To have something to wait for, a
 * second channel joins the same topic, and its first reply is awaited. The listener is set before
 * `join`, so that the reply can't be missed.
 */
async function open(parentType: comment.ParentType, parentId: string) {
  const watcher = mainSocket.openChannel(`${parentType}:${parentId}`);
  const joined = new Promise((resolve) => watcher.on('phx_reply', resolve));
  watcher.join();
  const leave = dispatch(comment.joinChat(parentType, parentId));
  await Promise.all([joined, dispatch(comment.getMessages(parentId))]);
  watcher.leave();
  return leave;
}

// Runs once for each parent type. As `PARENTS` is a `Record` over them, a new type without a way
// to get its chat doesn't compile.
it.each(Object.values(comment.PARENT_TYPE))(
  'carries the talk of a %s, and keeps to its rights',
  async (parentType) => {
    const parentId = await PARENTS[parentType]();
    const leave = await open(parentType, parentId);
    // Looks into the cache anew at each call, so that `waitFor` sees entries that were replaced
    // meanwhile.
    const held = (id: string) => comment.SyncStorage.get(comment.CHAT_KEY(parentId)).comments[id];
    const at = `parent_id: "${parentId}"`;
    const say = (name: string) =>
      demo.askAs(
        name,
        `mutation { create_message(${at}, parent_type: "${parentType}", text: "Hi") { message_id } }`,
      );

    const { poll_id: pollId, choices_order: choices } = (
      await dispatch(createPoll('Tart?', ['Yes', 'No']))
    ).poll!;
    const attachment = { type: 'poll', id: pollId } as const;
    const sending = { text: 'Vote', clientId: 'mine', parentId, parentType, attachment };
    const ownId = (await dispatch(comment.createMessage(sending))).message!.message_id;
    await dispatch(vote(choices[0], pollId, parentId, ownId));
    expect((await dispatch(getPoll(pollId)))?.poll?.user_votes).toEqual([choices[0]]);

    const hisId = (await say('ben')).data.create_message.message_id;
    await dispatch(comment.createReaction(hisId, parentId, 'fire'));
    await waitFor(() => expect(held(hisId).reactions).toEqual({ fire: 1 }));
    const { messages } = await dispatch(comment.loadCommentsByReaction(parentId, 'fire'));
    expect(messages?.map((one) => one.message_id)).toContain(hisId);
    expect((await dispatch(createReceipt(parentType, parentId, hisId))).errors).toBeUndefined();
    expect((await dispatch(comment.reportMessage(hisId, parentId))).errors).toBeUndefined();

    const refusals = await Promise.all([
      say(STRANGER),
      demo.askAs(STRANGER, `mutation { pin_message(${at}, message_id: "${ownId}") }`),
      demo.askAs('ben', `mutation { delete_message(${at}, message_id: "${ownId}") }`),
      dispatch(comment.changeMessageText(hisId, parentId, 'I give up')),
    ]);
    // Each of the four must fail with exactly one error: a stranger writes, a stranger pins, ben
    // deletes a message that isn't his, and the session's user edits ben's. They have to resolve
    // with `errors`, since a rejection would end `Promise.all`.
    expect(refusals.map(({ errors }) => errors?.length)).toEqual([1, 1, 1, 1]);

    await dispatch(comment.deleteMessage(ownId, parentId));
    await waitFor(() => expect(held(ownId).text).toBe('[Deleted]'));
    leave();
  },
);

it('lets no member pass for the platform with a topic or a poll', async () => {
  const attachment = { type: 'trophy', data: { name: 'Champion' } } as const;
  const forged = await Promise.all([
    dispatch(createTopic(SEEDED.football, 'I won', { attachment })),
    demo.askAs(
      'ben',
      'mutation { create_poll(prompt: "Veto?", choices: ["Yes", "No"], k_metadata: ["poll_type"], v_metadata: ["veto"]) { poll_id } }',
    ),
  ]);
  expect(forged.map(({ errors }) => errors?.length)).toEqual([1, 1]);
});

it('gives the next user nothing of a page that was on its way at the sign-out', async () => {
  const parentId = await PARENTS.league();
  // Holds the page back for 300 ms, so that sign-out and the next sign-in can overtake it.
  await demo.control('delay', { operation: 'messages', ms: 300 });
  const page = dispatch(comment.getMessages(parentId));
  await dispatch(listDms());
  await endSession(dispatch);
  await dispatch(login('ben', 'touchdown2'));
  // Without this wait the check below could pass merely because the page hadn't arrived yet.
  await page;
  // The key is built after ben's sign-in and so has his user id. A late page that was still merged
  // would land under just this key, because `changeChat` builds its key when the answer comes.
  expect(comment.SyncStorage.has(comment.CHAT_KEY(parentId))).toBe(false);
});
