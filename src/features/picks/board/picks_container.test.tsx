/*
 * Puts the picks board, the promoted lines, the hook for shared links and the line selector
 * through their paces against a demo session that is started once for all the tests. Presses and
 * dispatched actions end up in `entrySlip`, which the tests read back, while `demo.control` moves
 * lines or makes the server hang or refuse, and `recordBus` gives the messages and toasts that
 * were posted. Slip, store and query cache are shared by the tests, so those that follow a link
 * call `entrySlip.begin` before they count players.
 */
import '@/test/measured_lists';
import { linesOf } from '@sandbox/picks/market';
import { promotedPairs } from '@sandbox/picks/promoted_lines';
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
  waitFor,
  within,
} from '@testing-library/react-native';
import { ApiClient } from '@/core/api';
import config, { buildSettings } from '@/core/config';
import { appStore } from '@/core/store';
import { pretend } from '@/platform/pretend';
import { setProxiedLocation } from '@/state/location';
import { setHasCompletedSquadTutorial, setHasSeenDfsWelcomePopup } from '@/state/native_popup';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { sampleLine } from '@/test/picks_samples';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { wrapper } from '@/test/wrapper';
import { LayerOutlet, LayerProvider } from '@/ui/sheets';
import { PicksService } from '../lines/picks_service';
import { PicksContainer } from '../picks_container';
import { entrySlip } from '../slip/entry_slip';
import { tellPicks } from '../slip/picks_events';
import { selectLine } from '../slip/select_line';
import { SoloOverUnderProvider } from '../slip/slip_context';
import { useLinkedEntry } from '../start/use_linked_entry';
import { PicksLineSelector } from './picks_line_selector';
import { PromotedLines } from './players/promoted_lines';

const { lastPosted, toasts } = recordBus();

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
  appStore.dispatch(setProxiedLocation('CA_US'));
  appStore.dispatch(setHasCompletedSquadTutorial());
  appStore.dispatch(setHasSeenDfsWelcomePopup());
  const outside = `${config.app.base_api_url}/outside`;
  buildSettings.locationVerification = { url: `${outside}/location/verify`, key: 'test' };
  buildSettings.addressEchoes = [`${outside}/address/text`];
  // The position lies in California, in step with the `CA_US` that is put into the store above.
  pretend({
    permissions: { LOCATION: 'granted' },
    position: { latitude: 32.7, longitude: -117.2 },
  });
});
afterAll(async () => {
  pretend();
  await demo.stop();
});

const renderPicks = () =>
  renderScreen(
    <SoloOverUnderProvider disablePersistence>
      <LayerProvider>
        <PicksContainer isReady />
        <LayerOutlet />
      </LayerProvider>
    </SoloOverUnderProvider>,
  );

/** Of two players of different clubs. */
function findLines() {
  // Only active lines will do, as the selector refuses suspended and closed ones. The second is
  // the first line whose team differs from that of `open[0]`, so the demo world must hold active
  // NFL lines of at least two teams.
  const open = linesOf(demo.sandbox.world, 'nfl').filter(({ status }) => status === 'active');
  const teamOf = ({ options }: (typeof open)[number]) => options[0].subject?.team;
  return [open[0], open.find((line) => teamOf(line) !== teamOf(open[0]))!];
}

it('takes a line from the board to the slip and back off it, and shows where it moves', async () => {
  await renderPicks();
  // The lines arrive after the first render; once this has waited for them, the search by role can
  // be done without waiting.
  await screen.findAllByText('MORE');
  // Found once: among so many views a search by role takes seconds.
  const [more] = screen.getAllByRole('checkbox', { name: /MORE/ });
  await fireEvent.press(more);
  // Kept as it was when picked: its ids steer the move of the line below, and its wager type is
  // compared with that of the later pick.
  const [group] = Object.values(entrySlip.read().lineGroupsMap);
  expect(entrySlip.read().numPlayers).toBe(1);
  expect(screen.getByRole('button', { name: /Add one more/ })).toBeOnTheScreen();

  // Read before the line is moved by 2, since the board is to show the old value beside the new
  // one.
  const before = group.options[0].outcome_value;
  await demo.control('line', { player: group.subject_id, wager: group.wager_type, by: 2 });
  expect(await screen.findByText(`Was ${before}`)).toBeOnTheScreen();

  // Another of his lines is not the one that is picked, and takes its place.
  expect(more).toBeChecked();
  // The radios choose among the player's lines. The second is shown without being picked, so MORE
  // loses its check until it is pressed again.
  const strip = within(screen.getByTestId('picks-players')).getAllByRole('radio');
  await fireEvent.press(strip[1]);
  expect(more).not.toBeChecked();
  await fireEvent.press(more);
  expect(more).toBeChecked();
  expect(entrySlip.read().numPlayers).toBe(1);
  expect(Object.values(entrySlip.read().lineGroupsMap)[0].wager_type).not.toBe(group.wager_type);

  // A press on the side that is already picked takes it off, so the count goes from 1 to 0.
  await fireEvent.press(more);
  expect(entrySlip.read().numPlayers).toBe(0);
});

it('leads to the promoted lines of the sport, or of one game', async () => {
  // The button on a promoted line has to open the usual line of the same pair, so the expected ids
  // are taken from `usual`.
  const { wager_type, subject_id, game_id } = promotedPairs(demo.sandbox.world)[0].usual;
  await renderScreen(<PromotedLines gameId={game_id} sport="nfl" />);
  await fireEvent.press((await screen.findAllByRole('button', { name: /PICK ON SALE/ }))[0]);
  const modalParams = { playerId: subject_id, wagerType: wager_type, gameId: game_id };
  expect(lastPosted('global_modal')).toMatchObject({ modalParams });
  // No line belongs to this game, so nothing may be left. `queryByText` gives null for that, where
  // `getByText` would throw.
  await screen.rerender(<PromotedLines gameId="another" sport="nfl" />);
  expect(screen.queryByText('PICK ON SALE')).toBeNull();
});

it('says that an entry is in, even if the slip was closed before the answer came', async () => {
  await renderPicks();
  // The picks are dispatched straight to the store, without a search for their buttons, and the
  // slip is opened in the same `act`, when it already holds both players.
  await act(async () => {
    for (const selectedLineGroup of findLines())
      appStore.dispatch(selectLine({ selectedLineGroup, outcome: 'over' }));
    tellPicks('toggle_slip', { isVisible: true });
  });
  // Each look through all the views of the board takes long, so there are few.
  const slip = within(screen.getByTestId('sheet'));
  const rarely = { interval: 1000 };
  // With `disabled: false` the search goes on until the button can be pressed, not just until it
  // is drawn.
  const place = await slip.findByRole(
    'button',
    { name: 'Place $1 entry', disabled: false },
    rarely,
  );
  const close = slip.getByRole('button', { name: 'Close' });
  // Neither press is awaited, so the slip is told to close right after the entry is sent, before
  // an answer can be handled.
  fireEvent.press(place);
  fireEvent.press(close);
  expect(await screen.findByText('Contest Entered!', {}, rarely)).toBeOnTheScreen();
});

it('follows a link to a shared entry, once it can be loaded, once for each time that it is opened', async () => {
  entrySlip.begin(false);
  // Gives a new object at each call, with the same content. The end of the test rests on that
  // difference.
  const open = () => ({
    deepLinkLines: findLines().map(({ sport, subject_id: playerId = '', wager_type = '' }) => ({
      sport,
      playerId,
      wagerType: wager_type,
      outcome: 'over',
    })),
  });
  const link = open();
  const queryKey = PicksService.Cache.Keys.getLinesForSportKey('nfl');
  // Removing the query sets its error count back to 0, and without retries each refused load adds
  // exactly one to it.
  ApiClient.Client.removeQueries({ queryKey });
  ApiClient.Client.setQueryDefaults(queryKey, { retry: false });
  for (const fault of ['hang', 'refuse']) {
    await demo.control(fault, { operation: '/lines/available' });
  }
  const { rerender } = await renderHook(useLinkedEntry, { initialProps: link, wrapper });
  await waitFor(() => expect(demo.sandbox.isFaultWaiting()).toBe(false));
  // A live update of another line must not pass for all of them.
  await act(async () => {
    // The update comes before the release, while the first load still hangs, so the cache hears of
    // one line when the full list is not there yet.
    PicksService.Cache.onLineGroupUpdates({ nfl: linesOf(demo.sandbox.world, 'nfl').slice(-1) });
    await demo.control('release', {});
  });
  await waitFor(() => expect(toasts()).toHaveLength(1));
  // A second refusal brings the error count to 2. The link still waits, and the user isn't told
  // again: the toasts stay at one to the end.
  await demo.control('refuse', { operation: '/lines/available' });
  PicksService.Cache.reloadShownLines();
  await waitFor(() =>
    expect(ApiClient.Client.getQueryState(queryKey)).toMatchObject({ errorUpdateCount: 2 }),
  );
  PicksService.Cache.reloadShownLines();
  await waitFor(() => expect(entrySlip.read().numPlayers).toBe(2));
  expect(toasts()).toHaveLength(1);
  // Emptied so that a count above 0 further down can only come from following the link again.
  entrySlip.read().resetStateContext();

  // As while a push leads elsewhere.
  await rerender({});
  // The same object as before counts as the same opening, so nothing is picked; the fresh one from
  // `open()` is followed and brings both players back.
  await rerender(link);
  expect(entrySlip.read().numPlayers).toBe(0);
  await rerender(open());
  expect(entrySlip.read().numPlayers).toBe(2);
});

it('follows a link while lines that once failed to load anew are on their way', async () => {
  entrySlip.begin(false);
  const [{ sport, subject_id: playerId = '', wager_type: wagerType = '' }] = findLines();
  const link = { deepLinkLines: [{ sport, playerId, wagerType, outcome: 'over' }] };
  const queryKey = PicksService.Cache.Keys.getLinesForSportKey('nfl');
  const query = PicksService.QueryGenerators.getLinesForSportQuery('nfl');
  // The first load fills the cache. The second is forced by `staleTime: 0` and refused, which
  // leaves the query with its old data but the status `error`.
  await ApiClient.query(query);
  await demo.control('refuse', { operation: '/lines/available' });
  await expect(ApiClient.query(query, { staleTime: 0 })).rejects.toBeTruthy();
  expect(ApiClient.Client.getQueryState(queryKey)).toMatchObject({ status: 'error' });
  await renderHook(useLinkedEntry, { initialProps: link, wrapper });
  await waitFor(() => expect(entrySlip.read().numPlayers).toBe(1));
});

it('offers no line that can’t go with the slip, and lets go of one that is on it', async () => {
  // `held` is on the slip by its first option, the MORE side. `other` differs in wager type, so no
  // side of it counts as picked and `disabled` shuts both.
  const held = sampleLine();
  const other = sampleLine({ wager_type: 'rebounds' });
  const onPicked = jest.fn();
  const show = (lineGroup: typeof held) => (
    <PicksLineSelector
      disabled
      lineGroup={lineGroup}
      onPicked={onPicked}
      selectedLineGroup={held}
      selectedLineId={held.options[0].line_id}
    />
  );
  const { rerender } = await render(show(other), { wrapper });
  const more = () => screen.getByRole('checkbox', { name: /MORE/ });
  await fireEvent.press(more());
  expect(onPicked).not.toHaveBeenCalled();
  const closed = { ...held, status: 'closed' as const };
  await rerender(show(closed));
  await fireEvent.press(screen.getByRole('checkbox', { name: /LESS/ }));
  expect(onPicked).not.toHaveBeenCalled();
  await fireEvent.press(more());
  // The group handed over is the one from the slip, not the closed copy that is shown.
  expect(onPicked).toHaveBeenCalledWith(held);
});
