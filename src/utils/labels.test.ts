/*
 * Checks helpers that make short labels, and with them the splitting of lists and the steps of a
 * counting animation. All but the animation compare a returned value; that one records its
 * callbacks under fake timers.
 */
import { animateValue } from './animate_value';
import { sliceIntoChunks, truncateArrayOfStrings } from './shorten_lists';
import { counted } from './text';
import { getAbbreviatedChannelName } from './tv_networks';

test.each([
  ['fox sports 1', 'FS1'],
  ['fox-sports 1', 'FOX'],
  ['You-Tube', 'YT'],
  ['Telemundo Deportes', 'TELEMUN'],
  [undefined, ''],
])('abbreviates the channel %s', (name, abbreviation) => {
  expect(getAbbreviatedChannelName(name)).toBe(abbreviation);
});

// A lone name stays whole even when its 10 characters exceed a budget of 5.
test.each([
  [[], 36, ''],
  [['Maximilian'], 5, 'Maximilian'],
  [['Maximilian', 'Alexandria'], 33, 'Maximilian, Alexandria'],
  [['Maximilian', 'Alexandria', 'Evangeline', 'Jo'], 36, 'Maximilian, Alexandria, and 2 more...'],
])('fits the names %j into %i characters', (names, budget, text) => {
  expect(truncateArrayOfStrings(names, budget)).toBe(text);
});

test('leaves the last chunk shorter', () => {
  expect(sliceIntoChunks([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]]);
});

// The second number of each step counts down to 0: 3000 ms give three steps, at 33, 67 and 100,
// while no duration gives the end value at once.
test.each([
  [
    3000,
    [
      [33, 2],
      [67, 1],
      [100, 0],
    ],
  ],
  [0, [[100, 0]]],
])('counts up within %i ms, and stops', (duration, steps) => {
  jest.useFakeTimers();
  const onStep = jest.fn();
  animateValue(0, 100, duration, onStep);
  // Runs far past the longest duration, so a step after the end would show up among the calls.
  jest.advanceTimersByTime(10_000);
  jest.useRealTimers();
  expect(onStep.mock.calls).toEqual(steps);
});

test.each([
  [counted(0, 'team'), '0 teams'],
  [counted(1, 'team'), '1 team'],
  [counted('1', 'JOIN REQUEST'), '1 JOIN REQUEST'],
  [counted(2, 'JOIN REQUEST'), '2 JOIN REQUESTS'],
  [counted(3, 'refresh', 'refreshes'), '3 refreshes'],
])('%s is written %s', (text, expected) => {
  expect(text).toBe(expected);
});
