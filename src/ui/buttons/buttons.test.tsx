/*
 * Checks which presses the buttons report when loading, disabled or settling, and that they keep
 * their names meanwhile. Presses go through `userEvent`, except for the sort button's.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import {
  AcceptCancelButton,
  FlatButton,
  GradientButton,
  LatestTrendingToggle,
  OutlineButton,
  RoundIconButton,
} from '.';

// `userEvent` waits between the steps of a press; it is handed this clock so that the waits pass
// at once.
jest.useFakeTimers();

type Button = ComponentType<{ text: string; onPress: () => void }>;

// Loading alone does not stop a gradient or an accept button, hence the 1, but it does stop a flat
// one. Finding each by the name `Next` shows that a spinner does not take the name away.
test.each<[string, number, Button, object]>([
  ['a loading gradient button', 1, GradientButton, { loading: true }],
  ['a disabled gradient button', 0, GradientButton, { disable: true }],
  ['a settling gradient button', 0, GradientButton, { isSettling: true }],
  ['a disabled outline button', 0, OutlineButton, { disable: true, onLongPress: () => {} }],
  ['a loading flat button', 0, FlatButton, { loading: true }],
  ['a loading accept button', 1, AcceptCancelButton, { loading: true }],
  ['a disabled round button', 0, RoundIconButton, { disable: true, loading: true }],
])('%s keeps its name and reports %i presses', async (_case, count, Button, props) => {
  const onPress = jest.fn();
  render(<Button {...props} onPress={onPress} text="Next" />);
  await userEvent
    .setup({ advanceTimers: jest.advanceTimersByTime })
    .press(screen.getByRole('button', { name: 'Next' }));
  expect(onPress).toHaveBeenCalledTimes(count);
});

// Here `disable` holds back the short press alone.
test('a disabled outline button still reports a long press', async () => {
  const onLongPress = jest.fn();
  render(<OutlineButton disable onLongPress={onLongPress} onPress={jest.fn()} text="Claim" />);
  await userEvent
    .setup({ advanceTimers: jest.advanceTimersByTime })
    .longPress(screen.getByText('Claim'), { duration: 800 });
  expect(onLongPress).toHaveBeenCalledTimes(1);
});

// It reports the order it changes to: from `trending`, first `latest`.
test('the sort button flips at each press', () => {
  const onPressFilter = jest.fn();
  render(<LatestTrendingToggle initialFilter="trending" onPressFilter={onPressFilter} />);
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button'));
  expect(onPressFilter.mock.calls).toEqual([['latest'], ['trending']]);
});
