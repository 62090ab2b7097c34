/*
 * Runs the share flows against a live session and checks both the app and the session's world
 * behind it. The tests on the share screens render the stack, navigate with a roster as the thing
 * shared and press the real buttons. Others render a link modal alone or call the promotion
 * directly. Refusals are set up through the session's control just before the press that should
 * meet them.
 */
import { chatOf } from '@sandbox/chat/state';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { navigateMain } from '@/navigation';
import { CHAT_KEY, SyncStorage } from '@/state/comment';
import { getUsersInLeague } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { go, renderMainStack } from '@/test/main_stack';
import { pressWhenShown } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { share_lcs_promo } from './lcs_promo';
import { ShareRosterModal } from './links/share_roster_modal';
import { ShareScreensInterface } from './screens';

const session = liveSession();

/**
 * Picks out the shares by the text that the first test types, so messages already in the chat
 * don't count.
 */
const sharesIn = (chatId: string) =>
  chatOf(session.world, chatId).messages.filter(({ text }) => text?.startsWith('Behold'));
const supperClubId = () => findLeague('Sunday Supper Club').league_id;
/**
 * A function, so that the league is looked up while a test runs and not when the module loads.
 */
const sharedRoster = () =>
  ({ shareType: 'roster', shareData: { league_id: supperClubId(), roster_id: 1 } }) as const;

test('a share that one league refuses stays open, and reaches each league once', async () => {
  const leagueIds = [supperClubId(), findLeague('The Long Haul').league_id];
  // Sorted because either league may be the one refused; the test cares only that one got the
  // message and the other didn't.
  const counts = () => leagueIds.map((id) => sharesIn(id).length).sort();
  const app = await renderMainStack(ShareScreensInterface.GlobalFullscreenModals);
  await go(() => navigateMain('ShareContentScreen', { ...sharedRoster(), leagueIds }));
  fireEvent.changeText(await screen.findByLabelText('Enter Message'), 'Behold');
  // Set after the text is entered and before the press, so the refusal falls on one of the two
  // messages about to be sent.
  await session.control('refuse', { operation: 'create_message' });
  await pressWhenShown('Send');
  // The label being back shows that the first attempt is over and the screen still open, so the
  // counts can be read.
  await screen.findByText('Send');
  expect(counts()).toEqual([0, 1]);

  await pressWhenShown('Send');
  await waitFor(() => expect(app.getCurrentRoute()?.name).toBe('LeaguesIndexScreen'));
  // One each, and not one and two, shows that the second press left out the league already
  // reached.
  expect(counts()).toEqual([1, 1]);
  const [{ attachment, text_map: embeds }] = sharesIn(leagueIds[0]);
  expect(attachment?.type).toBe('share');
  expect(Object.values(embeds ?? {})).toMatchObject([{ type: 'roster' }]);
});

test('one’s own share is nothing unread, and marks nothing else as read', async () => {
  const leagueIds = [supperClubId(), findLeague('Third Floor Rivals').league_id];
  // True when the newest message in the chat is the one that ada's read mark points at.
  const hasReadAll = (id: string) => {
    const { messages, readMarks } = chatOf(session.world, id);
    return readMarks.get(session.idOf('ada')) === messages.at(-1)?.message_id;
  };
  const app = await renderMainStack(ShareScreensInterface.GlobalFullscreenModals);
  await go(() => navigateMain('ShareContentScreen', { ...sharedRoster(), leagueIds }));
  await pressWhenShown('Send');
  await waitFor(() => expect(app.getCurrentRoute()?.name).toBe('LeaguesIndexScreen'));
  // The two leagues differ on purpose: the first keeps its unread state after the share, while in
  // the second the mark ends on the newest message, the share itself.
  await waitFor(() => expect(leagueIds.map(hasReadAll)).toEqual([false, true]));
});

test('without a conversation to share to, there is no preview; "Next" works again', async () => {
  const app = await renderMainStack(ShareScreensInterface.GlobalFullscreenModals);
  const selectedUsers = [session.person('ben')];
  await go(() => navigateMain('ShareToDmScreen', { ...sharedRoster(), selectedUsers }));
  // Makes creating the conversation fail, so the flow has no id to go on with and has to stay on
  // the first screen.
  await session.control('refuse', { operation: 'create_dm' });
  await pressWhenShown('Next');
  await screen.findByText('Next');
  expect(app.getCurrentRoute()?.name).toBe('ShareToDmScreen');

  // His conversation as well, once it is listed: he still gets it once.
  await waitFor(() => expect(screen.getAllByText('ben')).toHaveLength(2));
  // The name is now there twice, and the second one is pressed in addition to the user selected at
  // the start. A single id in `dmIds` afterwards shows that both choices led to one conversation.
  fireEvent.press(screen.getAllByText('ben')[1]);
  await pressWhenShown('Next');
  await screen.findByText('Share Preview');
  expect(app.getCurrentRoute()?.params).toMatchObject({ dmIds: [expect.any(String)] });
});

test('a team chosen in a league’s chat arrives there as its card', async () => {
  const parentId = supperClubId();
  const onClose = jest.fn();
  render(<ShareRosterModal chatType="league" onClose={onClose} parentId={parentId} />, { wrapper });
  await pressWhenShown(/The Long Haul/);
  // Can be checked right after the press, as the picker closes without waiting for the message;
  // its arrival is waited for separately below.
  expect(onClose).toHaveBeenCalled();
  const { league_id } = findLeague('The Long Haul');
  await waitFor(() => {
    // Takes the last comment held for the chat and compares its embed, which shows that the bare
    // link was turned into a roster card.
    const [sent] = Object.values(SyncStorage.get(CHAT_KEY(parentId)).comments).slice(-1);
    expect(Object.values(sent?.text_map ?? {})).toMatchObject([
      { type: 'roster', data: { league_id } },
    ]);
  });
});

test('the promotion is noted only when it was really shared', async () => {
  const leagueId = supperClubId();
  // Fills the store with the league's members first; without them the lookup of ada's entry would
  // have no list to search.
  await appStore.dispatch(getUsersInLeague(leagueId));
  const heldMember = () =>
    appStore.getState().league.usersInLeague[leagueId].find((one) => one.display_name === 'ada');
  // Only the first call is rejected. Later calls return undefined, which the second attempt treats
  // as a completed share.
  const share = jest.fn().mockRejectedValueOnce({ name: 'AbortError' });
  // Copies the existing navigator's own fields and adds the mock, so that sharing goes through it.
  Object.assign(globalThis, { navigator: { ...globalThis.navigator, share } });
  const toast = jest.spyOn(messageStream, 'onNext');

  await share_lcs_promo(leagueId);
  expect(toast.mock.lastCall?.[0]).toMatchObject({ text: expect.stringMatching(/^Share failed/) });
  expect(heldMember()?.metadata?.share_type).toBeUndefined();
  // The same call again, now successful: the earlier failure must not have left a note that would
  // keep this one from being stored.
  await share_lcs_promo(leagueId);
  await waitFor(() => expect(heldMember()?.metadata?.share_type).toBe('android'));
});
