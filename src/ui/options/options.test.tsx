/*
 * Pins down who holds the choice in each picker: its owner, the picker itself, or the picker until
 * its owner renders again. The tests press options found by role and name, then compare what is
 * checked with what was reported. Layout events are fired by hand, since nothing is measured here.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { passTime } from '@/test/time';
import { AppWindowDimensions } from '../hooks/window_dimensions';
import {
  AppTabControl,
  HorizontalOptionSelector,
  HorizontalSelectGroup,
  PollOptionRow,
  RadioSelectGroup,
  VoteOptionRow,
} from '.';

// `VoteOptionRow` reports its press by `setTimeout`, so the test has to pass time before it can
// expect the call.
jest.useFakeTimers();

/**
 * A has the value 0, so a picker that took a falsy value for no choice would fail.
 */
const items = ['A', 'B', 'C'].map((name, value) => ({ name, value }));
/**
 * `getByRole` throws unless exactly one element matches, so each call is a check in itself.
 */
const option = (role: string, name: string) => screen.getByRole(role, { name });

test.each([HorizontalSelectGroup, RadioSelectGroup])(
  '%p shows what its owner has chosen, and only reports presses',
  (Group) => {
    const onSelected = jest.fn();
    render(<Group items={items} onSelected={onSelected} selectedValue={0} selectedValues={[2]} />);
    fireEvent.press(option('checkbox', 'B'));
    expect(onSelected).toHaveBeenCalledWith(1);
    // A is checked by `selectedValue` and C by `selectedValues`. B stays unchecked after its press
    // because the props have not changed.
    expect(screen.getAllByRole('checkbox', { checked: true })).toEqual([
      option('checkbox', 'A'),
      option('checkbox', 'C'),
    ]);
  },
);

test('a row of pills rests where one begins, also on phones, which measure the row before them', () => {
  render(
    <AppWindowDimensions.Context value={{ width: 390, height: 844, scale: 1, fontScale: 1 }}>
      <HorizontalSelectGroup items={items} label="Size" selectedValue={0} />
    </AppWindowDimensions.Context>,
  );
  const row = screen.getByLabelText('Size');
  const place = (view: typeof row, x: number, width: number) =>
    fireEvent(view, 'layout', { nativeEvent: { layout: { x, y: 0, width, height: 44 } } });
  place(row, 0, 200);
  fireEvent(row, 'contentSizeChange', 328, 44);
  // Pills of 104 with gaps of 8 begin at 0, 112 and 224, and fill 3 × 104 + 2 × 8 = 328.
  for (const { name, value } of items) place(option('radio', name), 112 * value, 104);
  expect(row.props.snapToOffsets).toEqual([0, 112, 224]);
});

test('the row of boxes keeps its own choice', () => {
  const props = { items, label: 'Size', onSelected: jest.fn() };
  render(<HorizontalOptionSelector {...props} selectedValue={1} />);
  // The owner now says C, yet B must stay: a later `selectedValue` does not replace the choice of
  // the row.
  screen.rerender(<HorizontalOptionSelector {...props} selectedValue={2} />);
  expect(option('radio', 'B')).toBeChecked();
  fireEvent.press(option('radio', 'A'));
  expect(option('radio', 'A')).toBeChecked();
  expect(props.onSelected).toHaveBeenCalledWith(0);
});

test('tabs change at a press unless the owner refuses, and follow the owner', () => {
  // Only C is refused, by `false`; `undefined` lets a change through.
  const props = { controls: items, onSelect: (value: number) => (value === 2 ? false : undefined) };
  render(<AppTabControl {...props} selected={0} />);
  fireEvent.press(option('tab', 'B'));
  fireEvent.press(option('tab', 'C'));
  expect(option('tab', 'B')).toBeSelected();
  screen.rerender(<AppTabControl {...props} selected={2} />);
  expect(option('tab', 'C')).toBeSelected();
});

// The second column lists the arguments of each call: `[[0]]` is one call with the id 0, `[]` is
// none.
test.each([
  [true, [[0]]],
  [false, []],
])('a poll tells who has voted only when it is public: %p', (isPublic, calls) => {
  const votesPress = jest.fn();
  render(
    <PollOptionRow
      id={0}
      isPublic={isPublic}
      numVotes="0"
      selected
      text="Yes"
      votesPress={votesPress}
    />,
  );
  fireEvent.press(screen.getByText('votes'));
  expect(votesPress.mock.calls).toEqual(calls);
});

test('a vote ticks itself at once, and gives way to its owner', () => {
  const onPress = jest.fn();
  render(<VoteOptionRow numVotes="1" onPress={onPress} text="Veto" />);
  fireEvent.press(screen.getByText('Veto'));
  expect(option('checkbox', 'Veto')).toBeChecked();
  passTime(0);
  expect(onPress.mock.calls).toEqual([[]]);
  // The values are the same, but the props object is new, and that alone ends the row's own tick.
  screen.rerender(<VoteOptionRow numVotes="1" onPress={onPress} text="Veto" />);
  expect(option('checkbox', 'Veto')).not.toBeChecked();
});
