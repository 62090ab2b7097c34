/*
 * Runs the waiver components against a sandbox server through the real application store. Most
 * tests open a league by name, act on the rendered component as a user would, and then compare
 * three things: what the screen says, which toasts were sent, and which transactions the sandbox
 * holds. Faults such as refused, lost or hanging requests are ordered from the session just before
 * the step that should meet them. Store and sandbox are separate copies, so a change made in one
 * reaches the other only by a request or a followed event.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { findLeague as findSandboxLeague } from '@sandbox/leagues/state';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { WAIVER_CLAIM_FAILED_NOTES_DEFAULT } from '@/constants/league';
import { requestTimeLimits } from '@/core/api';
import { appStore } from '@/core/store';
import { getPlayerName } from '@/rules/players';
import {
  getLeague,
  getLeagueDetail,
  getLeagueOwnedPlayers,
  getLeagueRosters,
  getOwnRoster,
  onLeagueUpdated,
} from '@/state/league';
import { loadPlayerDatabase } from '@/state/player';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { AddDropPlayerSheet } from './add_player/add_drop_player_sheet';
import { EditWaiverPriorityScreen } from './claims/edit_waiver_priority_screen';
import { LeagueWaiverClaimsList } from './claims/league_waiver_claims_list';
import { WaiverBidEditor } from './claims/waiver_bid_editor';
import { getOwnClaims } from './own_team';
import { WaiverClaimResultsModal } from './results/waiver_claim_results_modal';
import { LeaguePlayerActionButton } from './roster_action/league_player_action_button';
import { objectToAdd } from './roster_action/objections';
import { PlayerRosterActionButton } from './roster_action/player_roster_action_button';

const session = liveSession();
const { dispatch, getState } = appStore;
const { toasts, sayYes } = recordBus();

/**
 * Fails when no button or more than one matches, so each use also checks that the name is unique
 * on the screen.
 */
const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * One order refuses one request: the tests below try again without lifting it and succeed.
 */
const refuse = (operation: string) => session.control('refuse', { operation, message: 'Not now.' });

/**
 * Loads the league and its sport's players into the store, as everything computed below reads them
 * from there.
 */
async function open(name: string) {
  const { league_id: leagueId, settings, sport } = findLeague(name);
  await Promise.all([
    dispatch(getLeagueDetail(leagueId, [settings.leg!], false, sport)),
    dispatch(loadPlayerDatabase(sport)),
  ]);
  const players = getState().player.playerInfoMap[sport];
  const { players: own, starters, reserve, taxi } = getOwnRoster(getState(), leagueId)!;
  // The bench is what remains of the own players. A missing reserve or taxi list merely leaves an
  // empty entry in the flattened array, which matches no id.
  const bench = own!.filter((id) => ![starters, reserve, taxi].flat().includes(id));
  const owners = getLeagueOwnedPlayers(getState(), leagueId);
  // Ownership is as it was when the league was opened; a later pickup does not change what this
  // returns.
  const free = (position: string) =>
    Object.values(players).findLast((one) => one.position === position && !owners[one.player_id])!;
  const { transactions } = findSandboxLeague(session.world, leagueId);
  // The sandbox list already has entries, so its length is noted and `made` returns what was
  // appended since.
  const before = transactions.length;
  return {
    leagueId,
    free,
    bench: bench.map((id) => players[id]),
    // Claims come from the application's store, while `made` and `stored` look at the sandbox. A
    // test can thus tell what the user sees from what the server keeps.
    claims: () => getOwnClaims(getState(), leagueId),
    made: () => transactions.slice(before),
    stored: (id: string) => transactions.find((one) => one.transaction_id === id)!,
  };
}

describe('the add sheet', () => {
  async function openSheet(name: string, playerStatus?: string, position = 'WR') {
    const league = await open(name);
    const player = league.free(position);
    const onClose = jest.fn();
    const props = { leagueId: league.leagueId, sport: 'nfl', playerStatus, onClose };
    renderScreen(<AddDropPlayerSheet {...props} playerData={player} />);
    // The rows appear after loading, and a press before that would find nothing to select.
    await screen.findAllByRole('checkbox');
    // Matches a shortened first name as well as a full one: for Sam Carter the pattern accepts
    // both 'S. Carter' and 'Sam Carter'.
    const row = (dropped = league.bench[0]) =>
      screen.getByRole('checkbox', {
        name: new RegExp(`${dropped.first_name![0]}\\S* ${dropped.last_name}`),
      });
    return { ...league, player, onClose, row };
  }

  async function next() {
    press('NEXT');
    // A double tap must not confirm.
    press('CONFIRM');
    // CONFIRM becomes usable a moment after NEXT, so callers must wait here before they press it
    // in earnest.
    await waitFor(() => expect(button('CONFIRM')).not.toBeBusy());
  }

  it('adds a free agent once, however often it is pressed, and only with room for him', async () => {
    const { player, bench, made, onClose, row } = await openSheet('Sunday Supper Club');
    screen.getByText('Your roster is full, please select a player to drop');
    // Nothing is selected yet, so this press has to be answered with the hint and must not lead on
    // to the confirmation.
    press('NEXT');
    screen.getByText('You must drop 1 player first');
    fireEvent.press(row());
    await next();
    screen.getByText('FREE AGENCY');
    // Shows that the early CONFIRM inside `next` has sent nothing.
    expect(made()).toEqual([]);
    const confirm = button('CONFIRM');
    // Both presses fall within one act, so the second arrives before React has rendered the busy
    // state. A guard that relied on the disabled button alone would send twice.
    act(() => [1, 2].forEach(() => void fireEvent.press(confirm)));
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    // Added and dropped ids are merged and sorted for each transaction; the single inner list
    // proves that one transaction did both.
    expect(made().map(({ adds, drops }) => Object.keys({ ...adds, ...drops }).sort())).toEqual([
      [player.player_id, bench[0].player_id].sort(),
    ]);
    expect(toasts()).toEqual([`${getPlayerName(player)} has joined your team!`]);
    expect(screen.queryByText(/^You must drop/)).toBeNull();
  });

  it('adds to a full roster where the league sets no limit', async () => {
    const { league } = session.world.leagues.get(findLeague('Sunday Supper Club').league_id)!;
    league.settings.capacity_override = 1;
    // The setting was changed in the sandbox, so the store must fetch the league again before the
    // sheet reads it.
    await dispatch(getLeague(league.league_id, true));
    const { player, made, onClose } = await openSheet('Sunday Supper Club');
    screen.getByText('You can add this player without dropping any players.');
    await next();
    press('CONFIRM');
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    expect(made()).toMatchObject([{ adds: { [player.player_id]: expect.any(Number) }, drops: {} }]);
  });

  it('says that a player of the taxi squad frees no place', async () => {
    const league = findLeague('The Long Haul');
    // Two of its places are free.
    const roster_positions = league.roster_positions!.slice(0, -2);
    // Without the two spare places the roster is full, and adding a player requires a drop.
    dispatch(onLeagueUpdated({ ...league, roster_positions }));
    const { row, leagueId } = await openSheet('The Long Haul');
    const { taxi, player_map: players } = getOwnRoster(getState(), leagueId)!;
    // Someone is selected, yet the count of required drops stays at one, because a taxi player
    // takes up no regular place.
    fireEvent.press(row(players![taxi![0]]));
    press('NEXT');
    screen.getByText(/^Whoever is on the taxi squad .* You must drop 1 player first$/);
  });

  it('keeps a bid whole and within the budget, and keeps it after a refusal', async () => {
    const { made, onClose, row } = await openSheet('The Long Haul', 'waiver');
    const field = () => screen.getByLabelText('BID AMOUNT');
    screen.getByText('$100 remaining ($1 min)');
    // Each input is paired with what the field keeps: reading stops at the first character that is
    // no digit, so '1e3' gives 1 and ' 12.75' gives 12; leading zeros go; and 250 is cut to the
    // 100 that remain.
    const entries = { '.': '', '-5': '', '1e3': '1', ' 12.75': '12', '007': '7', '250': '100' };
    for (const [pasted, kept] of Object.entries(entries)) {
      fireEvent.changeText(field(), pasted);
      expect(field()).toHaveDisplayValue(kept);
    }
    fireEvent.press(row());
    // Zero can be typed, so the minimum is enforced twice: NEXT refuses it with a toast, and
    // leaving the field raises it to 1.
    fireEvent.changeText(field(), '0');
    press('NEXT');
    expect(toasts()).toEqual(['The minimum bid is $1.']);
    fireEvent(field(), 'focus');
    fireEvent(field(), 'blur');
    expect(field()).toHaveDisplayValue('1');

    fireEvent.changeText(field(), '23');
    await refuse('submit_waiver_claim');
    await next();
    screen.getByText('WAIVER BID');
    press('CONFIRM');
    await screen.findByText('Not now.');
    // The refusal must leave the selected drop in place, so that the second attempt needs no new
    // input.
    expect(row()).toBeChecked();
    await next();
    press('CONFIRM');
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    // The bid was not typed again, so 23 here proves that it outlived the refusal.
    expect(made()).toMatchObject([{ status: 'pending', settings: { waiver_bid: 23 } }]);
  });

  it('says that a team has spent its budget, where even the smallest bid is too much', async () => {
    const { rosters } = session.world.leagues.get(findLeague('The Long Haul').league_id)!;
    // The whole budget of 100 is used up, which leaves 0 and puts even the minimum bid of 1 out of
    // reach.
    for (const { settings } of rosters.values()) settings.waiver_budget_used = 100;
    const { row } = await openSheet('The Long Haul', 'waiver');
    fireEvent.press(row());
    press('NEXT');
    expect(toasts()).toEqual(['You can bid at most $0.']);
  });

  it.each([
    ['waiver', 'submit_waiver_claim', /has been added to your waivers$/],
    ['free_agent', 'league_create_transaction', /has joined your team!$/],
  ])(
    'finds out that a %s pickup whose answer was lost is made',
    async (status, operation, text) => {
      const { made, row } = await openSheet('Sunday Supper Club', status);
      fireEvent.press(row());
      // The sandbox carries out the request but its answer does not arrive, so the client has to
      // look up whether the pickup exists.
      await session.control('lose', { operation });
      await next();
      press('CONFIRM');
      await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(text)]));
      // A blind second request would show up here as another transaction or as an error in place
      // of the toast.
      expect(made()).toHaveLength(1);
    },
  );

  it('sends a pickup again that it has given up, and hears no more of the first', async () => {
    const { made, player, onClose, row } = await openSheet('Sunday Supper Club');
    fireEvent.press(row());
    await session.control('hang', { operation: 'league_create_transaction' });
    // Shortens the wait for the hanging request to half a second.
    const limit = jest.replaceProperty(requestTimeLimits, 'patient', 500);
    await next();
    press('CONFIRM');
    await screen.findByText(/^No answer came/);
    // Restored before the second attempt, which should have the usual time to be answered.
    limit.restore();
    await next();
    press('CONFIRM');
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    // Lets the first request finish late. It must add neither a second toast nor a second
    // transaction.
    await session.control('release', {});
    expect(toasts()).toEqual([`${getPlayerName(player)} has joined your team!`]);
    expect(made()).toHaveLength(1);
  });

  it('sends no second claim while it cannot find out what became of the first', async () => {
    const { made, row } = await openSheet('Sunday Supper Club', 'waiver');
    fireEvent.press(row());
    await session.control('lose', { operation: 'submit_waiver_claim' });
    // The lookup that would settle the lost answer fails as well, so the client can't know whether
    // the claim was made.
    await session.control('refuse', { operation: 'league_transactions_filtered', times: 2 });
    await next();
    press('CONFIRM');
    await screen.findByText(/^No answer came/);
    await next();
    press('CONFIRM');
    // The server would refuse it as made already.
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/to your waivers$/)]));
    expect(made()).toHaveLength(1);
  });

  it('tells a refusal that comes after it was closed', async () => {
    await openSheet('The Long Haul', 'waiver');
    await refuse('submit_waiver_claim');
    await next();
    press('CONFIRM');
    // The sheet goes away while the request is still under way, so the refusal has no place left
    // in it and must come as a toast.
    screen.unmount();
    await waitFor(() => expect(toasts()).toEqual(['Not now.']));
  });

  it('counts the position limit after the drops, and claims without a bid', async () => {
    const { bench, made, onClose, row } = await openSheet('Third Floor Rivals', 'waiver', 'QB');
    // The team has as many quarterbacks as the league permits, so an add without a matching drop
    // would exceed the limit.
    screen.getByText(/^You have reached the position limit for QB\(2\)/);
    press('NEXT');
    expect(toasts()).toEqual(['You are over the position limit for QB']);
    // Dropping another quarterback makes room: 2 - 1 + 1 is 2 again, which is within the limit.
    fireEvent.press(row(bench.find(({ position }) => position === 'QB')));
    await next();
    screen.getByText('WAIVER CLAIM');
    press('CONFIRM');
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    // This league does not bid, so the claim must be sent without the setting and not with a bid
    // of zero.
    expect(made()[0].settings).not.toHaveProperty('waiver_bid');
  });
});

describe('pending claims', () => {
  const Stack = createStackNavigator();
  function renderAbove(content: ReactNode, onLeave: () => void) {
    // A second route lies beneath the tested screen so that it has somewhere to go back to; the
    // state change then tells that it has left.
    const routes = [{ name: 'Below' }, { name: 'Above' }];
    render(
      <NavigationContainer initialState={{ index: 1, routes }} onStateChange={onLeave}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Below">{() => null}</Stack.Screen>
          <Stack.Screen name="Above">{() => content}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
      { wrapper },
    );
  }

  it('are ordered among equal bids, without undoing what changed meanwhile', async () => {
    const { leagueId, claims, stored } = await open('The Long Haul');
    // The ids are kept in their first order, because the list itself changes during the test.
    const ids = claims().map(({ transaction_id }) => transaction_id);
    // Without following the user's events the store would not hear of the changes made from
    // elsewhere below.
    await session.followOwnTopic();
    const onLeave = jest.fn();
    renderAbove(<EditWaiverPriorityScreen leagueId={leagueId} />, onLeave);
    // Claim 3 has no equal bid to change places with, so it offers no button to move it.
    expect(screen.queryByRole('button', { name: /claim 3/ })).toBeNull();
    press('Move claim 2 up');
    const about = (id: string) => `league_id: "${leagueId}", transaction_id: "${id}", leg: 1`;
    const raise = `update_waiver_claim(${about(ids[0])}, k_settings: ["waiver_bid"], v_settings: [40])`;
    // Acts like the same user on another device: one claim gets a higher bid and another is
    // cancelled while the screen still holds the new order unsaved.
    await session.askAs(
      'ada',
      `mutation { ${raise} { leg } cancel_waiver_claim(${about(ids[2])}) { leg } }`,
    );
    // Saving has to wait until the store knows of the cancellation; otherwise the test would not
    // cover an order that is out of date.
    await waitFor(() => expect(claims()).toHaveLength(2));

    await refuse('update_waiver_claim');
    press('Save');
    await screen.findByText('Not now.');
    // A refused save must keep the screen open, as leaving would lose the new order.
    expect(onLeave).not.toHaveBeenCalled();
    press('Save');
    await waitFor(() => expect(onLeave).toHaveBeenCalled());
    // The two priorities are swapped, and the bid of 40 set from outside is still there. Saving
    // may send the priority but not the bid it knew before.
    expect(ids.slice(0, 2).map((id) => stored(id).settings)).toEqual([
      { waiver_bid: 40, priority: 1 },
      { waiver_bid: 10, priority: 0 },
    ]);
  });

  it('take a new bid, which a refusal leaves in the field', async () => {
    const { claims } = await open('The Long Haul');
    const [, , last] = claims();
    const onClose = jest.fn();
    renderScreen(<WaiverBidEditor onClose={onClose} transaction={last} />);
    fireEvent.changeText(screen.getByPlaceholderText('Bid'), '35');
    await refuse('update_waiver_claim');
    press('Update Bid');
    await screen.findByText('Not now.');
    press('Update Bid');
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    // With 35 the former last claim now comes first in the list, while its priority stays 2: the
    // bid orders the claims before the priority does.
    expect(claims()[0]).toMatchObject({ ...last, settings: { waiver_bid: 35, priority: 2 } });
  });

  it('are cancelled from their menu, and come back with the reason when that is refused', async () => {
    const { leagueId, claims } = await open('Third Floor Rivals');
    renderScreen(<LeagueWaiverClaimsList leagueId={leagueId} />);
    expect(await screen.findAllByText('RUNS AT')).toHaveLength(3);
    const cancel = async () => {
      press('Options for claim 1');
      // The menu is taken from the store and its option called directly, since the list rendered
      // here does not draw the menu.
      const options = getState().nativeUI.popUpMenuOptions;
      expect(options.map(({ title }) => title)).toEqual(['Cancel Waiver']);
      options[0].onPress();
      await sayYes();
    };
    await refuse('cancel_waiver_claim');
    await cancel();
    // Toast and count are checked together, as the claim is back in the list only once the refusal
    // has been dealt with.
    await waitFor(() => expect([toasts(), claims().length]).toEqual([['Not now.'], 3]));
    await cancel();
    await waitFor(() => expect(screen.getAllByText('RUNS AT')).toHaveLength(2));
  });
});

describe('the roster action', () => {
  it('follows a player from the own team over waivers to a claim', async () => {
    const { leagueId, bench, claims } = await open('Sunday Supper Club');
    // The dropped player's new status arrives as an event of the league, so it has to be followed
    // before the drop.
    await session.followLeague(leagueId);
    const [claimedId] = Object.keys(claims()[0].adds!);
    const onPressAddPlayer = jest.fn();
    const props = { leagueId, playerId: bench[0].player_id };
    renderScreen(
      <>
        <LeaguePlayerActionButton {...props} onPressAddPlayer={onPressAddPlayer} />
        <PlayerRosterActionButton leagueId={leagueId} playerId={claimedId} />
      </>,
    );
    button('CLAIMED');
    press('DROP');
    await sayYes();
    // The league's event may come before the answer, and until then the button waits.
    fireEvent.press(await screen.findByRole('button', { name: /^W \(\w{3}\)$/, disabled: false }));
    // The button has moved from a drop to a claim without being rendered anew by the test, and it
    // passes on the status that goes with the claim.
    expect(onPressAddPlayer).toHaveBeenCalledWith(bench[0], 'waiver');
    await waitFor(() =>
      expect(toasts()).toEqual([`${getPlayerName(bench[0])} has been released!`]),
    );
  });

  it.each([
    ['pickups are closed', { disable_adds: 1 }],
    ['every day is locked', { daily_waivers: 1, daily_waivers_days: 0x2aaa }],
  ])('offers a drop and no add when %s', async (_when, rules) => {
    const { leagueId, bench, free } = await open('Sunday Supper Club');
    const league = findLeague('Sunday Supper Club');
    // The rules are merged into the store's copy of the league, which is enough because the
    // buttons decide from the store.
    dispatch(onLeagueUpdated({ ...league, settings: { ...league.settings, ...rules } }));
    renderScreen(
      [bench[0], free('WR')].map(({ player_id: id }) => (
        <PlayerRosterActionButton key={id} leagueId={leagueId} playerId={id} />
      )),
    );
    // The own player can still be let go, while the free agent beside him keeps a disabled button.
    expect(button('DROP')).toBeEnabled();
    expect(button('ADD')).toBeDisabled();
  });
});

it('explains a lost claim by its note, or calls a higher bid without one invalid', () => {
  const claim = (name: string, bid: number, notes?: string) => ({
    status: name === 'won' ? 'complete' : 'failed',
    user: { user_id: name, league_id: '1', display_name: name },
    settings: { waiver_bid: bid },
    metadata: { notes },
  });
  // The winning bid is 12: 'high' bid more but has only the default note, 'noted' bid more and has
  // a reason of its own, and 'low' bid 9 and needs no explanation.
  const failed = [
    claim('high', 15, WAIVER_CLAIM_FAILED_NOTES_DEFAULT),
    claim('noted', 15, 'The roster is full.'),
    claim('low', 9),
  ];
  renderScreen(
    <WaiverClaimResultsModal complete={claim('won', 12)} failed={failed} rosterId="1" />,
  );
  for (const text of ['won', 'high (Invalid)', 'noted', 'The roster is full.', 'low', '$12']) {
    screen.getByText(text);
  }
  // The default note says nothing about the cause, so the word 'Invalid' takes its place.
  expect(screen.queryByText(WAIVER_CLAIM_FAILED_NOTES_DEFAULT)).toBeNull();
});

it('lets a player be added whom another team has dropped since its players were described', async () => {
  const { leagueId } = await open('Sunday Supper Club');
  const { rosters } = findSandboxLeague(session.world, leagueId);
  const own = getOwnRoster(getState(), leagueId)!.roster_id;
  const other = [...rosters.values()].find(({ roster_id: id }) => id !== own)!;
  const dropped = other.players.at(-1)!;
  // Changes the sandbox alone; the store still counts the player as owned until the rosters are
  // fetched.
  other.players = other.players.filter((id) => id !== dropped);
  // Fetches the rosters but not the players' descriptions, which is the mismatch this test is
  // about.
  await dispatch(getLeagueRosters(leagueId));
  const player = getState().player.playerInfoMap.nfl[dropped];
  expect(getLeagueOwnedPlayers(getState(), leagueId)[dropped]).toBeUndefined();
  expect(dispatch(objectToAdd(leagueId, player))).toBeUndefined();
  // Puts the player back in the sandbox. He was the last of the list, so appending him restores
  // the former order too.
  other.players.push(dropped);
});
