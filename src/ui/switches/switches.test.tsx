/*
 * Tests when a knob moves, when its owner hears of it, and when it goes back. Reports leave
 * `KnobSwitch` through a timer of 0 ms, so with the fake clock they wait for `passTime`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { passTime } from '@/test/time';
import { AppTextSwitch, TitleSwitchRow } from '.';

jest.useFakeTimers();

const knob = () => screen.getByRole('switch');

test('a text switch moves by presses alone, and reports them a moment later', () => {
  const option = {
    text: 'On',
    colorToggleActive: 'red',
    colorTextActive: 'red',
    colorTextInactive: 'red',
  };
  const props = { options: [option, option] as const, onChange: jest.fn() };
  render(<AppTextSwitch {...props} value={1} />);
  // Without `followsValue` a later `value` is ignored, so the knob stays on.
  screen.rerender(<AppTextSwitch {...props} value={0} />);
  expect(knob()).toBeChecked();

  fireEvent.press(knob());
  expect(knob()).not.toBeChecked();
  expect(props.onChange).not.toHaveBeenCalled();
  passTime(0);
  expect(props.onChange.mock.calls).toEqual([[0]]);
});

test('a row switches only once it is confirmed, and goes back when its owner does', () => {
  const props = { title: 'Trades', onSelectedChange: jest.fn(), confirmationFunction: jest.fn() };
  render(<TitleSwitchRow {...props} />);
  fireEvent.press(knob());
  // Lets a report that was wrongly under way arrive before the checks below.
  passTime(0);
  expect(knob()).not.toBeChecked();
  expect(props.onSelectedChange).not.toHaveBeenCalled();

  const [asked, confirm] = props.confirmationFunction.mock.calls[0];
  expect(asked).toBe('on');
  // `confirm` is the switch's own `toggle`; it sets state, hence `act`.
  act(confirm);
  passTime(0);
  expect(props.onSelectedChange.mock.calls).toEqual([[true]]);

  // The detour through `selected` is needed: a missing value already counts as 0, so going
  // straight to `false` would be no change to follow.
  screen.rerender(<TitleSwitchRow {...props} selected />);
  screen.rerender(<TitleSwitchRow {...props} selected={false} />);
  expect(knob()).not.toBeChecked();
});

test('a row goes back when its request ends without a change', async () => {
  let refuse = () => {};
  const request = new Promise<void>((resolve) => {
    refuse = resolve;
  });
  render(<TitleSwitchRow onSelectedChange={() => request} selected={false} title="Trades" />);
  fireEvent.press(knob());
  passTime(0);
  expect(knob()).toBeChecked();

  // Awaited, because the knob is put back in the promise's `finally`, which runs after the
  // resolving call has returned.
  await act(async () => refuse());
  expect(knob()).not.toBeChecked();
});
