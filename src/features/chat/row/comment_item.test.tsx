/*
 * Runs message rows, their menus and the typing indicator against a live test session, with ada as
 * the viewer. Each test takes a seeded message from the server, renders it along with the modals
 * and toasts it can open, and acts as a user would. The session's control calls make the server
 * refuse an operation or run the waivers, and its world shows what the server has stored. Much is
 * checked twice over: what the screen says, and what the server holds.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { closeGlobalModal } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { WaiverClaimResultsModal } from '@/features/waivers/results/waiver_claim_results_modal';
import { GlobalModals } from '@/navigation';
import type { AttachmentType } from '@/rules/messages';
import { type Comment, getMessages, type ParentType } from '@/state/comment';
import { getUsersAndRostersInLeague } from '@/state/league';
import { blockUser } from '@/state/user';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { ToastHost } from '@/ui/feedback';
import { ChatTypingIndicator } from '../indicators/chat_typing_indicator';
import { EditCommentModal } from '../menu/edit_comment_modal';
import { ReactionMenuModal } from '../menu/reaction_menu_modal';
import { CommentItem } from './comment_item';

const session = liveSession();

const getLeagueId = () => findLeague('Sunday Supper Club').league_id;

/**
 * Takes the last match on the fetched page. The members are loaded first, so the store already
 * knows them when the row is drawn. A failed fetch counts as an empty page, and the test then
 * stops where it first uses the result.
 */
async function findSeeded(isWanted: (message: Comment) => unknown) {
  await appStore.dispatch(getUsersAndRostersInLeague(getLeagueId()));
  const page = await appStore.dispatch(getMessages(getLeagueId()));
  return (page.errors ? [] : page.messages).findLast(isWanted)!;
}

/**
 * A message by ben that has clowns among its reactions. Tests below rely on its counts, 2 clowns
 * and 3 fires, and on its words "carry me".
 */
const findBoast = () => findSeeded(({ reactions }) => reactions?.clown);

/**
 * The modals are registered here because the row only asks for them to be opened, and the toast
 * host is where the reasons for failures appear.
 */
const show = (comment: Comment, chatType: ParentType = 'league') =>
  renderScreen(
    <>
      <CommentItem chatType={chatType} comment={comment} isShowUser parentId={comment.parent_id} />
      <GlobalModals
        fullModals={{ reaction_menu: { component: ReactionMenuModal } }}
        sheets={{
          edit_comment: { component: EditCommentModal },
          league_waiver_claims: { component: WaiverClaimResultsModal },
        }}
      />
      <ToastHost />
    </>,
  );

const FAILED = "We're sorry, something went wrong. Please try again";

it('opens the claims behind a winning bid', async () => {
  // The waivers have to run before the messages are fetched, as the page is fetched once and
  // wouldn't show a later post.
  await session.control('waivers', { league_id: getLeagueId() });
  await show(await findSeeded(({ text }) => text === 'Waivers have been processed.'));
  await pressWhenShown('$14');
  // Under the sheet the card shows ada's bid for another player.
  await waitFor(() =>
    expect(screen.getAllByText('$10', { includeHiddenElements: true })).toHaveLength(2),
  );
});

it('counts a reaction at once, and takes a refused one back', async () => {
  await show(await findBoast());
  await pressWhenShown('clown 2', 'checkbox');
  // This query doesn't wait, so the number must have risen by the time the press is done.
  expect(screen.getByRole('checkbox', { name: 'clown 3' })).toBeChecked();

  await session.control('refuse', { operation: 'create_reaction' });
  // While it is marked the chip is called "fire 4", so finding "fire 3" again means that it has
  // turned back.
  await pressWhenShown('fire 3', 'checkbox');
  expect(await screen.findByRole('checkbox', { name: 'fire 3' })).not.toBeChecked();

  // The same refusal by way of the menu, this time with a reason, which must reach the reader word
  // for word.
  const message = 'This message is locked.';
  await session.control('refuse', { operation: 'create_reaction', message });
  await pressWhenShown('More reactions');
  await pressWhenShown('fire');
  await screen.findByText(message);
});

it('tells what the platform says without an author, and what members say with theirs', async () => {
  const boast = await findBoast();
  // Only the type of the attachment differs between the two calls, so it alone decides whether an
  // author is named.
  const say = (type: AttachmentType) =>
    show({ ...boast, attachment: { type, data: { team_name: 'The Brick Layers' } } });
  const author = { name: `${boast.author_display_name} profile` };
  await say('reply');
  expect(await screen.findByRole('button', author)).toBeOnTheScreen();
  screen.unmount();
  await say('team_name_update');
  expect(await screen.findByText('The Brick Layers')).toBeOnTheScreen();
  expect(screen.queryByRole('button', author)).toBeNull();
});

it('moves a single vote, and takes a refused one back', async () => {
  await show(await findSeeded(({ attachment }) => attachment?.type === 'poll'));
  // The viewer's votes as the server holds them, over all polls, with each choice translated to
  // its text.
  const getBallots = () =>
    [...session.world.polls.values()]
      .flatMap(({ ballots, choices }) => ballots.map((one) => ({ ...one, choices })))
      .filter(({ user_id }) => user_id === session.idOf('ada'))
      .map(({ choice_id, choices }) => choices[choice_id]);
  for (const option of ['Chili', 'Wings']) {
    await pressWhenShown(option, 'checkbox');
    // After the second press the list must hold "Wings" alone. A vote that was added instead of
    // moved would leave both.
    await waitFor(() => expect(getBallots()).toEqual([option]));
  }
  const reason = 'This poll is closed.';
  await session.control('refuse', { operation: 'poll_vote', message: reason });
  await pressWhenShown('Chili', 'checkbox');
  await screen.findByText(reason);
  expect(screen.getByRole('checkbox', { name: 'Chili' })).not.toBeChecked();
});

it('thanks for a report only when the server has it', async () => {
  const boast = await findBoast();
  await show(boast, 'dm');
  // The refusal covers one request: the second report below goes through.
  await session.control('refuse', { operation: 'report_message' });
  await pressWhenShown('More reactions');
  await pressWhenShown('Report');
  await screen.findByText(FAILED);
  // The toast alone would not prove that nothing was stored.
  expect(session.world.messageReports.size).toBe(0);

  await pressWhenShown('More reactions');
  await pressWhenShown('Report');
  await screen.findByText('Comment has been reported!');
  expect(session.world.messageReports.get(boast.message_id)).toContain(session.idOf('ada'));
});

it('keeps an edit that a push closes, or that the server refuses', async () => {
  await show(await findSeeded(({ pinned }) => pinned));
  await fireEvent.press(screen.getByText(/House rules/));
  await pressWhenShown('Edit');
  await fireEvent.changeText(await screen.findByLabelText('Message'), 'No rules');
  // Closes the sheet from outside, as a push would, without the user having saved or cancelled.
  act(() => closeGlobalModal());
  await waitFor(() => expect(screen.queryByLabelText('Message')).toBeNull());
  await fireEvent.press(screen.getByText(/House rules/));
  await pressWhenShown('Edit');
  // The reopened field must hold the draft and not the message's own text.
  await screen.findByDisplayValue('No rules');
  await session.control('refuse', { operation: 'edit_message' });
  await pressWhenShown('Save');
  await screen.findByText(FAILED);
  expect(await screen.findByDisplayValue('No rules')).toBeOnTheScreen();
});

it('hides the messages of somebody who is blocked', async () => {
  await show(await findBoast());
  expect(screen.getByText(/carry me/)).toBeOnTheScreen();
  // The row stays mounted, so it has to follow the store to disappear.
  await act(() => appStore.dispatch(blockUser(session.idOf('ben'))));
  expect(screen.queryByText(/carry me/)).toBeNull();
});

it('keeps an answer to somebody who is blocked, without his words', async () => {
  // Takes the id off the boast, to serve as the id of the message answered. The answer gets its
  // own id and ada as its author, so that blocking ben can hide only the quote and not the row.
  const { message_id: messageId, ...boast } = await findBoast();
  const attachment = { type: 'reply', data: { displayName: 'ben', text: 'carry me', messageId } };
  const answer = { message_id: '9', author_id: session.idOf('ada'), text: 'Sure', attachment };
  // In a chat where nothing is known yet of whom it answers.
  const { league_id: parentId } = findLeague('The Long Haul');
  await show({ ...boast, ...answer, parent_id: parentId });
  expect(screen.getByText('carry me')).toBeOnTheScreen();
  await act(() => appStore.dispatch(blockUser(session.idOf('ben'))));
  // The quote gives ben's display name but no user id, so the league's members are loaded before
  // it is expected to go.
  await act(() => appStore.dispatch(getUsersAndRostersInLeague(parentId)));
  expect(screen.queryByText('carry me')).toBeNull();
  expect(screen.getByText('Sure')).toBeOnTheScreen();
});

it('opens no script that poses as a file', async () => {
  const open = jest.spyOn(Linking, 'openURL');
  const attachment = { type: 'file', data: { filename: 'prize', url: 'javascript:alert(1)' } };
  await show({ ...(await findBoast()), attachment });
  await fireEvent.press(screen.getByText('prize'));
  expect(open).not.toHaveBeenCalled();
});

it('outlives a card whose sender has garbled it', async () => {
  // React logs errors caught while rendering, which would clutter the output of a test that
  // provokes one.
  jest.spyOn(console, 'error').mockImplementation();
  // The string is valid JSON and parses well. The trouble comes later, when the null in the list
  // of picks is read as a pick.
  const data = { transactions_by_roster: '{"1":{"added_picks":[null]}}' };
  await show({ ...(await findBoast()), text: null, attachment: { type: 'trade_dm', data } });
  expect(screen.getByText('Sent a trade offer')).toBeOnTheScreen();
});

it('says who is typing until they have sent', async () => {
  const chat = `parent_type: "league", parent_id: "${getLeagueId()}"`;
  await renderScreen(<ChatTypingIndicator chatType="league" parentId={getLeagueId()} />);
  // Typing is sent anew at each attempt, since a signal sent before the indicator listens would be
  // lost.
  await waitFor(async () => {
    await session.askAs('ben', `mutation { typing(${chat}) }`);
    screen.getByText('ben is typing...');
  });
  await session.askAs('ben', `mutation { create_message(${chat}, text: "Hi") { text } }`);
  await waitFor(() => expect(screen.queryByText(/typing/)).not.toBeOnTheScreen());
});

it('does not say so of somebody who is blocked', async () => {
  // Called only for its loading of the members and messages; the result isn't needed.
  await findBoast();
  await act(() => appStore.dispatch(blockUser(session.idOf('ben'))));
  await renderScreen(<ChatTypingIndicator chatType="league" parentId={getLeagueId()} />);
  const type = `mutation { typing(parent_type: "league", parent_id: "${getLeagueId()}") }`;
  await waitFor(async () => {
    await session.askAs('ben', type);
    await session.askAs('carlawinslow', type);
    screen.getByText(/typing/);
  });
  // The whole text is matched, so it would fail if ben were named beside her.
  screen.getByText('carlawinslow is typing...');
  await act(() => appStore.dispatch(blockUser(session.idOf('carlawinslow'))));
  expect(screen.queryByText(/typing/)).toBeNull();
});
