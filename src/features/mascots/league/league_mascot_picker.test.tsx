/*
 * Drives the picker modal through a live session and checks the outcome in the store as well as on
 * the screen. Both tests start with `openPicker`, which loads the items, renders the modal and
 * returns a reader for the member's entries of that round. The session, the message bus and
 * `onClose` are shared by the tests, so `onClose` is cleared at each opening.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getItemTypes, getMyItems } from '@/state/iap';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreenWithLayers } from '@/test/render_screen';
import { press, pressFirst, typeInto } from '@/test/user';
import { LeagueMascotPickerModal } from './league_mascot_picker_modal';

const session = liveSession();
const bus = recordBus();
const { dispatch, getState } = appStore;
const onClose = jest.fn();

async function openPicker() {
  onClose.mockClear();
  // Both loads finish before rendering, because the pager takes its first page from the mascots
  // known when it is created.
  await Promise.all([dispatch(getMyItems()), dispatch(getItemTypes())]);
  const { league_id: leagueId, settings } = findLeague('Sunday Supper Club');
  const round = settings.leg!;
  renderScreenWithLayers(
    <LeagueMascotPickerModal
      leagueId={leagueId}
      round={round}
      onClose={onClose}
      mascotId="default-1"
      showTaunt
    />,
  );
  // Reads the state anew at each call, so it can be polled in `waitFor`. In round 3,
  // `mascot_message` is looked up as `mascot_message_leg_3`.
  return (key: string) =>
    getState().league.usersInLeagueMap[leagueId]?.[session.idOf('ada')]?.metadata?.[
      `${key}_leg_${round}`
    ];
}

it('sets the mascot together with its mood, and sends the taunt in that mood', async () => {
  const read = await openPicker();
  expect(screen.getByText('x2')).toBeVisible();
  pressFirst('Hurt', 'radio');
  expect(bus.toasts()).toEqual(['This animation is reserved for battle']);
  pressFirst('Happy', 'radio');
  await waitFor(() => expect(read('mascot_item_type_id')).toBe('fox'));
  expect(read('mascot_message_emotion')).toBe('dancing');

  typeInto('Taunt your opponent', '  Ha ');
  press('SEND');
  // A second press straight after the first must not close the modal twice.
  press('SEND');
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect([read('mascot_message'), read('mascot_message_emotion')]).toEqual(['Ha', 'dancing']);
});

it('keeps a refused taunt to be sent again, and sends no blank one', async () => {
  const read = await openPicker();
  typeInto('Taunt your opponent', '   ');
  press('SEND');
  expect(screen.getByLabelText('Taunt your opponent')).toHaveDisplayValue('');

  await session.control('refuse', { operation: 'set_league_mascot_message' });
  typeInto('Taunt your opponent', 'Ha');
  press('SEND');
  // One toast in all: the refusal shows one, the blank attempt before it showed none.
  await waitFor(() => expect(bus.toasts()).toHaveLength(1));
  expect(screen.getByLabelText('Taunt your opponent')).toHaveDisplayValue('Ha');
  expect(onClose).not.toHaveBeenCalled();
  expect(read('mascot_message')).toBeUndefined();
});
