/*
 * Feeds rows of offsets through `trackScroll`, each result being the track for the next offset,
 * and checks whether the bar ends up visible.
 */
import { INITIAL_SCROLL_TRACK, trackScroll } from './scroll_rules';

/**
 * Leaves 2000 - 600 = 1400 points to scroll, so offsets of 1600 and 1450 lie past the end.
 */
const LIST = { contentHeight: 2000, visibleHeight: 600 };

function isBarVisibleAfter(...offsets: number[]): boolean {
  return offsets.reduce(
    (track, offset) => trackScroll(track, { offset, ...LIST }),
    INITIAL_SCROLL_TRACK,
  ).isBarVisible;
}

// From 400, going up to 311 makes 89 points and to 312 just 88.
it.each<[string, boolean, number[]]>([
  ['hides when scrolling down', false, [10]],
  ['stays hidden after a short way up', false, [400, 380, 350]],
  ['returns after more than 88 points upward', true, [400, 350, 311]],
  ['stays hidden at exactly 88 points', false, [400, 350, 312]],
  ['returns at the top', true, [50, 0]],
  ['ignores the way back from a pull past the end', false, [1400, 1600, 1450]],
  ['hides again after it had returned', false, [400, 200, 220]],
])('the bar %s', (_, isVisible, offsets) => {
  expect(isBarVisibleAfter(...offsets)).toBe(isVisible);
});
