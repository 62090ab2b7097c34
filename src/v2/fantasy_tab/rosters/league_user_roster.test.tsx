/*
 * Exercises the team view and the saving of lineup moves against a demo session, with the app's
 * real store in between. One session and one store serve all the cases, so a move saved in one
 * case is still there in the next; the cases therefore read the present lineup first and compare
 * with that. The helpers go the way a user would, from opening the sheet to pressing a row, while
 * the session's controls make the server refuse or delay chosen operations.
 */
import { fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getLeagueDetail, getUserRosterId } from '@/state/league';
import { getScheduleBySeason } from '@/state/player';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { wrapper } from '@/test/wrapper';
import { LeagueUserRoster } from './league_user_roster';
import { LeagueRosterPlayerSwitchModal } from './slot_move/league_roster_player_switch_modal';
import { saveMove } from './slot_move/save_move';
import { showSwitchPlayerModal } from './slot_move/show_switch_player_modal';

const { dispatch, getState } = appStore;
let session: DemoSandbox;
const { posted, postedAs } = recordBus();

/**
 * Looks everything up anew at each call, so it must run after the session has started and filled
 * the store.
 */
function findOwnTeam() {
  const { league_id: leagueId, settings } = findLeague('Sunday Supper Club');
  const rosterId = getUserRosterId(getState(), leagueId, getState().auth.user?.user_id)!;
  return { leagueId, rosterId, week: settings.leg! };
}

/**
 * Reads the app's store and not the server, so it also shows a move that has not been confirmed
 * yet.
 */
function getStarters() {
  const { leagueId, rosterId, week } = findOwnTeam();
  return getState().league.matchupsInLeagueMap[leagueId][week][rosterId].starters;
}

/** Opens the sheet for a starting slot and chooses one of the places that it offers. */
async function moveStarter(slotIndex: number, target: RegExp) {
  const team = findOwnTeam();
  const { leagueId, rosterId } = team;
  const before = getStarters();
  const player =
    getState().league.rostersInLeagueMap[leagueId][rosterId].player_map?.[before![slotIndex]];
  // Emptied first, so that the search below finds the sheet of this move and the returned toasts
  // belong to this move alone.
  posted.length = 0;
  dispatch(showSwitchPlayerModal(team, player, player!.position!, slotIndex));

  // Nothing here hosts modals: the sheet's parameters are taken from the recorded message and
  // rendered directly, with a mock in place of the closing function.
  const { modalParams } = posted.find(({ modal }) => modal === 'league_roster_player_switch')!;
  const onClose = jest.fn();
  render(<LeagueRosterPlayerSwitchModal {...modalParams} onClose={onClose} />, { wrapper });
  fireEvent.press(screen.getAllByRole('button', { name: target })[0]);
  // There is no wait between the press and this line, so it proves that the store takes the move
  // at once, ahead of the server's answer.
  expect(getStarters()).not.toEqual(before);
  screen.getByText('Updating...');
  // The sheet closes after a refused save as well as after an accepted one, which makes this the
  // sign that the save is over in both cases.
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  // Without this, the next call in the same case would find the rows of two sheets.
  screen.unmount();
  return postedAs('toast');
}

beforeAll(async () => {
  session = await startDemoSession();
});
afterAll(() => session.stop());

it('shows the team with its week', async () => {
  await dispatch(getScheduleBySeason('2026', 'nfl'));
  renderScreen(<LeagueUserRoster {...findOwnTeam()} />);
  for (const name of ['Starters', 'Bench', 'Injured Reserve'])
    await screen.findByRole('header', { name });
  expect(screen.getAllByRole('button', { name: /^Move / })).toHaveLength(15);
  await screen.findByRole('button', { name: 'Fill IR' });
  // Every player's game or bye, and the score of one that is over.
  await waitFor(() => expect(screen.getAllByText(/ (vs|@) [A-Z]+$|^BYE$/)).toHaveLength(15));
  expect(screen.getAllByText(/^Final [WLT] /).length).toBeGreaterThan(0);
});

it('saves a move, and takes a refused one back with the reason', async () => {
  const QUARTERBACK = 0;
  const before = getStarters();
  // An empty list of toasts means that the move was accepted in silence.
  expect(await moveStarter(QUARTERBACK, /Vale/)).toEqual([]);
  const saved = getStarters();
  expect(saved).not.toEqual(before);

  const operation = 'update_matchup_leg';
  await session.control('refuse', { operation, message: 'Lineups are closed.' });
  expect(await moveStarter(QUARTERBACK, /Whitlock/)).toMatchObject([
    { icon: 'error', text: 'Lineups are closed.' },
  ]);
  // `moveStarter` has already seen the lineup change before the refusal came, so equality with
  // `saved` shows that the change was taken back and not that it never happened.
  expect(getStarters()).toEqual(saved);
});

it('saves moves in the order in which they were made, however long the first one takes', async () => {
  const team = findOwnTeam();
  const { leagueId, rosterId, week } = team;
  const before = getStarters()!;
  const { player_map } = getState().league.rostersInLeagueMap[leagueId][rosterId];
  // Any other quarterback of the team will do, provided he is not the one who starts in slot 0.
  const substitute = Object.values(player_map ?? {}).find(
    ({ position, player_id }) => position === 'QB' && player_id !== before[0],
  )!;
  const starting = (playerId: string) => ({ slotPosition: 'QB', playerId, slotIndex: 0 });
  const benched = (playerId: string) => ({ slotPosition: 'BN', playerId, slotIndex: 0 });

  await session.control('delay', { operation: 'update_matchup_leg', ms: 300 });
  // The second move undoes the first, and neither waits for the other here. If they reached the
  // server in the wrong order, the substitute would be left in the lineup; in the right order the
  // lineup ends as it began.
  const problems = await Promise.all([
    dispatch(saveMove(team, starting(before[0]), benched(substitute.player_id))),
    dispatch(saveMove(team, starting(substitute.player_id), benched(before[0]))),
  ]);
  expect(problems).toEqual([undefined, undefined]);
  // The result is read from the server's own world, since the store could look right even if the
  // requests had arrived in the wrong order.
  const { legs } = session.sandbox.world.leagues.get(leagueId)!;
  expect(legs.get(week)?.get(rosterId)?.starters).toEqual(before);
});

it('never lets the present lineup be changed under the name of another week', async () => {
  // The week is taken out of the team so that the next one can be given in its place.
  const { week, ...team } = findOwnTeam();
  // With the legs refused, the view has no lineup of its own for that week. It must first show
  // that it is loading, then the notice, and at no time a button that moves a player.
  await session.control('refuse', { operation: 'matchup_legs' });
  renderScreen(<LeagueUserRoster {...team} week={week + 1} />);
  screen.getByLabelText('Loading');
  await screen.findByText(/latest scores didn’t load/);
  expect(screen.queryByRole('button', { name: /^Move / })).toBeNull();
});

it('adds the counted games of a basketball lineup up to the points that the league holds', async () => {
  await session.startOnThursday();
  const { league_id: leagueId, settings } = findLeague('Hardwood Social');
  const week = settings.leg!;
  const rosterId = getUserRosterId(getState(), leagueId, getState().auth.user?.user_id)!;
  await dispatch(getLeagueDetail(leagueId, [week], false, 'nba'));
  const { starters, points } = getState().league.matchupsInLeagueMap[leagueId][week][rosterId];
  renderScreen(<LeagueUserRoster leagueId={leagueId} rosterId={rosterId} week={week} />);
  // Starters are drawn before the bench, so the first rows, as many as there are starters, are
  // theirs. The first text in a row is taken as its points, and anything that is not a number
  // counts as 0: `12.5`, `-` and `8` add up to 20.5.
  const sumOfRows = () =>
    screen
      .getAllByHintText('Shows the score breakdown')
      .slice(0, starters!.length)
      .reduce(
        (sum, row) => sum + (Number(within(row).getAllByText(/./)[0].props.children) || 0),
        0,
      );
  // The figures may arrive after the first render, hence the wait; the comparison is approximate
  // because decimal fractions added up in floating point can be off by a tiny amount.
  await waitFor(() => expect(sumOfRows()).toBeCloseTo(points!));
  // Rules out an empty success, in which no row has points and 0 equals 0.
  expect(points).toBeGreaterThan(0);
});
