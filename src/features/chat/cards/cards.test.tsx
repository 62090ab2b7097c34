/*
 * Runs the chat cards against a sandbox server whose state lies in session.world. The tests draw a
 * card or a form, press it as a user would, and read the screen, the toasts or the sandbox itself.
 * Faults are ordered through session.control for a named operation before the press that should
 * meet them, so the order of those lines matters.
 */
import { chatOf } from '@sandbox/chat/state';
import { findLeague as findSandboxLeague } from '@sandbox/leagues/state';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { serializeShareData } from '@/rules/sharing';
import { getMessages } from '@/state/comment';
import { getCode } from '@/state/invite';
import { getLeagueDetail, getOwnRoster, getRostersInLeague, rejectTrade } from '@/state/league';
import type { Poll } from '@/state/poll';
import { updatePreferences } from '@/state/preference';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { CommentAttachment } from './comment_attachment';
import { CommentEmbedInvite } from './invites/invite_card';
import { ChatPoll } from './poll/chat_poll';
import { CreatePollModal } from './poll/create_poll_modal';
import { CommentEmbedShare } from './share_card';
import { TradeSides } from './transactions/trade_sides';

const session = liveSession();
const { toasts } = recordBus();

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(field), text);

// The two sends stand for one user who loses patience: the first is left hanging, the form is
// closed, and the same poll is filled in and sent again.
it('checks a poll’s form, and posts one poll for whoever leaves it and sends it again', async () => {
  const parentId = findLeague('Sunday Supper Club').league_id;
  const { polls } = session.world;
  // The sandbox may hold polls already, so the check at the end looks only at those added after
  // this count.
  const before = polls.size;
  const open = () => renderScreen(<CreatePollModal chatType="league" parentId={parentId} />);
  // Option 2 stays empty on purpose: the poll that is posted must hold just 'a' and 'b'.
  const fill = async () => {
    type('Ask something', 'Who?');
    type('Option 1', 'a');
    await pressWhenShown('+ Add options');
    type('Option 3', 'b');
  };
  const { unmount } = await open();
  // The form complains of one thing at a time, first the missing question and then, once that is
  // typed, the missing options.
  await pressWhenShown('Create');
  screen.getByText('Please enter a poll question');
  type('Ask something', 'Who?');
  await pressWhenShown('Create');
  screen.getByText('Please provide at least 2 poll options');
  await fill();
  await session.control('hang', { operation: 'create_poll' });
  await pressWhenShown('Create');
  // The form may go only when the request has met its fault. Unmounting sooner could leave the
  // fault for the second send.
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  unmount();

  await open();
  await fill();
  await pressWhenShown('Create');
  await session.control('release', {});
  await waitFor(() =>
    expect(chatOf(session.world, parentId).messages.at(-1)?.attachment?.type).toBe('poll'),
  );
  // One entry in this list means that the two sends made one poll between them.
  expect([...polls.values()].slice(before).map(({ choices }) => Object.values(choices))).toEqual([
    ['a', 'b'],
  ]);
});

// Two votes overlap here. Chili is pressed first but its refusal is heard last, and by then Wings
// is the vote that counts, so undoing Chili must not bring back the state from before both.
it('keeps a vote that the server has, when an earlier one is refused later', async () => {
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  const { messages } = await appStore.dispatch(getMessages(leagueId));
  const comment = messages!.find(({ attachment }) => attachment?.type === 'poll')!;
  renderScreen(<ChatPoll comment={comment} data={comment.attachment!.data as Poll} />);
  const box = (name: string) => screen.getByRole('checkbox', { name });

  // Both faults are meant for the Chili vote, which is held first and refused when it is let go.
  await session.control('hang', { operation: 'poll_vote' });
  await session.control('refuse', { operation: 'poll_vote' });
  fireEvent.press(box('Chili'));
  // The new count shows while the answer is still held, so the card does not wait for the server.
  await screen.findByText('4');
  // Or the next fault could overtake this vote, and meet it too.
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  await session.control('lose', { operation: 'poll_vote' });
  fireEvent.press(box('Wings'));
  // The first toast belongs to Wings, whose answer was lost. The vote stays checked all the same.
  await waitFor(() => expect(toasts()).toHaveLength(1));
  await waitFor(() => expect(box('Wings')).toBeChecked());

  await session.control('release', {});
  // The second toast tells that the late refusal of Chili has arrived. Checking Wings before it
  // would prove nothing.
  await waitFor(() => expect(toasts()).toHaveLength(2));
  await waitFor(() => expect(box('Wings')).toBeChecked());
  expect(box('Chili')).not.toBeChecked();
});

it('joins a league in place, and forgets a refusal at the second try', async () => {
  const { code: invite } = await appStore.dispatch(getCode('lakeside'));
  renderScreen(
    <CommentEmbedInvite inviteData={invite!} showTitle title="Come https://a.example/i/b in" />,
  );
  // The address is cut out of the title and the spaces on both sides of it stay. The normalizer
  // hands the text back as it is, because the default one would fold the two spaces into one.
  screen.getByText('Come  in', { normalizer: (text) => text });
  // The refusal is spent on the first press, so the second one reaches the server and joins.
  await session.control('refuse', { operation: 'use_code', message: 'Not now.' });
  await pressWhenShown('JOIN LEAGUE');
  await screen.findByText('Not now.');
  await pressWhenShown('JOIN LEAGUE');
  // The button changes in the same card, without a new render from the test.
  await screen.findByRole('button', { name: 'GO TO LEAGUE' });
  expect(screen.queryByText('Not now.')).toBeNull();
});

it('passes a shared message on with its words', async () => {
  const comment = { text: 'Ask <@ben>', text_map: { '@ben': { type: 'mention', data: {} } } };
  const topic = { topic_id: '7', channel_id: '8', title: 'Sell high?', created: Date.now() };
  const shared = jest.fn();
  // The subscription must stand before the press, or the message would have gone by unheard.
  const listening = messageStream.filter(({ type }) => type === 'share_modal').subscribe(shared);
  renderScreen(<CommentEmbedShare data={serializeShareData(topic, { comment })} />);
  screen.getByText('Ask @ben');
  await pressWhenShown('Re-share');
  listening.dispose();
  // The comment has been through serializeShareData and must come out with its text_map, which the
  // mention needs to be drawn as a name.
  expect(shared.mock.calls).toMatchObject([
    [{ shareType: 'topic_message', shareParams: { comment } }],
  ]);
});

// The sides handed to the card say 'proposed' from beginning to end. Only the transaction in the
// store changes, so a colour that goes away must have followed the store.
it('colours an offer only for as long as it is open, whatever its message says', async () => {
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  await appStore.dispatch(getLeagueDetail(leagueId, [], false, 'nfl'));
  // An offer made by ben that is still open in the sandbox, with the leg that rejectTrade needs.
  const { transaction_id: id, leg } = findSandboxLeague(session.world, leagueId).transactions.find(
    ({ status, creator }) => status === 'proposed' && creator === session.idOf('ben'),
  )!;
  renderScreen(
    <TradeSides leagueId={leagueId} sides={{ 1: { status: 'proposed' } }} transactionId={id} />,
  );
  // The colour is looked for in the whole drawn tree as text, wherever a style may hold it.
  const isColoured = () => JSON.stringify(screen.toJSON()).includes('#F97A5A');
  expect(isColoured()).toBe(true);
  await act(() => appStore.dispatch(rejectTrade(id, leagueId, leg)));
  await waitFor(() => expect(isColoured()).toBe(false));
});

it('offers a trade for a listed player only with the team that has him now', async () => {
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  await appStore.dispatch(getLeagueDetail(leagueId, [], false, 'nfl'));
  const own = getOwnRoster(appStore.getState(), leagueId)!;
  const [other] = getRostersInLeague(appStore.getState(), leagueId).filter((one) => one !== own);
  const show = (playerId: string) => {
    const player = { player_id: playerId, last_name: 'Wells', sport: 'nfl' };
    // The message names the other team's roster in both cases, even for a player from the user's
    // own. That makes the second case one of a message that is out of date.
    const data = { player, roster: { roster_id: other.roster_id } };
    const attachment = { type: 'trade_block_player', data };
    const comment = { parent_type: 'league', parent_id: leagueId, attachment } as never;
    renderScreen(<CommentAttachment comment={comment} />);
    // Waiting for VIEW makes sure that the card is drawn, so that a missing TRADE means something.
    return screen.findByText('VIEW');
  };
  await show(other.players![0]);
  screen.getByText('TRADE');
  screen.unmount();
  await show(own.players![0]);
  expect(screen.queryByText('TRADE')).toBeNull();
});

// The comment has no text, so once the card is hidden the summary in words has to take its place.
it('says in words what a card of the picks was to whoever has them off', async () => {
  const attachment = { type: 'squads_hourly_report', data: { parlays: [{ parlay_id: '1' }] } };
  renderScreen(<CommentAttachment comment={{ attachment } as never} />);
  expect(screen.getByRole('button')).toBeOnTheScreen();
  const off = [{ name: 'show_picks_tab', value: 'off' }];
  await act(() => appStore.dispatch(updatePreferences(off, session.idOf('ada'))));
  await screen.findByText('Squad report');
  expect(screen.queryByRole('button')).toBeNull();
});
