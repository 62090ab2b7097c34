/*
 * Runs trades from the first press to the finished offer against a sandbox session, and checks the
 * app's screens and store as well as the sandbox's own league. The first group goes through
 * navigation, the second calls sendProposal directly, and the last deals with the marks on a
 * player's box. A shared helper loads the league and supplies rosters, players and moves; the
 * navigation tests mount the screens on top of that. Faults are set through the session before the
 * step they should hit, so the order of lines within a test matters.
 */
import { findLeague as findSandboxLeague } from '@sandbox/leagues/state';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LEAGUE_TYPE } from '@/constants/league';
import { appStore } from '@/core/store';
import {
  screen as declareScreen,
  navigateFromOutside,
  navigateMain,
  useDiscardQuestion,
} from '@/navigation';
import { getPlayerName, getShortName } from '@/rules/players';
import { listOfferItems, type TradeItem, toTradeSelection } from '@/rules/trades';
import { getDmByMembers } from '@/state/dm';
import {
  getLeagueDetail,
  getTeamOwner,
  getTradableRostersData,
  onLeagueUpdated,
} from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { go, renderMainStack } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { TradeInterestModal } from './block/trade_interest_modal';
import { TradePlayerBox } from './boxes/trade_player_box';
import { openTradeFor, startTrade } from './open_trade_center';
import { tradeScreens } from './screens';
import { sendProposal } from './sending/send_proposal';

const session = liveSession();
const { dispatch, getState } = appStore;
/**
 * Toasts and alerts are checked as posted messages, not as drawn text.
 */
const { posted, postedAs, lastPosted, sayYes } = recordBus();

/**
 * Waits for the text and takes the first match, since the same words can stand in more than one
 * place.
 */
const press = async (text: string | RegExp) =>
  void fireEvent.press((await screen.findAllByText(text))[0]);
/**
 * Stricter than press: the query fails if more than one element has the label.
 */
const pressLabel = async (label: string | RegExp) =>
  void fireEvent.press(await screen.findByLabelText(label));
/**
 * The tests count on this to hit one call, after which the operation works again.
 */
const refuse = (operation: string) => session.control('refuse', { operation, message: 'Not now.' });

/**
 * Loads the league and returns helpers tied to it. Call it before anything is sent, since made
 * counts from this moment.
 */
async function open() {
  const { league_id: leagueId, sport } = findLeague('The Long Haul');
  await dispatch(getLeagueDetail(leagueId, [], false, sport));
  const { myRosterId = 0, tradableRosterIds } = getTradableRostersData(getState(), leagueId);
  // The league needs at least two tradable rosters; the third team matters only where a trade has
  // three sides.
  const [partner, third] = tradableRosterIds;
  const rosters = getState().league.rostersInLeagueMap[leagueId];
  // A roster is represented by its first starter throughout, so a move and a press on the player's
  // name mean the same person.
  const playerOf = (rosterId: number) =>
    rosters[rosterId].player_map![rosters[rosterId].starters![0]];
  // The player is taken from the giving side: move(1, 4) sends the first starter of roster 1 to
  // roster 4.
  const move = (from: number, to: number): TradeItem => ({
    kind: 'player',
    text: playerOf(from).player_id,
    from,
    to,
  });
  // One player each way, with the user's roster first, as a proposal requires.
  const swap = (other: number) => ({
    leagueId,
    rosterIds: [myRosterId, other],
    ...toTradeSelection([move(myRosterId, other), move(other, myRosterId)]),
  });
  const { transactions } = findSandboxLeague(session.world, leagueId);
  // Marks where new transactions begin. With 5 at the start and 6 later, made returns the sixth;
  // this relies on new ones being added at the end.
  const before = transactions.length;
  return {
    ...{ leagueId, myRosterId, partner, third, playerOf, move, swap },
    ownerOf: (rosterId: number) => getTeamOwner(getState(), leagueId, rosterId)!,
    // Reads the sandbox's league and not the app's store, so it shows an offer that was made even
    // if the app missed the answer.
    made: () => findSandboxLeague(session.world, leagueId).transactions.slice(before),
  };
}

/**
 * A screen that has something unsent for as long as it is mounted. Its question has a title of its
 * own, so it cannot be mistaken for the one about a trade.
 */
const Unsent = () => {
  useDiscardQuestion(true, { title: 'Discard this topic?', message: '', cancel: '' });
  return null;
};

describe('the trade center', () => {
  // Mounts the trade screens together with the chat, where a sent offer can lead, and the Unsent
  // screen to move away to.
  async function openApp() {
    const league = await open();
    const app = await renderMainStack({
      ...tradeScreens.GlobalFullscreenModals,
      ...tradeScreens.GlobalBottomOverlayModals,
      ...pages('ChatStack'),
      Unsent: declareScreen(async () => ({ Unsent }), 'Unsent'),
    });
    const choosePlayer = (rosterId: number) => press(getShortName(league.playerOf(rosterId)));
    return { ...league, app, choosePlayer, route: () => app.getCurrentRoute()?.name };
  }

  it('leads from a partner over players, a pick and budget to one offer', async () => {
    const {
      leagueId,
      myRosterId: me,
      partner,
      ownerOf,
      choosePlayer,
      move,
      made,
      route,
    } = await openApp();
    await go(() => startTrade(leagueId));
    await press(ownerOf(partner).display_name);
    await press('START TRADE PROPOSAL');
    await screen.findByText('NEXT');
    await choosePlayer(me);
    await choosePlayer(partner);
    await press('3rd Rd');
    await press(/\$100 left/);
    const amount = await screen.findByLabelText('FAAB amount to trade');
    // Each entry is typed into the same field, which corrects it: a negative or zero amount is
    // emptied, 250 is cut to the 100 left, and "012.5" loses its leading zero and its fraction.
    // The 12 that remains is what gets added, hence the $88 left afterwards.
    for (const [entry, shown] of [
      ['-5', ''],
      ['0', ''],
      ['250', '100'],
      ['012.5', '12'],
    ]) {
      fireEvent.changeText(amount, entry);
      expect(amount).toHaveDisplayValue(shown);
    }
    await press('ADD FAAB');
    await screen.findByText('$88 left');
    await press('NEXT');
    await press(/OFFER EXPIRES IN/);
    await press('HOURS');

    // The first attempt is refused, and the form has to show why and let the user send again
    // without leaving it.
    await refuse('propose_trade');
    await press('SEND TRADE PROPOSAL');
    await sayYes();
    await screen.findByText('Not now.');
    // Two presses in a row with one confirmation; the check on made below shows that they lead to
    // a single offer.
    await pressLabel('SEND TRADE PROPOSAL');
    await pressLabel('SEND TRADE PROPOSAL');
    await sayYes();
    await waitFor(() => expect(route()).toBe('TradeCenterPlayersScreen'));

    expect(made()).toHaveLength(1);
    // The order of the items is left open. The pick is recognised by the end of its text, the
    // round followed by the two rosters, and the budget by the rosters and the amount.
    expect(listOfferItems(made()[0])).toEqual(
      expect.arrayContaining([
        move(me, partner),
        move(partner, me),
        expect.objectContaining({ text: expect.stringMatching(`,3,${partner},${me}$`) }),
        expect.objectContaining({ text: `${me},${partner},12` }),
      ]),
    );
    // One day in seconds. The precision of -2 accepts a difference of less than 50 seconds, which
    // covers the time between the sending and this line.
    expect(made()[0].settings.expires_at - Date.now() / 1000).toBeCloseTo(86_400, -2);
    screen.getByText('Your offer has been sent');
    expect(lastPosted('toast')).toMatchObject({ icon: 'trade', stays: true });
    await press('DONE');
    await waitFor(() => expect(route()).toBe('LeaguesIndexScreen'));
  });

  it('asks who gets a player of three teams, and closes and announces after the panel has sent', async () => {
    const { leagueId, myRosterId, partner, third, ownerOf, choosePlayer, move, made, route } =
      await openApp();
    const onClose = jest.fn();
    // Just one player moves so far, so the third team is selected without giving or getting
    // anything, and NEXT answers with a toast.
    const wanted = toTradeSelection([move(partner, myRosterId)]);
    const params = { leagueId, myRosterId, rosterIds: [partner, third], ...wanted, onClose };
    await go(() => navigateMain('TradeCenterPlayersScreen', params));
    await press('NEXT');
    expect(lastPosted('toast')!.text).toMatch(/^Make sure all selected rosters/);

    await choosePlayer(myRosterId);
    // With three teams the receiver of a player is not obvious, so the app posts a modal. The test
    // answers by calling onSelect from the posted params.
    await go(() => lastPosted('global_modal')!.modalParams.onSelect(third));
    await press(/YOU GET/);
    await press('SEND TRADE PROPOSAL');
    await sayYes();
    await waitFor(() => expect(route()).toBe('LeaguesDetailScreen:ChatModal'));
    expect(listOfferItems(made()[0])).toContainEqual(move(myRosterId, third));
    // The offer is announced in the conversation of all three teams, which is found here by the
    // user ids of the other two.
    const { dm } = await dispatch(
      getDmByMembers([partner, third].map((id) => ownerOf(id).user_id)),
    );
    expect(dm?.last_message_text).toMatch(/@ada>? has proposed a trade in The Long Haul$/);
    // A composer that goes away because its trade was sent does not report itself as closed.
    expect(onClose).not.toHaveBeenCalled();
  });

  it('closes after sending, but not over what is unsent in another league', async () => {
    const { leagueId, myRosterId, partner, move, app, route } = await openApp();
    const other = findLeague('Sunday Supper Club').league_id;
    await dispatch(getLeagueDetail(other, [], false, 'nfl'));
    const { myRosterId: ownId = 0 } = getTradableRostersData(getState(), other);
    const { player_map: players, starters } = getState().league.rostersInLeagueMap[other][ownId];
    await go(() => startTrade(other, ownId + 1));
    // One chosen player is enough to make this trade an unsent one.
    await press(getShortName(players![starters![0]]));

    // Puts a chat and then a second composer over the unsent trade, so that two composers of two
    // leagues are open at once.
    await go(
      () => navigateMain('ChatStack', { chatType: 'topic', parentId: '1' }),
      () => openTradeFor(move(partner, myRosterId), myRosterId, { leagueId, myRosterId }),
    );
    await press(/YOU GET/);
    await press('SEND TRADE PROPOSAL');
    await sayYes();
    await waitFor(() => expect(app.getCurrentRoute()?.params).toMatchObject({ chatType: 'dm' }));
    // Goes back over the conversation and the topic, which must bring up the first composer.
    await go(app.goBack, app.goBack);
    expect(route()).toBe('TradeCenterPlayersScreen');
    await pressLabel('Close');
    // The question proves that the trade in the other league still has its player after the
    // sending above it.
    await waitFor(() => expect(lastPosted('alert')?.title).toBe('Discard this trade?'));
    expect(route()).toBe('TradeCenterPlayersScreen');
    await sayYes();
    await waitFor(() => expect(route()).toBe('LeaguesIndexScreen'));
  });

  it('comes back to an unsent trade when another with the same team has been sent from it', async () => {
    const { leagueId, myRosterId, partner, move, choosePlayer, app, route } = await openApp();
    await go(() => startTrade(leagueId, partner));
    await choosePlayer(partner);
    // The second trade is with the same team as the first, so the team alone cannot tell the two
    // composers apart.
    await go(() => openTradeFor(move(myRosterId, partner), partner, { leagueId, myRosterId }));
    await press('NEXT');
    await waitFor(() => expect(route()).toBe('TradeCenterPreviewScreen'));
    await press('SEND TRADE PROPOSAL');
    await sayYes();
    await press('DONE');
    // The composer of the sent trade has gone without a question, and the one below must still
    // have its selection, which the enabled NEXT shows.
    expect(lastPosted('alert')?.title).not.toBe('Discard this trade?');
    expect(route()).toBe('TradeCenterPlayersScreen');
    expect(await screen.findByRole('button', { name: 'NEXT' })).toBeEnabled();
    await go(app.goBack);
    // Going back from the trade that was not sent does ask.
    expect(lastPosted('alert')?.title).toBe('Discard this trade?');
  });

  it('begins another trade over an unsent one, also at the choice that both came by', async () => {
    const { leagueId, partner, choosePlayer, app, route } = await openApp();
    // Leaves the choice of partners in the stack with a composer above it, so the later startTrade
    // meets a choice that is already open.
    await go(
      () => startTrade(leagueId),
      () => startTrade(leagueId, partner),
    );
    await choosePlayer(partner);
    await go(
      () => navigateMain('ChatStack', { chatType: 'topic', parentId: '1' }),
      () => startTrade(leagueId),
    );
    expect(route()).toBe('TradeCenterPartnersScreen');
    // One step leaves the new choice and one the chat. The unsent composer must be next, with its
    // player still chosen.
    await go(app.goBack, app.goBack);
    expect(route()).toBe('TradeCenterPlayersScreen');
    expect(await screen.findByRole('button', { name: 'NEXT' })).toBeEnabled();
  });

  it('asks nobody about a trade that is on its way, nor by it about what comes next', async () => {
    const { leagueId, partner, choosePlayer, made, route } = await openApp();
    await go(() => startTrade(leagueId, partner));
    await choosePlayer(partner);
    await press(/YOU GET/);
    await press('SEND TRADE PROPOSAL');
    // Set after the question is open and before it is confirmed, so that the request it leads to
    // is held.
    await session.control('hang', { operation: 'propose_trade' });
    // Not awaited here, as the test has to act while the request hangs.
    const sending = pressWhenShown('Confirm');
    // Once the fault is no longer waiting, the request has run into it and the trade is on its
    // way.
    await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
    await pressLabel('Close');
    // Covers the stack with a screen that would ask if the finished trade tried to close it.
    await go(() => navigateFromOutside<string>('Unsent'));
    await session.control('release', {});
    await sending;
    await waitFor(() => expect(made()).toHaveLength(1));
    await waitFor(() => expect(lastPosted('toast')?.text).toMatch(/^Trade proposal has been sent/));
    // The one alert is the question before the sending. Neither Close nor the end of the sending
    // may add another.
    expect(postedAs('alert')).toHaveLength(1);
    expect(route()).toBe('Unsent');
  });

  it('lets go of a trade that the preview is sending, and offers it again if it fails', async () => {
    const { leagueId, partner, choosePlayer, made, app, route } = await openApp();
    await go(() => startTrade(leagueId, partner));
    await choosePlayer(partner);
    await press('NEXT');
    await press('SEND TRADE PROPOSAL');
    await session.control('hang', { operation: 'propose_trade' });
    // Together with the hang, this makes the request fail late: it is held first and refused after
    // its release, when both screens are gone.
    await refuse('propose_trade');
    const sending = pressWhenShown('Confirm');
    await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
    // The first step leaves the preview and the second the composer, and no question holds either
    // back while the trade is being sent.
    await go(app.goBack, app.goBack);
    expect(route()).toBe('LeaguesIndexScreen');

    await session.control('release', {});
    await sending;
    await pressWhenShown('Keep trading');
    // One alert asked for confirmation, the other offered the failed trade again.
    expect(postedAs('alert')).toHaveLength(2);
    await press('NEXT');
    await press('SEND TRADE PROPOSAL');
    await pressWhenShown('Confirm');
    await screen.findByText('Your offer has been sent');
    // The refused attempt made nothing, so the second is the only offer.
    expect(made()).toHaveLength(1);
  });

  it('makes one offer of a trade that the preview has lost and the panel sends again', async () => {
    const { leagueId, partner, choosePlayer, made, app, route } = await openApp();
    await go(() => startTrade(leagueId, partner));
    await choosePlayer(partner);
    await press('NEXT');
    await press('SEND TRADE PROPOSAL');
    await session.control('lose', { operation: 'propose_trade' });
    // A reload asks twice, so two refusals spoil one reload. The preview therefore cannot find its
    // offer, while the later send from the panel can.
    await session.control('refuse', { operation: 'league_transactions_filtered', times: 2 });
    await pressWhenShown('Confirm');
    await screen.findByText(/answer/);
    await go(app.goBack);
    await press(/YOU GET/);
    await press('SEND TRADE PROPOSAL');
    await pressWhenShown('Confirm');
    await waitFor(() => expect(route()).toBe('LeaguesDetailScreen:ChatModal'));
    // The preview and the panel have each sent the trade from a form of their own, so what
    // remembers the lost attempt must outlive a form.
    expect(made()).toHaveLength(1);
  });

  it('tells its opener when it is closed, and starts no trade after the deadline or the season', async () => {
    const { leagueId, myRosterId, partner, move, route } = await openApp();
    const onClose = jest.fn();
    await go(() =>
      openTradeFor(move(partner, myRosterId), myRosterId, { leagueId, myRosterId, onClose }),
    );
    await pressLabel('Close');
    await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));

    const league = findLeague('The Long Haul');
    // A deadline equal to the last scored leg already counts as past.
    const settings = { ...league.settings, trade_deadline: league.settings.last_scored_leg };
    await go(
      () => dispatch(onLeagueUpdated({ ...league, settings })),
      () => startTrade(leagueId, partner),
    );
    expect(lastPosted('toast')!.text).toMatch(/^It's past your league's trade deadline/);
    // The deadline is moved far ahead, so that the finished season is what stops the trade this
    // time.
    const redraft = { ...settings, trade_deadline: 99, type: LEAGUE_TYPE.REDRAFT };
    await go(
      () => dispatch(onLeagueUpdated({ ...league, status: 'complete', settings: redraft })),
      () => startTrade(leagueId, partner),
    );
    expect(lastPosted('toast')!.text).toMatch(/closed/);
    expect(route()).toBe('LeaguesIndexScreen');
  });
});

describe('sending', () => {
  it('finds an offer whose answer was lost, and does not make it twice', async () => {
    const { swap, partner, made } = await open();
    await session.control('lose', { operation: 'propose_trade' });
    // The answer is lost, yet the result carries the transaction, because the offer is looked up
    // among the league's reloaded ones.
    const { transaction } = await dispatch(sendProposal(swap(partner)));
    expect(transaction).toMatchObject({ transaction_id: made()[0].transaction_id });
    // An equal offer already stands, so the second call ends in the preparing step with a single
    // error.
    expect((await dispatch(sendProposal(swap(partner)))).errors).toHaveLength(1);
    expect(made()).toHaveLength(1);
  });

  it('does not repeat a lost offer while the league’s offers cannot be loaded', async () => {
    const { swap, partner, made } = await open();
    await session.control('lose', { operation: 'propose_trade' });
    // Each reload asks for them twice.
    await session.control('refuse', { operation: 'league_transactions_filtered', times: 4 });
    const send = () => dispatch(sendProposal(swap(partner)));
    // The four refusals last for two sends with one reload each. Both end as lost and make nothing
    // new; the third can load the offers and finds the one from the first.
    expect(await send()).toMatchObject({ isLost: true });
    expect(await send()).toMatchObject({ isLost: true });
    expect((await send()).errors).toBeUndefined();
    expect(made()).toHaveLength(1);
  });

  it('sends a modified offer only after the old one is withdrawn, and withdraws once', async () => {
    const { swap, partner, made } = await open();
    await dispatch(sendProposal(swap(partner)));
    // The sandbox's record supplies the id and the leg with which the old offer is withdrawn.
    const [{ transaction_id: transactionId, leg }] = made();
    const modify = () =>
      dispatch(sendProposal({ ...swap(partner), modifyTradeData: { transactionId, leg } }));
    const statuses = () => made().map(({ status }) => status);

    // The withdrawal fails, so the new offer must not be sent and the old one stands.
    await refuse('reject_trade');
    expect((await modify()).errors).toEqual(['Not now.']);
    expect(statuses()).toEqual(['proposed']);

    // Now the withdrawal succeeds and the proposal fails. The refusal comes first, then the note
    // that the earlier offer is gone.
    await refuse('propose_trade');
    expect((await modify()).errors).toEqual(['Not now.', expect.stringContaining('withdrawn')]);

    // A second withdrawal would run into this refusal. The send succeeds because the old offer is
    // known to be rejected and is not withdrawn again.
    await refuse('reject_trade');
    await modify();
    expect(statuses()).toEqual(['rejected', 'proposed']);
  });
});

describe('the marks of a box', () => {
  it('puts a player on the block at once, and takes the band away when that is refused', async () => {
    const { leagueId, myRosterId, playerOf } = await open();
    const player = playerOf(myRosterId);
    renderScreen(<TradePlayerBox leagueId={leagueId} player={player} rosterId={myRosterId} />);
    // Refused on purpose: the band may appear at once, but it has to go when the answer arrives.
    await refuse('add_league_player_trade_block');
    await pressLabel(/on the block$/);
    expect(lastPosted('alert')!.title).toBe(`Add ${getPlayerName(player)} to trade block`);
    await sayYes();
    await waitFor(() => expect(lastPosted('toast')?.icon).toBe('error'));
    await waitFor(() => expect(screen.queryByText('TRADE BLOCK')).not.toBeOnTheScreen());

    await pressLabel(/on the block$/);
    await sayYes();
    // Read without waiting, so the band must be drawn before the store below is known to have the
    // mark.
    screen.getByText('TRADE BLOCK');
    await waitFor(() =>
      expect(
        getState().league.leaguePlayersStatusMap[leagueId][player.player_id].settings?.otb,
      ).toBe(myRosterId),
    );
  });

  it('asks before showing interest, and not before withdrawing it', async () => {
    const { leagueId, myRosterId, partner, playerOf } = await open();
    const player = playerOf(partner);
    // The likes are kept as text, so the roster's id is compared as a string, and withdrawing
    // leaves an empty one.
    const likes = () =>
      getState().league.leaguePlayersStatusMap[leagueId]?.[player.player_id]?.metadata?.likes;
    renderScreen(<TradePlayerBox leagueId={leagueId} player={player} rosterId={partner} />);
    await pressLabel(/^Show interest/);
    await sayYes();
    await waitFor(() => expect(likes()).toBe(`${myRosterId}`));
    await pressLabel(/^Withdraw interest/);
    await waitFor(() => expect(likes()).toBe(''));
    // Two presses but one alert: showing interest asked, withdrawing it did not.
    expect(posted.filter(({ type }) => type === 'alert')).toHaveLength(1);
  });

  it('lists the teams that want a player', async () => {
    const { leagueId, myRosterId, playerOf } = await open();
    const player = playerOf(myRosterId);
    await session.followLeague(leagueId);
    renderScreen(
      <TradeInterestModal leagueId={leagueId} onClose={jest.fn()} player={player} type="player" />,
    );
    screen.getByText(/^Nobody has shown interest/);
    // The interest comes from another user after the sheet is drawn, so the row for ben has to
    // arrive as an update.
    await session.askAs(
      'ben',
      `mutation { like_league_player(league_id: "${leagueId}", player_id: "${player.player_id}") { player_id } }`,
    );
    await screen.findByRole('button', { name: 'TRADE ben' });
  });
});
