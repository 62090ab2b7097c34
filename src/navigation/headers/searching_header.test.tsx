/*
 * Works the search header through its labels and texts on a fake clock, with insets supplied by
 * hand through the context.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { SearchingHeader } from './searching_header';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Longer than the fade of 150 ms, so the animation ends and the zero-delay search calls run as
 * well.
 */
const settle = () => act(() => jest.advanceTimersByTime(500));
const press = (label: string) => {
  fireEvent.press(screen.getByLabelText(label));
  settle();
};

it('searches for each change, and keeps the text while the field is closed', () => {
  const onSearch = jest.fn();
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 0, left: 0 }}>
      <SearchingHeader onSearch={onSearch} title="Players" />
    </SafeAreaInsetsContext>,
  );
  press('Search');
  for (const text of ['a', 'ab'])
    fireEvent.changeText(screen.getByPlaceholderText('Search...'), text);
  // The calls wait in timers, and the clock has not moved since the typing.
  expect(onSearch).not.toHaveBeenCalled();
  settle();
  // Both texts arrive, in order: quick changes are not merged into one.
  expect(onSearch.mock.calls).toEqual([['a'], ['ab']]);

  fireEvent.press(screen.getByText('Cancel'));
  settle();
  // The field is unmounted only once the fade out has finished.
  expect(screen.queryByPlaceholderText('Search...')).toBeNull();
  press('Search');
  expect(screen.getByDisplayValue('ab')).toBeOnTheScreen();
  press('Clear search');
  expect(onSearch).toHaveBeenLastCalledWith('');
});
