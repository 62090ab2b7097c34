/*
 * Tests the two inputs that spread one entry over several places, by typing into them and by
 * sending key events. The steps within a test build on each other, as each one starts from the
 * digits left by the one before.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { typeInto } from '@/test/user';
import { AppCodeInput, BirthdateTextInput } from '.';

jest.useFakeTimers();

test('a code is reported when it is complete, and its error shows only then', () => {
  const onFulfill = jest.fn();
  render(<AppCodeInput error="Wrong" onFulfill={onFulfill} />);
  typeInto('Code', '123');
  expect(screen.queryByText('Wrong')).toBeNull();
  typeInto('Code', '12 34');
  // A fifth digit doesn't report the code again, so onFulfill has a single call, with the space
  // taken out of '12 34'.
  typeInto('Code', '12345');
  expect(onFulfill.mock.calls).toEqual([['1234']]);
  expect(screen.getByText('Wrong')).toBeOnTheScreen();

  // Pressing the third digit cuts the code from there on, so 1234 becomes 12, and the error goes
  // as the code is no longer complete.
  fireEvent.press(screen.getByText('3', { includeHiddenElements: true }));
  expect(screen.getByDisplayValue('12')).toBeOnTheScreen();
  expect(screen.queryByText('Wrong')).toBeNull();
});

test('a birthdate takes digits alone, and backspace reaches into the part before', () => {
  const [onUpdate, onSubmit] = [jest.fn(), jest.fn()];
  render(<BirthdateTextInput onSubmit={onSubmit} onUpdate={onUpdate} prefilledDate="1990-07-04" />);
  fireEvent(screen.getByLabelText('Year'), 'submitEditing');
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(onUpdate).toHaveBeenLastCalledWith('07', '04', '1990');
  // The letter makes the whole entry invalid, so the month stays 07.
  typeInto('Month', '0x');
  typeInto('Day', '');
  expect(onUpdate).toHaveBeenLastCalledWith('07', '', '1990');
  // The day is already empty, so backspace takes the 7 off the month.
  fireEvent(screen.getByLabelText('Day'), 'keyPress', {
    nativeEvent: { key: 'Backspace' },
    preventDefault: jest.fn(),
  });
  expect(onUpdate).toHaveBeenLastCalledWith('0', '', '1990');
});
