/*
 * Checks the pickers through what a user can see and press, and through what they report to their
 * owner. The tests share one mock for answers, one list of three items and one set of sheet props,
 * so the mock is cleared before each test. Timers are faked, and finishMotion is awaited where a
 * sheet must have finished closing. Several tests render again with changed or equal props to see
 * which local state survives.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { registerReducers } from '@/core/store';
import { reducer as device } from '@/state/device/reducer';
import { drag, finishMotion } from '@/test/drag';
import { wrapper } from '@/test/wrapper';
import { VerticalOptionList } from '../options';
import {
  CountryCodeSelector,
  DatePickerModal,
  DropdownSelect,
  MultiSliderModal,
  RadioSelectionModal,
  TimePickerModal,
} from '.';

// CountryCodeSelector reads the device's height from the store, so this slice has to be there
// before anything is rendered.
registerReducers({ device });

const onChoice = jest.fn();
/**
 * The values are the positions 0, 1 and 2, so Snake covers the case of a choice that is 0.
 */
const items = ['Snake', 'Linear', 'Auction'].map((name, value) => ({ name, value }));
const sheet = { title: 'Filter', isVisible: true, onClose: jest.fn(), onConfirm: onChoice };
const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Moves a slider or wheel by one step the way a screen reader does, without a gesture.
 */
const step = (label: string, actionName: string) =>
  fireEvent(screen.getByLabelText(label), 'accessibilityAction', { nativeEvent: { actionName } });

beforeEach(() => {
  jest.useFakeTimers();
  // Drops the calls of the test before, as the expectations compare the whole list of calls.
  onChoice.mockClear();
});
afterEach(() => jest.useRealTimers());

it("a dropdown starts on its first item, and shows only its owner's choice", async () => {
  render(<DropdownSelect items={items} onSelect={onChoice} />, { wrapper });
  press('Snake');
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName(/Snake/);
  press('Auction');
  await finishMotion();
  expect(onChoice.mock.calls).toEqual([[2]]);
  // The owner here never passes the answer back, so the field stays on Snake. Once the sheet has
  // gone, the word Auction has nowhere left to appear.
  expect(screen.queryByText('Auction')).toBeNull();
});

it('an option list keeps its own choice, from 0 on, and passes over what is disabled', () => {
  const some = items.map((item) => ({ ...item, disable: item.name === 'Auction' }));
  render(<VerticalOptionList items={some} onSelected={onChoice} selectedValue={0} />);
  press('Auction');
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName(/Snake/);
  press('Linear');
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName(/Linear/);
  // One call, for Linear: the press on the disabled Auction reported nothing.
  expect(onChoice.mock.calls).toEqual([[1]]);
});

it('a calendar that is opened again while it closes begins on today again', () => {
  const calendar = { ...sheet, earliest: new Date(2020, 0, 1), latest: new Date() };
  const { rerender } = render(<DatePickerModal {...calendar} />, { wrapper });
  // Moves the choice a year back, so that a calendar which kept its state would be told apart from
  // a new one.
  fireEvent.press(screen.getByLabelText('Previous year'));
  press('CONFIRM');
  rerender(<DatePickerModal {...calendar} isVisible={false} />);
  // No waiting in between: the sheet is still closing, and the calendar from the first opening may
  // still be mounted.
  rerender(<DatePickerModal {...calendar} />);
  press('CONFIRM');
  const years = onChoice.mock.calls.map(([day]) => day.getFullYear());
  // The first answer is a year ago and the second is today, hence one year more.
  expect(years[1]).toBe(years[0] + 1);
});

it('a chosen country shows before its owner answers', async () => {
  render(<CountryCodeSelector countryCode="US" dialCode="+1" onPress={onChoice} />, { wrapper });
  press('+1');
  press('Austria');
  await finishMotion();
  expect(onChoice).toHaveBeenCalledWith('AT', '+43');
  // The props still say +1, so the new code can come only from the selector's own state.
  expect(screen.getByText('+43')).toBeVisible();
});

it.each([
  [false, ['Auction', 'Snake'], [[0]]],
  [false, ['Linear'], []],
  [true, ['Auction', 'Linear', 'Snake'], [[2, 0]]],
])('with several allowed: %s, pressing %j confirms %j', (allowMultiselect, names, choices) => {
  // Linear is selected at the start. With one allowed, the last press wins, and pressing Linear
  // itself clears the choice, so nothing is confirmed. With several, Auction is added, Linear
  // removed and Snake added, which leaves 2 and 0 in the order they were pressed.
  const props = { ...sheet, items, allowMultiselect };
  render(<RadioSelectionModal {...props} initialSelection={[1]} />, { wrapper });
  for (const name of names) press(name);
  // Its owner draws again, with an equal list.
  screen.rerender(<RadioSelectionModal {...props} initialSelection={[1]} />);
  press('SELECT');
  // Flattening takes off the list of arguments, so each entry is one confirmed selection and no
  // call gives an empty list.
  expect(onChoice.mock.calls.flat()).toEqual(choices);
});

it('a range follows new start values, and stays in order when its markers pass each other', () => {
  render(<MultiSliderModal {...sheet} initValues={[0, 100]} maxValue={100} />, { wrapper });
  screen.rerender(<MultiSliderModal {...sheet} initValues={[20, 20]} maxValue={100} />);
  press('SELECT');
  // Raises the first marker by a step of 5, from 20 to 25, past the second one at 20. The answer
  // is still 20 to 25, because the range is sorted on confirming.
  step('From', 'increment');
  press('SELECT');
  expect(onChoice.mock.calls).toEqual([[[20, 20]], [[20, 25]]]);
});

it('what was set and not confirmed is gone at the next opening', () => {
  // Both sheets are drawn together and told apart by their buttons, SELECT and APPLY.
  const draw = (isVisible: boolean) => (
    <>
      <RadioSelectionModal {...sheet} initialSelection={[1]} isVisible={isVisible} items={items} />
      <MultiSliderModal
        {...sheet}
        buttonText="Apply"
        initValues={[0, 50]}
        isVisible={isVisible}
        maxValue={100}
      />
    </>
  );
  render(draw(true), { wrapper });
  press('Snake');
  step('From', 'increment');
  // Hiding and showing again is what discards the changes: Snake gives way to Linear, and the
  // lower marker returns from 5 to 0.
  screen.rerender(draw(false));
  screen.rerender(draw(true));
  press('SELECT');
  press('APPLY');
  expect(onChoice.mock.calls).toEqual([[[1]], [[0, 50]]]);
});

it('a time is set by turning wheels, and keeps its day', async () => {
  const props = { selectedValue: new Date(2026, 8, 1, 12, 30), onClose: jest.fn() };
  render(<TimePickerModal {...props} onValueChange={onChoice} />, { wrapper });
  // Turns the minutes from 30 on to 35.
  await drag('Minute', -200);
  // Goes from PM to AM. Half past twelve in the afternoon becomes half past midnight, so the
  // expected hour is 0 and the day is still the 1st.
  step('AM or PM', 'decrement');
  press('SELECT');
  expect(onChoice.mock.calls).toEqual([[new Date(2026, 8, 1, 0, 35)]]);
  expect(props.onClose).toHaveBeenCalled();
});
