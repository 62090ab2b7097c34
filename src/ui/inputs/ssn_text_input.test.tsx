/*
 * Drives the three parts through their accessibility labels, which count from 1, and checks both
 * what they show and what the owner is told.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SSNTextInput } from './ssn_text_input';

const part = (number: number) => screen.getByLabelText(`social security number, part ${number}`);

test('only nine digits make a number, and backspace reaches into the part before', () => {
  const onUpdate = jest.fn();
  render(<SSNTextInput onUpdate={onUpdate} />);
  // None of these is made of digits alone, so the part stays empty.
  for (const text of ['1.2', '   ', '1e3', 'abc']) fireEvent.changeText(part(1), text);
  expect(part(1).props.value).toBe('');

  for (const [index, text] of ['123', '45', '6789'].entries())
    fireEvent.changeText(part(index + 1), text);
  expect(onUpdate).toHaveBeenLastCalledWith('123456789');

  fireEvent.changeText(part(3), '');
  // Part 3 is empty, so the 5 of 45 goes. Four digits are left, and the owner gets an empty text.
  fireEvent(part(3), 'keyPress', { nativeEvent: { key: 'Backspace' }, preventDefault() {} });
  expect(part(2).props.value).toBe('4');
  expect(onUpdate).toHaveBeenLastCalledWith('');
});
