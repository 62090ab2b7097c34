/*
 * Drives the profile screens against a live session and checks both what is shown and what the
 * session's world has recorded. `session.control` makes a named operation fail, and the tests then
 * look for the message and for the absence of any sign of success. A refusal is used up by one
 * request, so the same action works on the next try without being released. Some screens are
 * rendered alone, and others inside the main stack where navigation matters.
 */
import { accountOf } from '@sandbox/accounts/people';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getHelmetAvatarList } from '@/assets/catalogues/built_in_avatars';
import { requestTimeLimits } from '@/core/api';
import { appStore } from '@/core/store';
import { screen as declare } from '@/navigation';
import { reloadAccount } from '@/state/auth';
import { getMetadataForChannels, myChannels } from '@/state/channel';
import { getLeagueMembers, getUsersAndRostersInLeague } from '@/state/league';
import { getHasBanPermission } from '@/state/role';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { go, renderMainStack } from '@/test/main_stack';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { Avatar } from '@/ui/avatars';
import { ToastHost } from '@/ui/feedback';
import { AvatarSelectorScreen } from './avatar_selector_screen';
import { ProfileScreensInterface } from './screens';
import { UserProfileScreen } from './user_profile/user_profile_screen';

const session = liveSession();

/**
 * The menu's options are read from the store after the button is pressed, and the chosen one is
 * called directly, so no native menu is needed. A title that isn't offered makes the helper throw.
 */
async function pressInMenu(button: string, title: string) {
  await pressWhenShown(button);
  const options = appStore.getState().nativeUI.popUpMenuOptions;
  await act(async () => options.find((option) => option.title === title)!.onPress());
}

/**
 * The toast host is rendered beside the profile so that messages can be found on the screen.
 */
const showProfile = (userId: string, channelId?: string) =>
  renderScreen(
    <>
      <UserProfileScreen channelId={channelId} userId={userId} />
      <ToastHost />
    </>,
  );

describe('a moderator', () => {
  // The channels are loaded before their metadata, and the state is taken after both, since
  // `getState` gives a snapshot. The result joins the channel's id with its record in the
  // session's world, so `bans` can be read again after the screen has acted.
  async function findChannel() {
    await appStore.dispatch(myChannels());
    await appStore.dispatch(getMetadataForChannels());
    const state = appStore.getState();
    const id = state.channel.channels.find((one) => getHasBanPermission(state, one))!;
    return { id, ...session.world.channels.get(id)! };
  }

  it('bans for the chosen time and unbans; a refused ban does not show', async () => {
    const { id, bans } = await findChannel();
    const userId = session.idOf('elenafarrow');
    await showProfile(userId, id);
    await session.control('refuse', { operation: 'ban_channel_user' });
    await pressInMenu('BAN', '1 Day');
    await screen.findByText(/something went wrong/);
    expect(screen.queryByText('BANNED')).toBeNull();

    await pressInMenu('BAN', '1 Month');
    await screen.findByText('BANNED');
    // The ban's remaining milliseconds are divided by those in a day. `toBeCloseTo` compares to
    // two decimals, which allows about 0.005 of a day, or seven minutes, for the time passed since
    // the press.
    expect((bans.get(userId)! - session.world.now()) / 86_400_000).toBeCloseTo(30);
    await pressWhenShown('UNBAN');
    await screen.findByText('BAN');
    expect(screen.queryByText('BANNED')).toBeNull();
  });

  it('cannot ban an admin', async () => {
    const { id, roles, members } = await findChannel();
    // Picks a member who holds the channel's first role, the one the profile labels as admin.
    const [adminId] = [...members].find(([, { roleIds }]) => roleIds.includes(roles[0].role_id))!;
    await showProfile(adminId, id);
    // The label is awaited first. Before the profile has loaded, the missing button would prove
    // nothing.
    await screen.findByText(/^ADMIN/);
    expect(screen.queryByText('BAN')).toBeNull();
  });
});

it('blocks at once, and says "User reported" only when the report has arrived', async () => {
  await showProfile(session.idOf('edgarsollis'));
  await pressInMenu('MORE', 'Block');
  await screen.findByText('BLOCKED');
  await pressInMenu('MORE', 'Unblock');
  await waitFor(() => expect(screen.queryByText('BLOCKED')).not.toBeOnTheScreen());

  await session.control('refuse', { operation: 'report_user' });
  await pressInMenu('MORE', 'Report');
  await screen.findByText(/something went wrong/);
  expect(screen.queryByText('User reported')).toBeNull();
  await pressInMenu('MORE', 'Report');
  await screen.findByText('User reported');
});

it('befriends nobody who is blocked, though he has asked', async () => {
  // Finds someone whose friend request to the signed-in user is still waiting.
  const asker = [...session.world.requests].find(
    ({ request_type: type, requestee_id: id }) => type === 'friend' && id === session.idOf('ada'),
  )!.requester_id;
  await showProfile(asker);
  await screen.findByText('ACCEPT');
  await pressInMenu('MORE', 'Block');
  await screen.findByText('BLOCKED');
  // The pattern is anchored, so it matches these two labels alone and not longer texts that
  // contain them.
  expect(screen.queryByText(/^(ACCEPT|ADD)$/)).toBeNull();
  await pressInMenu('MORE', 'Unblock');
  // The request outlives the block: once unblocked, it can be accepted again.
  await screen.findByText('ACCEPT');
});

// The third column names the menu that holds the action. Where it is undefined, the action is a
// button on the profile itself.
it.each([
  ['block_user', 'Block', 'MORE'],
  ['send_request', 'ADD', undefined],
])('says why %s was refused, and that an empty answer is none', async (operation, name, menu) => {
  await showProfile(session.idOf('edgarsollis'));
  const change = () => (menu ? pressInMenu(menu, name) : pressWhenShown(name));
  await session.control('refuse', { operation, message: 'Not during a game.' });
  await change();
  await screen.findByText('Not during a game.');
  await session.control('empty', { operation });
  await change();
  await screen.findByText(/^No answer came/);
  // Checked after both failures, so neither the refusal nor the empty answer may have marked the
  // user as blocked or the request as sent.
  expect(screen.queryByText(/BLOCKED|SENT/)).toBeNull();
});

it.each(['refuse', 'hang'])('offers to try again when a profile is made to %s', async (fault) => {
  await session.control(fault, { operation: 'user_profile' });
  // The limit is shared by all POST requests. It is shortened so that the hanging request is given
  // up quickly, and the saved value is put back before the retry, which needs the usual time.
  const { POST } = requestTimeLimits;
  if (fault === 'hang') requestTimeLimits.POST = 500;
  await showProfile(session.idOf('ben'));
  const retry = await screen.findByRole('button', { name: /try again/i });
  // Whether they are friends already isn't known.
  expect(screen.queryByText('ADD')).toBeNull();
  requestTimeLimits.POST = POST;
  // The press is kept as a promise and awaited after the release. Awaiting it here could block the
  // test, as the release that frees a hanging request comes later.
  const pressed = fireEvent.press(retry);
  // On a busy machine the first request was given up before it left: then the second one hangs.
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  await session.control('release', {});
  await pressed;
  await screen.findByText('MUTUAL FRIENDS');
});

const Somewhere = () => <Avatar displayName="ben" openProfile userId={session.idOf('ben')} />;

it('opens from an avatar', async () => {
  // The avatar is given a screen of its own in the stack, because opening a profile needs a
  // navigator with the profile's screens in it.
  const navigation = await renderMainStack({
    Somewhere: declare(async () => ({ Somewhere })),
    ...ProfileScreensInterface.GlobalFullscreenModals,
  });
  await go(() => navigation.navigate('Somewhere'));
  await pressWhenShown('ben profile');
  await screen.findByText('MUTUAL FRIENDS');
});

it('leads an account without an address through its verification', async () => {
  // The flag is set in the session's world first, and the reload then carries it into the store
  // before the menu is drawn.
  accountOf(session.world, session.person('ada')).notifications.account_needs_email_or_phone = 1;
  await appStore.dispatch(reloadAccount());
  const navigation = await renderMainStack({
    Somewhere: declare(async () => ({ Somewhere })),
    ...ProfileScreensInterface.GlobalFullscreenModals,
  });
  await go(() => navigation.navigate('ProfileModal'));
  await pressWhenShown('Account & Settings');
  await fireEvent.press(await screen.findByText('Verify Your Account'));
  const address = await screen.findByLabelText('Enter email or phone number');
  await fireEvent.changeText(address, 'a@example.org');
  await pressWhenShown('Send');
  await pressWhenShown('Enter code');
  // Nothing is pressed after the code is typed: entering it is enough to move on.
  await fireEvent.changeText(await screen.findByLabelText('verification code'), '1234');
  await screen.findByRole('button', { name: 'Change avatar' });
  expect(session.person('ada').email).toBe('a@example.org');
});

it("saves a team's avatar in its league, and leaves the user's own", async () => {
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  // The screen reads the team's avatar from the league's members, so they must be in the store
  // before it is rendered.
  await appStore.dispatch(getUsersAndRostersInLeague(leagueId));
  const { avatar, user_id: userId } = session.person('ada');
  await renderScreen(<AvatarSelectorScreen leagueId={leagueId} />);
  await fireEvent.press(screen.getByRole('radio', { name: 'Helmet 2' }));
  // The save is asynchronous, so the store is polled. "Helmet 2" is index 1, because the names
  // count from 1.
  await waitFor(() => {
    const member = getLeagueMembers(appStore.getState(), leagueId).find(
      (one) => one.user_id === userId,
    );
    expect(member?.metadata?.avatar).toBe(getHelmetAvatarList()[1]);
  });
  // The user's own avatar is compared with the value noted before the choice.
  expect(session.person('ada').avatar).toBe(avatar);
});
