import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SlideSheet } from './slide_sheet';

const onClose = jest.fn();
const sheet = (visible: boolean, content: string, preventClose = false) => (
  <SlideSheet visible={visible} onClose={onClose} preventClose={preventClose}>
    <Text>{content}</Text>
  </SlideSheet>
);

// An open sheet hides all else from screen readers, the area beside it included.
const pressBeside = () =>
  fireEvent.press(screen.getByTestId('sheet-backdrop', { includeHiddenElements: true }));

beforeEach(() => {
  jest.useFakeTimers();
  onClose.mockClear();
});
afterEach(() => jest.useRealTimers());

test('keeps its content while it slides out, and then leaves nothing behind', () => {
  render(sheet(true, 'players'));
  screen.rerender(sheet(false, ''));
  expect(screen.getByText('players')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.toJSON()).toBeNull();
});

test('asks to be closed by a press beside it, unless its content decides', () => {
  render(sheet(true, 'players', true));
  act(() => jest.advanceTimersByTime(1000));
  pressBeside();
  expect(onClose).not.toHaveBeenCalled();
  screen.rerender(sheet(true, 'players'));
  pressBeside();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('takes no press while it slides in: a double tap on the screen would close it again', () => {
  render(sheet(true, 'players'));
  pressBeside();
  expect(onClose).not.toHaveBeenCalled();
});
