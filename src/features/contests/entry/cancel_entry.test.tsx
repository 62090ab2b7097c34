/*
 * Drives the cancel sheet against a simulated session and checks entry status, balances and
 * toasts. Each test starts the session, places entries, then loads them into the store with
 * myParlays, which must come before rendering because the sheet reads its entry from there.
 */
import { playEntry } from '@sandbox/picks/samples';
import { balancesOf } from '@sandbox/wallet/ledger';
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { myParlays } from '@/state/dfs';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { CancelContestEntryModal } from './cancel_contest_entry_modal';

const session = liveSession();
const bus = recordBus();

it('takes an entry back once within five minutes, and says when it comes too late', async () => {
  await session.startOnThursday();
  const { world } = session;
  const age = (seconds: number) => world.now() - 1000 * seconds;
  const entries = [0, 1].map((turn) => playEntry(world, session.person('ada'), 'coming', { turn }));
  // At 280 seconds old, both entries have 20 of their 300 seconds left.
  for (const entry of entries) entry.created = age(280);
  await appStore.dispatch(myParlays());
  const [early, late] = entries;
  const onClose = jest.fn();
  const open = ({ parlay_id: id }: typeof early) =>
    renderScreen(<CancelContestEntryModal onClose={onClose} parlayId={id} />);

  const readMoney = () => balancesOf(world, session.idOf('ada'));
  const { total, withdrawable } = readMoney();
  await open(early);
  press('CONFIRM');
  // The second press checks that an impatient double tap yields one toast and one refund.
  press('CONFIRM');
  await waitFor(() => expect(bus.toasts()).toEqual(['Successfully canceled entry']));
  expect(early.status).toBe('canceled');
  // The fee comes back to play on with, as the sheet says.
  const fee = 100 * (early.currency_amount ?? 0);
  // The fee is multiplied by 100 to match the ledger's units. The total rises by it while the
  // withdrawable part stays the same.
  expect(readMoney()).toMatchObject({ total: total + fee, withdrawable });

  const { unmount } = await open(late);
  // Ageing the entry after the sheet has opened leaves CONFIRM on screen, so the refusal has to
  // come from the request.
  late.created = age(301);
  press('CONFIRM');
  await waitFor(() => expect(bus.toasts()[1]).toBe('This entry can no longer be canceled.'));
  expect(late.status).toBe('pending');
  // One call is from the success and one from the refusal, as both sheets share this mock.
  expect(onClose).toHaveBeenCalledTimes(2);
  await unmount();

  // Reloads the store so that the reopened sheet sees the new age.
  await appStore.dispatch(myParlays());
  await open(late);
  expect(screen.getByText('Cannot cancel this entry')).toBeOnTheScreen();
  expect(screen.getByLabelText('Not met: created within the last 5 minutes')).toBeOnTheScreen();
});

it('tells of an entry that was taken back although the answer was lost', async () => {
  await session.startOnThursday();
  const entry = playEntry(session.world, session.person('ada'), 'coming', {});
  await appStore.dispatch(myParlays());
  await renderScreen(<CancelContestEntryModal onClose={jest.fn()} parlayId={entry.parlay_id} />);
  await session.control('lose', { operation: 'cancel_parlay' });
  press('CONFIRM');
  await waitFor(() => expect(bus.toasts()).toEqual(['Successfully canceled entry']));
});
