import { fireEvent, screen, within } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { setProxiedLocation } from '@/state/location';
import { setHasCompletedSquadTutorial, setHasSeenDfsWelcomePopup } from '@/state/native_popup';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { LayerOutlet, LayerProvider } from '@/ui/sheets';
import { PicksContainer } from '../picks_container';
import { entrySlip } from '../slip/entry_slip';
import { SoloOverUnderProvider } from '../slip/slip_context';

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
  appStore.dispatch(setProxiedLocation('CA_US'));
  appStore.dispatch(setHasCompletedSquadTutorial());
  appStore.dispatch(setHasSeenDfsWelcomePopup());
});
afterAll(() => demo.stop());

it('takes a line from the board to the slip and back off it, and shows where it moves', async () => {
  await renderScreen(
    <SoloOverUnderProvider disablePersistence>
      <LayerProvider>
        <PicksContainer isReady />
        <LayerOutlet />
      </LayerProvider>
    </SoloOverUnderProvider>,
  );
  await screen.findAllByText('MORE');
  // Found once: among so many views a search by role takes seconds.
  const [more] = screen.getAllByRole('checkbox', { name: /MORE/ });
  await fireEvent.press(more);
  const [group] = Object.values(entrySlip.read().lineGroupsMap);
  expect(entrySlip.read().numPlayers).toBe(1);
  expect(screen.getByRole('button', { name: /Add one more/ })).toBeOnTheScreen();

  const before = group.options[0].outcome_value;
  await demo.control('line', { player: group.subject_id, wager: group.wager_type, by: 2 });
  expect(await screen.findByText(`Was ${before}`)).toBeOnTheScreen();

  // Another of his lines is not the one that is picked, and takes its place.
  expect(more).toBeChecked();
  const strip = within(screen.getByTestId('picks-players')).getAllByRole('radio');
  await fireEvent.press(strip[1]);
  expect(more).not.toBeChecked();
  await fireEvent.press(more);
  expect(more).toBeChecked();
  expect(entrySlip.read().numPlayers).toBe(1);
  expect(Object.values(entrySlip.read().lineGroupsMap)[0].wager_type).not.toBe(group.wager_type);

  await fireEvent.press(more);
  expect(entrySlip.read().numPlayers).toBe(0);
});
