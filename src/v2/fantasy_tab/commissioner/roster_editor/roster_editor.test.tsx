/*
 * Drives the whole editor through its buttons and lists, against a sandbox league whose
 * transactions can be read back. openEditor loads the league into the real store, renders the
 * modal for team 1 and returns helpers that look at the store and at the sandbox. The tests then
 * press their way through a flow and compare what was sent, what was toasted and what is still
 * ticked. Several of them have the sandbox refuse a request first, to see which choices survive.
 */
import '@/test/measured_lists';
import { findLeague as findSandboxLeague } from '@sandbox/leagues/state';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getPlayerName } from '@/rules/players';
import { addAndDropPlayers, getLeagueDetail, getTeamOwner, reloadTeams } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { CommissionerEditRosterModal } from './commissioner_edit_roster_modal';
import { listPlayers } from './holdings';

const session = liveSession();
const { dispatch, getState } = appStore;
const { toasts } = recordBus();

/**
 * The name is a pattern for the beginning only, so "Switch" is enough for a long title, and "Add
 * Player(?!s)" keeps clear of "Add Players From Another Roster".
 */
const button = (name: string) => screen.getByRole('button', { name: new RegExp(`^${name}`) });
/**
 * Each button is looked up just before its press, as the press before may have drawn another step.
 */
function press(...names: string[]) {
  for (const name of names) fireEvent.press(button(name));
}
/** The other teams are listed by their numbers, from 2 on. */
const chooseTeam = (rosterId: number) =>
  fireEvent.press(screen.getAllByRole('radio')[rosterId - 2]);
/**
 * Waits for the checkboxes, since the players may still be loading. Places count from 0 in the
 * list now shown.
 */
async function tick(...places: number[]) {
  for (const place of places) fireEvent.press((await screen.findAllByRole('checkbox'))[place]);
}
const ticked = () => screen.queryAllByRole('checkbox', { checked: true });

/** The editor of team 1. */
async function openEditor(name = 'Sunday Supper Club') {
  const { league_id: leagueId, settings, sport } = findLeague(name);
  const week = settings.leg!;
  // Must come before the lookups below, which read the rosters and the owner from the store.
  await dispatch(getLeagueDetail(leagueId, [week], false, sport));
  const rosters = () => getState().league.rostersInLeagueMap[leagueId];
  const rosterUser = getTeamOwner(getState(), leagueId, 1)!;
  const onClose = jest.fn();
  const props = { leagueId, week, roster: rosters()[1], rosterUser, onClose };
  renderScreen(<CommissionerEditRosterModal {...props} />);
  const { transactions } = findSandboxLeague(session.world, leagueId);
  const before = transactions.length;
  return {
    leagueId,
    rosters,
    onClose,
    owner: rosterUser.display_name,
    // Leaves out the transactions that the league had before the editor was opened.
    made: () => transactions.slice(before),
    async confirm() {
      // The second press falls into the running request and must be ignored, so that the modal
      // closes once and nothing is sent twice.
      press('CONFIRM', 'CONFIRM');
      await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
    },
  };
}

it('adds one free agent to a full team, and stays with the reason when refused', async () => {
  const { rosters, made, confirm, owner, onClose } = await openEditor();
  expect(screen.queryByText(/Draft Picks/)).not.toBeOnTheScreen();
  press('Add Player(?!s)');
  // Ticking the same player twice takes him off again, which leaves nothing to continue with.
  await tick(0, 0);
  expect(button('CONTINUE')).toBeDisabled();
  // From free agency the second player replaces the first, so one stays ticked.
  await tick(0, 1);
  expect(ticked()).toHaveLength(1);
  press('CONTINUE');
  expect(screen.getByText(`will be added to ${owner}'s roster.`)).toBeOnTheScreen();

  // The refusal hits a single request: confirm() below succeeds with the same choice, without
  // picking the player again.
  await session.control('refuse', { operation: 'league_create_transaction', message: 'Not now.' });
  press('CONFIRM');
  await waitFor(() => expect(toasts()).toEqual(['Not now.']));
  expect(onClose).not.toHaveBeenCalled();

  await confirm();
  const [playerId] = Object.keys(made()[0].adds);
  expect(made()).toMatchObject([{ type: 'commissioner', adds: { [playerId]: 1 } }]);
  // The modal closes without waiting for the rosters to reload, so the store may catch up later.
  await waitFor(() => expect(rosters()[1].players).toContain(playerId));
  expect(toasts()[1]).toBe(`${getPlayerName(rosters()[1].player_map![playerId])} added!`);
});

// `lists` holds the places to tick in each list, `adds` and `drops` the sorted roster ids in the
// transaction. In the switch, one player goes from team 1 to team 3 and two come back: adds of 1,
// 1, 3 and drops of 1, 3, 3.
it.each([
  { flow: 'Drop Player', lists: [[0]], adds: [], drops: [1], toast: / dropped!$/ },
  { flow: 'Send Players', lists: [[0, 1]], adds: [3, 3], drops: [1, 1], toast: /^Done!$/ },
  { flow: 'Add Players From', lists: [[1]], adds: [1], drops: [3], toast: /^Done!$/ },
  { flow: 'Switch', lists: [[0], [0, 1]], adds: [1, 1, 3], drops: [1, 3, 3], toast: /^Done!$/ },
])('$flow is one transaction', async ({ flow, lists, adds, drops, toast }) => {
  const { made, confirm } = await openEditor();
  press(flow);
  // Only the drop has no adds, and it is also the only flow here without a step for the other
  // team.
  if (adds.length) {
    chooseTeam(3);
    press('CONTINUE');
  }
  for (const places of lists) {
    await tick(...places);
    press('CONTINUE');
  }
  await confirm();
  expect(made()).toHaveLength(1);
  expect(Object.values(made()[0].adds).sort()).toEqual(adds);
  expect(Object.values(made()[0].drops).sort()).toEqual(drops);
  expect(toasts()).toEqual([expect.stringMatching(toast)]);
});

it('keeps choices on the way back, but not those of a team that is replaced', async () => {
  await openEditor();
  press('Switch');
  chooseTeam(2);
  press('CONTINUE');
  await tick(0);
  press('CONTINUE');
  await tick(0, 1);
  press('BACK', 'BACK');
  // Choosing the same team again changes nothing, so both ticks in its list are still there.
  chooseTeam(2);
  press('CONTINUE', 'CONTINUE');
  await waitFor(() => expect(ticked()).toHaveLength(2));

  press('BACK', 'BACK');
  // The player of team 1 stays chosen, but the two of team 2 go with their team.
  chooseTeam(3);
  press('CONTINUE');
  await waitFor(() => expect(ticked()).toHaveLength(1));
  press('CONTINUE');
  expect(button('CONTINUE')).toBeDisabled();

  // The third step back leaves the flow, so "Switch" begins again without a team.
  press('BACK', 'BACK', 'BACK', 'Switch');
  expect(button('CONTINUE')).toBeDisabled();
});

// `after` is the number of requests let through before the refusal. Either way one of the two
// picks moves and the other remains to be sent.
it.each([0, 1])(
  'gives picks to the team named last, and after a refusal of number %i sends only what is left',
  async (after) => {
    const { leagueId, made, confirm, onClose } = await openEditor('Finders Keepers');
    press('Send Draft Picks');
    chooseTeam(2);
    press('CONTINUE');
    // This pick was meant for team 2 and must be gone once team 3 is chosen, or more than two
    // would show in the confirmation.
    await tick(2);
    press('BACK');
    chooseTeam(3);
    press('CONTINUE');
    await tick(0, 1);
    press('CONTINUE');
    expect(screen.getAllByText(/ Rd/)).toHaveLength(2);

    await session.control('refuse', {
      operation: 'assign_roster_draft_pick',
      message: 'Not now.',
      after,
    });
    press('CONFIRM');
    await waitFor(() => expect(toasts()).toEqual(['Not now.']));
    await waitFor(() => expect(screen.getAllByText(/ Rd/)).toHaveLength(1));
    expect(onClose).not.toHaveBeenCalled();

    await confirm();
    // Each pick makes its own transaction, one from before the refusal and one from the second
    // try.
    expect(made().map(({ roster_ids }) => roster_ids.join())).toEqual(['1,3', '1,3']);
    const { draftPicks } = findSandboxLeague(session.world, leagueId);
    expect(getState().league.draftPickTradesInLeague[leagueId]).toEqual(draftPicks);
  },
);

it('offers another try when the players did not come', async () => {
  const { season } = findLeague('Sunday Supper Club');
  // Set before the editor opens, so that the first load of the players already fails.
  await session.control('refuse', { operation: `/projections/nfl/${season}`, status: 400 });
  await openEditor();
  press('Drop Player');
  fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  await tick(0);
  expect(button('CONTINUE')).toBeEnabled();
});

// If the store knows of the departure, the check before sending catches it. If not, the request
// itself is refused, and the reload after it removes the player.
it.each([
  { isKnown: true, toast: /have changed/ },
  { isKnown: false, toast: /not on this team/ },
])('lets go of a player who has left meanwhile (known: $isKnown)', async ({ isKnown, toast }) => {
  const { leagueId, made, confirm } = await openEditor();
  press('Send Players');
  chooseTeam(3);
  press('CONTINUE');
  await tick(0, 1);
  press('CONTINUE');
  // These are the two players ticked above, because the list on screen has the same order.
  const [gone, kept] = listPlayers(getState(), leagueId, 1).map(({ player_id }) => player_id);
  await act(() => dispatch(addAndDropPlayers(leagueId, 'commissioner', {}, { [gone]: 1 })));
  if (isKnown) await act(() => dispatch(reloadTeams(leagueId)));

  press('CONFIRM');
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(toast)]));
  await act(async () => {});
  await confirm();
  // The first entry is the drop made behind the editor's back; the second holds only the player
  // who was left.
  expect(made().map(({ adds }) => adds)).toEqual([{}, { [kept]: 3 }]);
});

it('tells the two teams of one owner apart', async () => {
  await openEditor('Finders Keepers');
  press('Send Players');
  expect(screen.getAllByText(/ #\d+$/)).toHaveLength(2);
});
