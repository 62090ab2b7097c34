/*
 * Runs the invite operations through the real app store against a demo session, with other users
 * redeeming codes by direct requests. The checks cover what the store holds afterwards and what
 * the server refuses.
 */
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getFriends } from '@/state/friend';
import { endSession } from '@/state/session';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { generateInviteLink, getCode, inviteFriends, redeemCode } from '.';

const demo = liveSession();
const { dispatch, getState } = appStore;

/**
 * Gives the first error's message, or undefined when the code was accepted, so toBeUndefined below
 * means success.
 */
const redeemAs = async (name: string, code?: string) =>
  (await demo.askAs(name, `mutation { use_code(code: "${code}") { type } }`)).errors?.[0].message;

it('makes friends by a link, and forgets the link at sign-out', async () => {
  await demo.followOwnTopic();
  // A limit of 0 is falsy, so generateInviteLink sends undefined and asks for no limit.
  await dispatch(generateInviteLink('friend_invite', demo.idOf('ada'), { uses_remaining: 0 }));
  // Read before the session ends, because the sign-out below resets it to an empty string.
  const code = getState().invite.friendInviteCode;
  await redeemAs('gusravenhill', code);
  await waitFor(() => expect(getFriends(getState())[0].friend_display_name).toBe('gusravenhill'));

  await endSession(dispatch);
  expect(getState().invite.friendInviteCode).toBe('');
  expect((await dispatch(getCode(code))).code?.metadata.name).toBe('ada');
});

it('joins a league by its link, which settles an open invitation', async () => {
  await demo.followOwnTopic();
  expect((await dispatch(redeemCode('last-summer'))).errors?.[0]).toMatch(/no longer valid/);
  const { invite } = await dispatch(redeemCode('lakeside'));
  // toEqual wants the exact map, so this also shows that the refused code before it left no entry.
  expect(getState().breadcrumb.joinedFromLeagueInviteMap).toEqual({ [invite!.type_id]: true });
  // The league and the count reach the store some time after the redeeming has settled, hence the
  // waiting.
  await waitFor(() => expect(findLeague('Lakeside Lineups')).toBeDefined());
  await waitFor(() => expect(getState().auth.user?.notifications?.league_requests).toBe(0));
});

it('counts the uses of a link, and keeps each league’s code', async () => {
  const porch = findLeague('Back Porch Bowl').league_id;
  const full = findLeague('Sunday Supper Club').league_id;
  await dispatch(generateInviteLink('league_invite', porch, { uses_remaining: 1, code: 'porch' }));
  await dispatch(generateInviteLink('league_invite', full));
  // Read after both links are made, so finding the first code shows that the second did not
  // displace it.
  const codes = getState().invite.leagueInviteCodeMap;
  expect(codes[porch]).toBe('porch');

  expect(await redeemAs('ben', 'porch')).toBeUndefined();
  expect(await redeemAs('ivokestrel', 'porch')).toBeUndefined();
  expect(await redeemAs('juneapplegarth', 'porch')).toMatch(/no longer valid/);
  // A valid code is still refused when the league itself has no room.
  expect(await redeemAs('juneapplegarth', codes[full])).toMatch(/full/);
});

it('has contacts invited who have an address', async () => {
  expect((await dispatch(inviteFriends([{ name: 'Nobody' }], 'Ada'))).errors).toHaveLength(1);
  await dispatch(inviteFriends([{ name: 'Mo', phone: '5550100999' }], 'Ada'));
  // toMatchObject also compares the length of an array, so the contact without an address must not
  // be in it.
  expect(demo.world.sentInvitations).toMatchObject([{ contact: { name: 'Mo' } }]);
});
