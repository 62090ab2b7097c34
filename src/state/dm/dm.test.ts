/*
 * Runs the operations, reducer, selectors and socket events of conversations together against a
 * demo session in which ada is the signed-in user. What she dispatches is awaited and can be
 * checked at once. What others do through `askAs`, and what she writes from another device,
 * reaches the store later by socket, so those checks sit in `waitFor`. The tests read the shared
 * `appStore`, which `beforeEach` fills with the list and the requests before it follows her own
 * topic.
 */
import { waitFor } from '@testing-library/react-native';
import { mainSocket } from '@/core/realtime';
import { appStore } from '@/core/store';
import { changeMessageText, joinChat } from '@/state/comment';
import { createReceipt } from '@/state/read_receipt';
import { getDmRequests, getLeagueDmRequests } from '@/state/request';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import * as dms from '.';

const demo = liveSession();
const { dispatch, getState } = appStore;

/** A conversation's title, or the other person's name. */
const nameOf = ({ dm_id, title }: dms.Dm) =>
  title ?? dms.getDmOtherMembers(getState(), dm_id, demo.idOf('ada'))[0].display_name;
const names = (list = dms.getDms(getState())) => list.map(nameOf);
/**
 * Looks through the records and not the list, so it also finds a conversation that is hidden or
 * was left. Without a match it gives undefined despite the `!`, and reading a field of it throws;
 * inside `waitFor` that only means another try.
 */
const find = (name: string) =>
  Object.values(getState().dm.dmsMap).find((dm) => nameOf(dm) === name)!;
const isUnread = (name: string) => dms.getIsDmUnread(getState(), find(name).dm_id);
const unreadCounter = () => getState().auth.user?.notifications?.unread_dms;

const write = (author: string, dmId: string, text: string) =>
  demo.askAs(
    author,
    `mutation { create_message(parent_type: "dm", parent_id: "${dmId}", text: "${text}", client_id: "${text}") { message_id } }`,
  );

beforeEach(async () => {
  await dispatch(dms.listDms({ includeRequests: true }));
  await demo.followOwnTopic();
});

it('lists, sorts and finds conversations, and keeps them through other answers', async () => {
  const state = getState();
  expect(names()).toEqual(['ben', 'carlawinslow', 'Draft night', 'gretalindqvist']);
  expect(getDmRequests(state)).toHaveLength(2);
  expect(names(dms.getDmsSortedByUnread(state))[0]).toBe('carlawinslow');
  // The search ignores case and looks at beginnings. 'Draft night' does not begin with 'car', so
  // it is found through the name of one of its people.
  expect(names(dms.getDmsBySearch(state, 'CAR'))).toEqual(['carlawinslow', 'Draft night']);
  expect(dms.getDisplayDmIds(state, 1)).toEqual([find('ben').dm_id]);
  const { league_id: porch } = findLeague('Back Porch Bowl');
  expect(names(dms.getLeagueDms(state, porch))).toEqual(['ben']);
  // Three conversations reach outside the league, but `onlyUnread` is true and just one of them is
  // unread.
  expect(names(dms.getOtherLeagueDms(state, porch, true))).toEqual(['carlawinslow']);
  const [{ requester_id: user_id }] = getDmRequests(state);
  // A made-up league '1' whose one member has the id of the first requester. The real league then
  // yields no request and this one yields 1.
  const usersInLeague = { '1': [{ ...state.league.usersInLeague[porch][0], user_id }] };
  const joined = { ...state, league: { ...state.league, usersInLeague } };
  expect([porch, '1'].map((id) => getLeagueDmRequests(joined, id).length)).toEqual([0, 1]);

  expect((await dispatch(dms.listDms({ unread: true }))).dms).toHaveLength(1);
  await dispatch(dms.listDms());
  await demo.control('refuse', { operation: 'my_dms' });
  await dispatch(dms.listDms());
  // `toBe` compares identity: neither the unread list, nor an equal full list, nor a refused
  // request may replace the state object, or selectors would compute anew for nothing.
  expect(getState().dm).toBe(state.dm);
});

it('hides a conversation until its next message, which is unread until it is read', async () => {
  const { dm_id: dmId } = find('ben');
  await dispatch(dms.hideDm(dmId));
  expect(names()).not.toContain('ben');

  await write('ben', dmId, 'Still there?');
  await waitFor(() => expect(names()).toContain('ben'));
  expect([find('ben').last_message_text, isUnread('ben')]).toEqual(['Still there?', true]);
  // One conversation was unread from the start, and ben's message makes it 2.
  await waitFor(() => expect(unreadCounter()).toBe(2));

  dispatch(createReceipt('dm', dmId, find('ben').last_message_id!));
  // An older receipt that comes late must not move the mark back, or the conversation would turn
  // unread again.
  dispatch(createReceipt('dm', dmId, '1'));
  expect(isUnread('ben')).toBe(false);

  // Her own message moves the read mark along with it, so nothing becomes unread.
  await write('ada', dmId, 'From my other phone');
  await waitFor(() => expect(find('ben').last_message_text).toBe('From my other phone'));
  expect(isUnread('ben')).toBe(false);

  const leaveChat = dispatch(joinChat('dm', dmId));
  const chat = mainSocket.openChannel(`dm:${dmId}`);
  // Waits until the channel has been joined, so that it is already listening when the edit goes
  // out.
  await new Promise((joined) => {
    chat.on('topic_joined', joined);
    chat.join();
  });
  await dispatch(changeMessageText(find('ben').last_message_id!, dmId, 'From my other fone'));
  await waitFor(() => expect(find('ben').last_message_text).toBe('From my other fone'));
  leaveChat();
  chat.leave();

  await dispatch(dms.clearUnreadDms());
  expect(isUnread('carlawinslow')).toBe(false);
  await waitFor(() => expect(unreadCounter()).toBe(0));
});

it('takes friends into a group at once, asks strangers, and follows the others’ changes', async () => {
  const [ben, edgar] = [demo.idOf('ben'), demo.idOf('edgarsollis')];
  const dmId = (await dispatch(dms.createDm('group', [ben, edgar]))).dm!.dm_id;
  const members = async () =>
    (await dispatch(dms.getDmMembers(dmId))).members?.map((member) => member.display_name);
  // The group may be told of twice, by the answer and by a `dm_joined` event, and must still be
  // listed once.
  expect(dms.getDisplayDmIds(getState()).filter((id) => id === dmId)).toHaveLength(1);
  // The members are given in the other order on purpose: the lookup goes by who they are, not by
  // their order.
  expect((await dispatch(dms.getDmByMembers([edgar, ben]))).dm?.dm_id).toBe(dmId);
  expect(await members()).toEqual(['ada', 'ben']);
  // Edgar has only been asked, so he is not among the members yet and his message is refused.
  expect((await write('edgarsollis', dmId, 'Too early')).errors).toHaveLength(1);

  await dispatch(dms.addMember(dmId, [demo.idOf('carlawinslow')]));
  await demo.askAs('ben', `mutation { update_dm_title(dm_id: "${dmId}", title: "Us") { title } }`);
  await demo.askAs('ben', `mutation { leave_dm(dm_id: "${dmId}") { dm_id } }`);
  await waitFor(() =>
    expect(find('Us').recent_users?.map((user) => user.display_name)).toEqual([
      'ada',
      'carlawinslow',
      'edgarsollis',
    ]),
  );

  await dispatch(dms.getMultipleDmMembers([dmId, find('ben').dm_id]));
  // `real_name` is asked for by `getMultipleDmMembers` but not by `getDmMembers`, so this also
  // shows which of the two filled `members`.
  expect(dms.getMembersMap(getState(), find('ben').dm_id)[ben].real_name).toBe('Ben Castell');
  await dispatch(dms.updateDmPreference(dmId, false, true));
  expect((await dispatch(dms.getDmSettings(dmId))).dmMember).toMatchObject({ allow_pn: false });

  // The answer to leaving gets lost, yet the list must come out right and the members must be
  // closed to her.
  await demo.control('lose', { operation: 'leave_dm' });
  expect((await dispatch(dms.leaveDm(dmId))).isLost).toBe(true);
  expect(names()).not.toContain('Us');
  expect(await members()).toBeUndefined();
});

it('keeps one conversation for two people, whoever begins it, and closes it to the blocked', async () => {
  const again = await dispatch(dms.createDm('single', [demo.idOf('ben')]));
  expect(again.dm?.dm_id).toBe(find('ben').dm_id);

  const [{ type_id: offered }] = getDmRequests(getState());
  const answered = await dispatch(dms.createDm('single', [demo.idOf('hanatrevelyan')]));
  // Hana's open request already holds a conversation with ada. Creating one answers with that id
  // instead of a second conversation, and the request goes away, from 2 to 1.
  expect(answered.dm?.dm_id).toBe(offered);
  await waitFor(() => expect(getDmRequests(getState())).toHaveLength(1));

  const ada = demo.idOf('ada');
  await demo.askAs(
    'elenafarrow',
    `mutation { create_dm(dm_type: "single", members: ["${ada}"]) { dm_id } }`,
  );
  // This one comes by socket alone, and newcomers go to the front of the list.
  await waitFor(() => expect(names()[0]).toBe('elenafarrow'));

  await demo.askAs('ben', `mutation { block_user(blocked_user_id: "${ada}") { user_id } }`);
  expect((await write('ada', find('ben').dm_id, 'Hello?')).errors).toHaveLength(1);
});
