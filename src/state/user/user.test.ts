import { addPerson } from '@sandbox/accounts/people';
import { DAY } from '@sandbox/clock';
import { appStore } from '@/core/store';
import { getProfile } from '@/state/profile';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import {
  addDismissal,
  ban,
  blockUser,
  getBlockedUsers,
  listChannelBans,
  listChannelMembers,
  queryChannelBans,
  queryChannelUsers,
  queryUsers,
  removeDismissal,
  searchUserLeagues,
  searchUserLeaguesAndDms,
  unban,
  unblockUser,
} from '.';

const { dispatch, getState } = appStore;
const demo = liveSession();

/** Ada moderates the first, whose admin is carla, and is a plain member of the second. */
const FOOTBALL = '250000000000000000';
const SUNDAYS = '250000000000000002';

const namesOf = ({ users = [] }: { users?: { display_name?: string }[] }) =>
  users.map((user) => user.display_name);

it('finds people, but not those who block the user, and own leagues and conversations', async () => {
  expect(namesOf(await dispatch(queryUsers('B')))).toEqual(['ben', 'biancaorrery']);
  await demo.askAs(
    'ben',
    `mutation { block_user(blocked_user_id: "${demo.idOf('ada')}") { user_id } }`,
  );
  expect(namesOf(await dispatch(queryUsers('B')))).toEqual(['biancaorrery']);

  const { league_id: leagueId } = findLeague('Hardwood Social');
  expect((await dispatch(searchUserLeagues('hardw'))).leagues).toEqual([leagueId]);
  expect(await dispatch(searchUserLeaguesAndDms('draft night'))).toMatchObject({
    leagues: [],
    dms: [expect.any(String)],
  });
});

it('pages through a channel’s members, and keeps them until another channel is chosen', async () => {
  const { members } = demo.world.channels.get(FOOTBALL)!;
  while (members.size < 52) {
    const fan = addPerson(demo.world, { displayName: `fan${members.size}`, created: 0 });
    members.set(fan.user_id, { roleIds: [] });
  }
  const first = await dispatch(listChannelMembers(FOOTBALL));
  expect(first).toMatchObject({ isPagination: false, hasMorePagination: true });
  const second = await dispatch(listChannelMembers(FOOTBALL, namesOf(first).at(-1)));
  expect(second).toMatchObject({ isPagination: true, hasMorePagination: false });
  expect(Object.keys(getState().user.channelUsersMap)).toHaveLength(52);

  dispatch({ type: 'channel/SELECT_CHANNEL', channelType: '', channelId: SUNDAYS });
  await dispatch(queryChannelUsers(SUNDAYS, 'ad'));
  expect(Object.keys(getState().user.channelUsersMap)).toEqual([demo.idOf('ada')]);

  const change = { roleId: '7', roleType: 'channel', typeId: SUNDAYS, userId: demo.idOf('ada') };
  const getRoleIds = () => getState().user.channelUsersMap[change.userId].role_ids;
  dispatch({ type: 'roles/ASSIGN_ROLE', ...change });
  expect(getRoleIds()).toEqual(['7']);
  dispatch({ type: 'roles/ASSIGN_ROLE_ERRORS', errors: [], ...change });
  expect(getRoleIds()).toEqual([]);
});

it('bans for a week, shows it in the profile, and lifts the ban', async () => {
  const ben = demo.idOf('ben');
  const { user } = await dispatch(ban(ben, FOOTBALL));
  expect((user!.expires - demo.world.now()) / DAY).toBeCloseTo(7);
  expect(namesOf(await dispatch(queryChannelBans(FOOTBALL, 'be')))).toEqual(['ben']);

  const { profile } = await dispatch(getProfile(ben, { channelId: FOOTBALL }));
  expect(profile).toMatchObject({
    user: { display_name: 'ben' },
    bans: [{ channel_id: FOOTBALL }],
    rolesForCurrentChannel: [{ is_default: true }],
    isFriend: true,
  });
  expect(profile?.mutualFriends).toHaveLength(3);

  await dispatch(unban(ben, FOOTBALL));
  expect(namesOf(await dispatch(listChannelBans(FOOTBALL)))).not.toContain('ben');
  expect((await dispatch(getProfile(ben))).profile).toMatchObject({
    bans: [],
    rolesForCurrentChannel: null,
  });
});

it('leaves bans to moderators, and admins unbanned', async () => {
  const refused = { errors: [expect.any(String)] };
  expect(await dispatch(ban(demo.idOf('carlawinslow'), FOOTBALL))).toMatchObject(refused);
  expect(await dispatch(ban(demo.idOf('carlawinslow'), SUNDAYS))).toMatchObject(refused);
  expect(await dispatch(listChannelBans(SUNDAYS))).toMatchObject(refused);
});

describe('a block', () => {
  const readBlock = () => [
    !!getState().localData.blockedUserIds[demo.idOf('ben')],
    getBlockedUsers(getState()).map((user) => user.blocked_display_name),
  ];

  it('shows at once, counts once, and goes again', async () => {
    const blocking = dispatch(blockUser(demo.idOf('ben')));
    expect(readBlock()).toEqual([true, []]);
    await Promise.all([blocking, dispatch(blockUser(demo.idOf('ben')))]);
    expect(readBlock()).toEqual([true, ['ben']]);

    await demo.control('refuse', { operation: 'unblock_user' });
    await dispatch(unblockUser(demo.idOf('ben')));
    expect(readBlock()).toEqual([true, ['ben']]);
    await dispatch(unblockUser(demo.idOf('ben')));
    expect(readBlock()).toEqual([false, []]);
  });

  it.each([
    ['refuse', [false, []]],
    ['lose', [true, ['ben']]],
  ])('ends as the server holds it after a "%s"', async (fault, expected) => {
    await demo.control(fault, { operation: 'block_user' });
    expect(await dispatch(blockUser(demo.idOf('ben')))).toHaveProperty('errors');
    expect(readBlock()).toEqual(expected);
  });
});

it('keeps the dismissed prompts as the server holds them', async () => {
  await dispatch(addDismissal('payout', 'true'));
  await demo.control('lose', { operation: 'update_dismissals' });
  await dispatch(addDismissal('tour', 'true'));
  await demo.control('refuse', { operation: 'remove_dismissals' });
  await dispatch(removeDismissal('payout'));
  expect(getState().user.dismissalMap).toEqual({ payout: 'true', tour: 'true' });

  await dispatch(removeDismissal('payout'));
  expect(getState().user.dismissalMap).toEqual({ tour: 'true' });
});
