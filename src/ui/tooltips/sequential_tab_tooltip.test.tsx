/*
 * Drives first-use hints through the real store, with fake timers and a faked measurement, and
 * checks when they show and which step they leave in the counter. A test sets the counter,
 * renders, and lets time pass before it looks, since a hint opens only after a delay. The store
 * and the anchor's place outlive a single test, so each test sets the counter it needs.
 */
import { DrawerStatusContext } from '@react-navigation/drawer';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { showAlert } from '@/core/message_bus';
import { appStore, registerReducers } from '@/core/store';
import { reducer as device } from '@/state/device/reducer';
import { setTooltipCounter } from '@/state/native_popup';
import { reducer as nativePopup } from '@/state/native_popup/reducer';
import { renderScreen, renderScreenWithLayers } from '@/test/render_screen';
import { passTime } from '@/test/time';
import { AlertHost } from '../feedback';
import { GestureModal } from '../sheets';
import { SequentialTabTooltip, type SequentialTabTooltipProps } from './sequential_tab_tooltip';

jest.useFakeTimers();
// The hint's selector reads nativePopup, so its reducer has to be in the store before the first
// dispatch.
registerReducers({ device, nativePopup });
// No view has a place under Jest.
const anchor = { y: 100 };
// The last two arguments are the place in the window. Reading anchor.y at each call lets a test
// move the view after it was rendered.
(View as unknown as { prototype: View }).prototype.measure = (tell) =>
  tell(0, 0, 20, 20, 100, anchor.y);

/**
 * The hint's own delay takes 250, and as a modal box it waits another 250 after that. Short steps
 * give the timers that one render starts their turn after those of the render before.
 */
function settle() {
  for (const time of [250, 250, 250, 250]) passTime(time);
}

/**
 * The step equals the counter, which makes the hint due, unless props bring another step: they are
 * spread last.
 */
function show(counter: number, props: Partial<SequentialTabTooltipProps>, drawer?: 'open') {
  act(() => void appStore.dispatch(setTooltipCounter('picks', counter)));
  renderScreen(
    <DrawerStatusContext value={drawer}>
      <SequentialTabTooltip
        tooltipKey="picks"
        tooltipSequenceNumber={counter}
        tooltipText="Body"
        tooltipTitle="Hint"
        {...props}
      >
        <Text>Anchor</Text>
      </SequentialTabTooltip>
    </DrawerStatusContext>,
  );
  settle();
}

const counter = () => appStore.getState().nativePopup.tabTooltipCounter.picks;
const presses = {
  body: () => fireEvent.press(screen.getByText('Body')),
  // The layer behind the card has a Close button too, earlier in the tree. That one only ends the
  // current step, so the last match is the one to press.
  close: () => fireEvent.press(screen.getAllByRole('button', { name: 'Close' }).at(-1)!),
};

// With steps 1 to 3 shown together, the body leads from 1 to 2, but the close button finishes
// through 3 and so leads to 4. From 4 the next is 6, because no step has the number 5.
test.each([
  ['body', 1, { tooltipSequence: [1, 2, 3] }, 2],
  ['close', 1, { tooltipSequence: [1, 2, 3] }, 4],
  ['body', 4, {}, 6],
  ['close', 2, { useModalTooltipWrapper: true }, 3],
] as const)('a press on the %s of step %d with %j leads to %d', (press, step, props, next) => {
  show(step, props);
  presses[press]();
  settle();
  expect([counter(), screen.queryByText('Body')]).toEqual([next, null]);
});

test('it waits while the drawer is open', () => {
  show(1, {}, 'open');
  expect(screen.queryByText('Body')).toBeNull();
});

test('it waits until its anchor has been scrolled back into sight', () => {
  // At -40 with a height of 20 the anchor ends above the window's top edge. Nothing is rendered
  // anew after it moves back, so the hint has to find out by measuring again.
  anchor.y = -40;
  show(1, {});
  expect(screen.queryByText('Body')).toBeNull();
  anchor.y = 100;
  settle();
  expect(screen.getByText('Body')).toBeTruthy();
});

/**
 * Hands the page's state setter to the test, which can then change the sheet and the hints from
 * outside.
 */
const pages: { change?: (page: { isSheetOpen: boolean; hints: string[] }) => void } = {};

function PageWithSheet({ isModal = false }) {
  const [{ isSheetOpen, hints }, setPage] = useState({ isSheetOpen: true, hints: ['First'] });
  pages.change = setPage;
  return (
    <>
      {hints.map((title) => (
        <SequentialTabTooltip
          key={title}
          tooltipKey="picks"
          tooltipSequenceNumber={1}
          tooltipTitle={title}
          useModalTooltipWrapper={isModal}
        >
          <Text>Anchor</Text>
        </SequentialTabTooltip>
      ))}
      <GestureModal label="Sheet" onClose={jest.fn()} visible={isSheetOpen} />
      <AlertHost />
    </>
  );
}

test.each([[false], [true]])(
  'it waits beneath a sheet, makes way for another, and never shows beside a second hint: %s',
  (isModal) => {
    // Hidden elements count as well, so a hint that is still on its way out, or lies beneath
    // something, is not overlooked.
    const countHints = (isSheetOpen: boolean, hints = ['First']) => {
      act(() => pages.change?.({ isSheetOpen, hints }));
      settle();
      // The way out of the one that yields takes longer.
      settle();
      return screen.queryAllByText(/^(First|Second)$/, { includeHiddenElements: true }).length;
    };
    act(() => void appStore.dispatch(setTooltipCounter('picks', 1)));
    renderScreenWithLayers(<PageWithSheet isModal={isModal} />);
    expect(countHints(true)).toBe(0);
    expect(countHints(false)).toBe(1);
    expect(countHints(true)).toBe(0);
    // Both hints carry step 1, so the counter makes both due and cannot choose between them.
    expect(countHints(false, ['First', 'Second'])).toBe(1);

    act(() => void showAlert({ title: 'Leave?', buttons: [{ text: 'Stay' }] }));
    // Making way does not advance the counter, which is why the hint is still due once the alert
    // has gone.
    expect(countHints(false)).toBe(0);
    fireEvent.press(screen.getByText('Stay'));
    expect(countHints(false)).toBe(1);
  },
);

// The counter stands at 7 and the hint is step 1, so it opens only by a press. Closing it would
// otherwise set the counter back to 4, the step after 3.
test('opened out of turn, it leaves the counter alone', () => {
  show(7, { tooltipSequenceNumber: 1, tooltipSequence: [1, 2, 3], allowForceOpen: true });
  expect(screen.queryByText('Body')).toBeNull();
  fireEvent.press(screen.getByText('Anchor'));
  settle();
  presses.close();
  expect(counter()).toBe(7);
});
