/*
 * Tests the offer page, the lists, the veto poll and the commissioner's review against a sandbox
 * server with a live session. The helpers find a trade in the sandbox's own state, so a test can
 * alter the server's copy and then check what reaches the screen. Such changes have to be made
 * before the league is loaded, or be followed by an event. Requests are refused, lost or moved on
 * through session.control.
 */
import '@/test/measured_lists';
import { findLeague as findSandboxLeague } from '@sandbox/leagues/state';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getDraft } from '@/state/draft';
import { getLeagueDetail, type Transaction } from '@/state/league';
import { onLeagueTopicJoined } from '@/state/league/events';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { TradeDraftPickBox } from '../boxes/trade_draft_pick_box';
import { TradeCenterLists } from '../lists/trade_center_lists';
import { TradeReviewForCommissioner } from '../lists/trade_review_for_commissioner';
import { TradesTab } from '../lists/trades_tab';
import { TradeVetoPoll } from '../veto/trade_veto_poll';
import { TradeCenterTransactionScreen } from './trade_center_transaction_screen';

const session = liveSession();
/**
 * Alerts and toasts are read from the recorded bus and not from the screen; sayYes answers the
 * question that was asked.
 */
const { postedAs, toasts, sayYes } = recordBus();

/**
 * Anchored at both ends, so only whole labels match. The labels come back in the order on the
 * screen, and the expectations check that order too.
 */
const ACTIONS = /^(WITHDRAW|MODIFY|DECLINE|COUNTER|ACCEPT|(REMOVE|PROCESS)( TRADE)?)$/;
const actions = () => screen.queryAllByText(ACTIONS).map(({ props }) => props.children);

/**
 * Picks the trade for a test; the first one in the sandbox that fits is taken.
 */
type Fits = (trade: Transaction) => unknown;
const isInReview: Fits = ({ status }) => status === 'pending';
const isFromBen: Fits = ({ creator }) => creator === session.idOf('ben');
const hasPick: Fits = ({ draft_picks }) => draft_picks?.length;

async function open(name: string, fits: Fits = isFromBen) {
  const { league_id: leagueId, sport } = findLeague(name);
  // Loads the league into the app's store first and then follows its events. The trade that is
  // returned is still the sandbox's object, not the store's.
  await appStore.dispatch(getLeagueDetail(leagueId, [], false, sport));
  await session.followLeague(leagueId);
  const { transactions } = findSandboxLeague(session.world, leagueId);
  const trade = transactions.find((one) => one.type === 'trade' && fits(one))!;
  return { leagueId, transactionId: trade.transaction_id, trade };
}

/** Nothing of the league is loaded before: a push or a conversation opens it so. */
async function openOffer(name: string, fits: Fits) {
  const { league_id: leagueId } = findLeague(name);
  const { transactions } = findSandboxLeague(session.world, leagueId);
  const trade = transactions.find((one) => one.type === 'trade' && fits(one))!;
  renderScreen(
    <TradeCenterTransactionScreen leagueId={leagueId} transactionId={trade.transaction_id} />,
  );
  // The trade and its vote load separately. Waiting for both makes sure that the buttons have
  // settled before a test reads them.
  await screen.findAllByText('RECEIVES');
  await waitFor(() => expect(screen.queryByLabelText('Loading the vote')).not.toBeOnTheScreen());
  return trade;
}

// Each row gives the case, the league, the filter for the trade and the labels expected in order.
// The end time is in seconds, hence the factor 1000; an offer without one gives NaN, which is
// never below the present time, so it cannot pass for lapsed.
it.each<[string, string, Fits, string[]]>([
  ['her own offer', 'The Long Haul', hasPick, ['WITHDRAW', 'MODIFY']],
  [
    'an offer of three teams',
    'The Long Haul',
    ({ roster_ids }) => roster_ids.length > 2,
    ['DECLINE', 'COUNTER', 'ACCEPT'],
  ],
  [
    'a lapsed offer',
    'The Long Haul',
    ({ settings }) => Number(settings?.expires_at) * 1000 < Date.now(),
    [],
  ],
  ['her trade under review', 'The Long Haul', isInReview, []],
  ['a review in her own league', 'Finders Keepers', isInReview, ['REMOVE TRADE', 'PROCESS TRADE']],
  ['a vote in her own league', 'Sunday Supper Club', isInReview, ['REMOVE', 'PROCESS']],
])('offers ada the right actions for %s', async (_case, league, fits, expected) => {
  await openOffer(league, fits);
  expect(actions()).toEqual(expected);
});

it('names a pick of a known draft by its round, and then by its place in it', async () => {
  const { league_id: leagueId, season, sport, draft_id: draftId } = findLeague('The Long Haul');
  const offer = findSandboxLeague(session.world, leagueId).transactions.find(hasPick)!;
  // Moves the pick to the third round of the season whose draft is known: with season 2030,
  // ",2031,1," becomes ",2030,3,". It is written into the sandbox before the page loads the trade.
  const pick = offer.draft_picks[0].replace(/,\d{4},1,/, `,${season},3,`);
  offer.draft_picks = [pick];
  // With the draft in the store the pick can be named by its place, "3.01", and not by its round
  // alone.
  await appStore.dispatch(getDraft(sport, draftId!));
  await openOffer('The Long Haul', hasPick);
  expect(screen.getAllByText(`${season} - Rd 3.01`)).toHaveLength(2);
  // The page has to go first, or its own texts would be found along with those of the single box.
  screen.unmount();
  renderScreen(<TradeDraftPickBox leagueId={leagueId} pickTradeFormat={pick} rosterId={1} />);
  screen.getByText('Rd 3.01');
});

it('sees that an offer was withdrawn while its league was not heard', async () => {
  const trade = await openOffer('Sunday Supper Club', isFromBen);
  expect(actions()).toContain('ACCEPT');
  // Changes the server's copy without sending an event, so the app has to learn of it through the
  // joins that follow.
  Object.assign(trade, { status: 'rejected' });
  for (let joins = 0; joins < 2; joins += 1) {
    appStore.dispatch(onLeagueTopicJoined(trade.league_id));
  }
  await waitFor(() => expect(actions()).toEqual([]));
});

it('asks once for a double press, tells why it was refused, and accepts at the next try', async () => {
  const trade = await openOffer('Sunday Supper Club', isFromBen);
  // The refusal holds for one request: the second attempt below goes through without any further
  // setting.
  await session.control('refuse', { operation: 'accept_trade', message: 'Not now.' });
  press('ACCEPT');
  press('ACCEPT');
  // The second press comes while the question is still open and must not ask again.
  expect(postedAs('alert')).toHaveLength(1);
  await sayYes();
  await screen.findByText('Not now.');

  press('ACCEPT');
  await sayYes();
  await waitFor(() => expect(toasts()).toEqual(['You have accepted the trade proposal.']));
  // With both teams agreed, the trade goes into review and is not complete yet.
  expect(trade.status).toBe('pending');
});

it('takes an acceptance for one though its answer was lost and a third team is awaited', async () => {
  const trade = await openOffer('The Long Haul', ({ roster_ids }) => roster_ids.length > 2);
  // Cuts the list down to its first consenter. With ada that makes two of three teams, so the
  // offer stays 'proposed' after she accepts.
  trade.consenter_ids.length = 1;
  // The request takes effect but its answer never arrives. The status cannot tell the app that it
  // worked, as it does not change.
  await session.control('lose', { operation: 'accept_trade' });
  press('ACCEPT');
  await sayYes();
  await waitFor(() => expect(toasts()).toEqual(['You have accepted the trade proposal.']));
  expect(trade.status).toBe('proposed');
});

it('shows an offer as open until it is withdrawn, and the reason when the server refuses', async () => {
  await openOffer('The Long Haul', hasPick);
  await session.control('refuse', { operation: 'reject_trade', message: 'Not now.' });
  press('WITHDRAW');
  // Checked right after the press, before anything is awaited: the button is busy, but the offer
  // must not look rejected until the server has agreed.
  expect(screen.getByRole('button', { name: 'WITHDRAW' })).toBeBusy();
  expect(screen.queryByText('This trade was rejected.')).not.toBeOnTheScreen();
  await screen.findByText('Not now.');
  // After the refusal both actions are back, and no toast claims success.
  expect([actions(), toasts()]).toEqual([['WITHDRAW', 'MODIFY'], []]);
});

it('ends loading for a trade that does not exist', async () => {
  // The league itself is loaded, so only the trade is missing.
  const { leagueId } = await open('Sunday Supper Club');
  renderScreen(<TradeCenterTransactionScreen leagueId={leagueId} transactionId="1" />);
  await screen.findByText('This trade is gone');
});

it('counts a veto without the chat, and closes when the trade ends, whatever its message says', async () => {
  const { trade, ...ids } = await open('Sunday Supper Club', isInReview);
  const { poll_id: pollId } = trade.metadata;
  // The poll gets a copy, so later changes to the sandbox's trade cannot slip in through the prop
  // and have to arrive as events.
  renderScreen(<TradeVetoPoll {...ids} pollId={pollId} transaction={{ ...trade }} />);
  await screen.findByText('2 of 4 votes needed to veto');
  // The countdown is running, so 18 and 19 hours are both accepted.
  screen.getByText(/^1[89]h \d{1,2}m \d{1,2}s$/);
  // A function, so that each use finds the checkbox as it is rendered at that moment.
  const veto = () => screen.getByRole('checkbox', { name: 'Veto the trade' });
  fireEvent.press(veto());
  // Her vote lifts the count from 2 to 3, one short of the 4 needed, so it does not end the review
  // by itself.
  await screen.findByText('3 of 4 votes needed to veto');

  await session.control('trades', { step: 'veto' });
  await screen.findByText('REVIEW HAS ENDED');
  expect(veto()).toBeDisabled();
});

it('lists a trade for the commissioner until its review is over', async () => {
  const { leagueId } = await open('Sunday Supper Club');
  renderScreen(<TradeReviewForCommissioner leagueId={leagueId} />);
  // The list has one button for each trade, so one button means one pending trade.
  expect(await screen.findAllByRole('button')).toHaveLength(1);
  await session.control('trades', { step: 'complete' });
  // The card draws nothing without trades, so the end of the review shows in its title
  // disappearing.
  await waitFor(() =>
    expect(screen.queryByText('Trade Review For Commissioner')).not.toBeOnTheScreen(),
  );
});

it('shows a card from the user’s side, and counts what has no room on it', async () => {
  const { league_id: id } = findLeague('The Long Haul');
  const offer = findSandboxLeague(session.world, id).transactions.find(hasPick)!;
  // Adds a copy of the first pick with its round changed from 1 to 4 and its year kept. That makes
  // four items on her side, one more than the card has room for.
  offer.draft_picks.push(offer.draft_picks[0].replace(/,(\d{4}),1,/, ',$1,4,'));
  const { leagueId } = await open('The Long Haul');
  renderScreen(<TradeCenterLists leagueId={leagueId} limit={2} type="active" />);
  const cards = await screen.findAllByRole('button');
  expect(cards).toHaveLength(2);
  // Four items leave two tokens and "+2". This offer has an end time and shows a countdown, while
  // the next card has none and shows its age.
  expect(cards[0]).toHaveTextContent(/OUTGOING.*01D 2\dH.*2-way trade.*1st\d{4}PICK\+2assets/);
  // The number of ways includes ada herself, so three teams give two names.
  expect(cards[1]).toHaveTextContent(/INCOMING8h.*3-way trade\S+, \S+/);
});

it('moves an offer into the tab’s history when it expires', async () => {
  const { leagueId } = await open('Sunday Supper Club');
  // Rendered without a tab view, the tab counts as selected and sends its request straight away.
  renderScreen(<TradesTab leagueId={leagueId} />);
  await screen.findByText('No trade history yet...');
  await session.control('trades', { step: 'expire' });
  // The one event has to move the offer across both sections: the active one becomes empty, and
  // the history shows the card with its status on the ribbon.
  await screen.findByText('No active trades...');
  screen.getByText('EXPIRED');
});
