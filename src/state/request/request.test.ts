import { SEEDED } from '@sandbox/channels/seeds';
import { waitFor } from '@testing-library/react-native';
import { appStore, type StoreAction } from '@/core/store';
import { getDms, listDms } from '@/state/dm';
import { friendSocketEvents, getFriends, listMyFriends, removeFriend } from '@/state/friend';
import { blockUser, unblockUser } from '@/state/user';
import { holdAnswer } from '@/test/hold_answer';
import { liveSession } from '@/test/live_session';
import {
  acceptRequest,
  cancelRequest,
  declineRequest,
  type FriendRequest,
  getAllRequested,
  getAllRequests,
  getDmRequests,
  getInboundRequests,
  getOutboundRequests,
  getPicksInviteRequests,
  getVisibleNotifications,
  newRequestReceived,
  RequestFilter,
  type RequestKind,
  requestAcceptedReceived,
  sendRequest,
} from '.';

const demo = liveSession();
const { dispatch, getState } = appStore;

const inbounds = (kind: RequestKind) => getState().request[kind].inbounds ?? [];
const askers = (kind: RequestKind) => inbounds(kind).map((one) => one.requester_display_name);
const asked = (kind: RequestKind) =>
  getState().request[kind].outbounds?.map((one) => one.requestee_display_name);
const friends = () => getFriends(getState()).map((friend) => friend.friend_display_name);
const leagueId = (name: string) =>
  [...demo.world.leagues.values()].find(({ league }) => league.name === name)!.league.league_id;

const answerAs = (name: string, verb: string, kind: string, requesterId: string, typeId: string) =>
  demo.askAs(
    name,
    `mutation { ${verb}_request(request_type: "${kind}", requester_id: "${requesterId}", type_id: "${typeId}") }`,
  );

function acceptFirst(kind: RequestKind) {
  const [{ requester_id, type_id }] = inbounds(kind);
  return dispatch(acceptRequest(kind, requester_id, type_id));
}

beforeEach(async () => {
  await Promise.all([dispatch(getAllRequests()), dispatch(listMyFriends()), dispatch(listDms())]);
});

it('brings the friend, the conversation and the league with each acceptance', async () => {
  expect(getState().auth.user?.notifications).toMatchObject({ friend_requests: 1, unread_dms: 1 });
  expect(getDmRequests(getState()).map((one) => one.request_type)).toEqual([
    'dm_single',
    'dm_group',
  ]);

  await acceptFirst('friend');
  expect(friends()[0]).toBe('juneapplegarth');
  await acceptFirst('dm_group');
  expect(getDms(getState())[0].title).toBe('Waiver wire watchers');

  await demo.followOwnTopic();
  expect((await acceptFirst('league')).typeData).toMatchObject({ name: 'Lakeside Lineups' });
  await waitFor(() => expect(getState().league.leagues).toContain(leagueId('Lakeside Lineups')));

  await dispatch(getAllRequests());
  expect(getVisibleNotifications(getState(), 25).map((one) => one.request_type)).toEqual([
    'matchmaking_request',
    'dm_single',
  ]);
});

it('follows the other side through a friendship, from asking to its end', async () => {
  await demo.followOwnTopic();
  const ada = demo.idOf('ada');
  await dispatch(sendRequest('friend', demo.idOf('rosaellingham'), ada));
  expect(asked('friend')).toEqual(['rosaellingham', 'fionaquayle']);

  await answerAs('fionaquayle', 'decline', 'friend', ada, ada);
  await answerAs('rosaellingham', 'accept', 'friend', ada, ada);
  await waitFor(() => expect(friends()[0]).toBe('rosaellingham'));
  expect(asked('friend')).toEqual([]);

  await demo.askAs('rosaellingham', `mutation { remove_friend(friend_id: "${ada}") }`);
  await waitFor(() => expect(friends()).not.toContain('rosaellingham'));

  const rosa = demo.idOf('rosaellingham');
  await demo.askAs(
    'rosaellingham',
    `mutation { send_request(request_type: "friend", requestee_id: "${ada}", type_id: "${rosa}") { created } }`,
  );
  await waitFor(() => expect(askers('friend')).toEqual(['rosaellingham', 'juneapplegarth']));
  const counts = (count: number) =>
    waitFor(() => expect(getState().auth.user?.notifications?.friend_requests).toBe(count));
  await counts(2);
  await dispatch(blockUser(rosa));
  await counts(1);
  await dispatch(unblockUser(rosa));
  await counts(2);
});

it('answers from the cache until something changes, also while an answer is on its way', async () => {
  await demo.control('refuse', { operation: 'requests' });
  expect((await dispatch(getAllRequests())).errors).toBeUndefined();

  const june = demo.idOf('juneapplegarth');
  await dispatch(declineRequest('friend', june, june));
  expect((await dispatch(getAllRequests())).errors).toHaveLength(1);
  expect(askers('league')).toEqual(['carlawinslow']);

  const fetching = dispatch(getAllRequests());
  await dispatch(sendRequest('friend', june, demo.idOf('ada')));
  await fetching;
  expect(askers('friend')).toEqual([]);
  expect(asked('friend')).toEqual(['juneapplegarth', 'fionaquayle']);
});

it.each([
  ['refuse', 1],
  ['lose', 0],
])('shows what the server holds after it is made to %s a removal', async (fault, left) => {
  for (const operation of ['decline_request', 'cancel_request', 'remove_friend']) {
    await demo.control(fault, { operation });
  }
  const june = demo.idOf('juneapplegarth');
  const declining = dispatch(declineRequest('friend', june, june));
  expect(askers('friend')).toEqual([]);
  expect((await declining).errors).toHaveLength(1);
  await dispatch(cancelRequest('friend', demo.idOf('fionaquayle'), demo.idOf('ada')));
  await dispatch(removeFriend(demo.idOf('ben')));

  const lists = [askers('friend'), asked('friend'), friends().filter((name) => name === 'ben')];
  expect(lists.map((list) => list?.length)).toEqual([left, left, left]);
});

it('adds no friend whose friendship has ended before his record is here', async () => {
  await dispatch(listMyFriends());
  const [ada, ben] = [demo.idOf('ada'), demo.idOf('ben')];
  const request = { request_type: 'friend', requester_id: ada, requestee_id: ben, type_id: ada };
  const deliver = await holdAnswer(() =>
    dispatch(requestAcceptedReceived(request as unknown as FriendRequest)),
  );
  const { friend_removed: removed } = friendSocketEvents.user!;
  dispatch(removed({ friend_id: ben } as never) as StoreAction);
  await deliver();
  expect(friends()).not.toContain('ben');
});

it('shares a team with a co-owner, and lists one target’s requests beside the others', async () => {
  const supperClub = leagueId('Sunday Supper Club');
  const ivo = demo.idOf('ivokestrel');
  await dispatch(sendRequest('co_owner', ivo, supperClub));
  await dispatch(sendRequest('co_owner', demo.idOf('gusravenhill'), leagueId('Back Porch Bowl')));
  await dispatch(getAllRequested('co_owner', supperClub));
  expect(asked('co_owner')).toEqual(['gusravenhill', 'ivokestrel']);

  await answerAs('ivokestrel', 'accept', 'co_owner', demo.idOf('ada'), supperClub);
  const { rosters, members } = demo.world.leagues.get(supperClub)!;
  const team = [...rosters.values()].find((roster) => roster.owner_id === demo.idOf('ada'));
  expect([team?.co_owners, members.has(ivo)]).toEqual([[ivo], true]);
});

it('opens a conversation with a stranger, and a private channel, only by a yes', async () => {
  await demo.followOwnTopic();
  const { typeData } = await acceptFirst('dm_single');
  expect(getDms(getState())[0]).toMatchObject({ dm_type: 'single', ...typeData });

  const { backRoom, trades } = SEEDED;
  const [ada, june] = ['ada', 'juneapplegarth'].map(demo.idOf);
  expect((await dispatch(sendRequest('channel', june, backRoom))).errors).toHaveLength(1);
  await dispatch(sendRequest('channel', june, trades));
  expect((await dispatch(getOutboundRequests('channel'))).requests).toHaveLength(1);

  await demo.askAs(
    'ben',
    `mutation { send_request(request_type: "channel", requestee_id: "${ada}", type_id: "${backRoom}") { created } }`,
  );
  const { requests } = await dispatch(getInboundRequests('channel'));
  expect(requests).toMatchObject([{ type_name: 'The back room' }]);
  await dispatch(acceptRequest('channel', demo.idOf('ben'), backRoom));
  await waitFor(() => expect(getState().channel.channels).toContain(backRoom));
});

it('refuses what may not be asked, and lets nobody answer for another', async () => {
  const ada = demo.idOf('ada');
  await demo.askAs(
    'zoewhitcombe',
    `mutation { block_user(blocked_user_id: "${ada}") { user_id } }`,
  );
  const refused: [RequestKind, string, string, RegExp][] = [
    ['friend', 'ben', ada, /friends already/],
    ['friend', 'ada', ada, /somebody else/],
    ['friend', 'juneapplegarth', ada, /asked you already/],
    ['friend', 'zoewhitcombe', ada, /cannot be reached/],
    ['league', 'ivokestrel', leagueId('Sunday Supper Club'), /full/],
    ['league', 'ivokestrel', leagueId('Lakeside Lineups'), /not a member/],
    ['co_owner', 'ben', leagueId('Sunday Supper Club'), /has a team/],
  ];
  for (const [kind, name, typeId, reason] of refused) {
    const { errors } = await dispatch(sendRequest(kind, demo.idOf(name), typeId));
    expect(errors?.[0]).toMatch(reason);
  }
  const june = demo.idOf('juneapplegarth');
  expect((await answerAs('ben', 'accept', 'friend', june, june)).errors).toHaveLength(1);
});

it('tells squads from leagues, leaves channels out, and takes the newest', () => {
  const [model] = inbounds('league');
  const receive = (id: string, minutes: number, details: Partial<FriendRequest> = {}) =>
    dispatch(
      newRequestReceived({ ...model, type_id: id, created: model.created + minutes, ...details }),
    );
  const squad = { type_metadata: { sport: 'lounge' } };
  receive('squad 1', 1, squad);
  receive('squad 2', 2, squad);
  receive('league', 3);
  receive('league', 3);
  receive('channel', 4, { request_type: 'channel' });

  const ids = (requests: readonly FriendRequest[]) => requests.map((one) => one.type_id);
  expect(ids(getVisibleNotifications(getState(), 3))).toEqual(['squad 1', 'squad 2', 'league']);
  expect(ids(getVisibleNotifications(getState(), 25, RequestFilter.LEAGUE))).toEqual([
    leagueId('Back Porch Bowl'),
    model.type_id,
    'league',
  ]);
  expect(ids(getPicksInviteRequests(getState()))).toEqual(['squad 2', 'squad 1']);
});

it('shows nothing that somebody blocked asks for, until the block ends', async () => {
  const june = demo.idOf('juneapplegarth');
  const isShown = () =>
    getVisibleNotifications(getState(), 25).some((one) => one.requester_id === june);
  expect(isShown()).toBe(true);
  await dispatch(blockUser(june));
  expect(isShown()).toBe(false);
  await dispatch(unblockUser(june));
  expect(isShown()).toBe(true);
});
