/*
 * Checks the placing arithmetic with plain numbers, without rendering anything. Apart from the
 * room test, which brings its own window, the cases share one of 375 by 800, and the anchors are
 * 16 by 16. The expected figures follow from the margins and pointer sizes in the placing code, so
 * a change to those constants moves them too.
 */
import { findRoom, placeBox, placeBubble, placePopover } from './placement';

const window = { width: 375, height: 800 };
const anchor = (x: number, y: number) => ({ x, y, width: 16, height: 16 });

test.each([
  ['top', 10, { bubble: { left: 0, bottom: 313 }, pointer: { left: 10, bottom: 305 } }],
  ['bottom', 300, { bubble: { left: 55, top: 529 }, pointer: { left: 300, top: 521 } }],
] as const)('a bubble at the %s stays inside the window', (tooltipPosition, x, expected) => {
  // For x = 300 the wished left is 300 - (150 + 20) = 130, which gives way to 375 - 300 - 20 = 55.
  const options = { tooltipPosition, width: 300, pointerMargin: 5, horizontalMargin: 20 };
  expect(placeBubble(anchor(x, 500), window, options)).toEqual(expected);
});

test.each([
  ['below and to the right', anchor(40, 100), undefined, { top: 125, left: 24 }],
  ['above and to the left', anchor(300, 400), undefined, { top: 331, left: 131 }],
  ['no further than the edges', anchor(350, 20), 'top_right', { top: 10, left: 165 }],
] as const)('a box goes %s', (_case, from, forceLocation, expected) => {
  expect(placeBox(from, window, { width: 200, height: 60, forceLocation }).box).toMatchObject(
    expected,
  );
});

// Margins of 10 leave 355 of the 375, and the left edge moves from 24 to 10.
test('a box is no wider than its room', () => {
  const { box } = placeBox(anchor(40, 100), window, { width: 500, height: 60 });
  expect(box).toMatchObject({ left: 10, width: 355 });
});

// The anchor's middle picks the panel: 470 + 8 lies left of 500, 500 + 8 right of it.
test.each([
  ['all that the camera leaves of the window', 700, 59, false, { x: 59, width: 882 }],
  ['the left panel', 470, 0, true, { x: 0, width: 500 }],
  ['the right panel', 500, 0, true, { x: 500, width: 500 }],
])('a tooltip may take %s', (_case, x, edge, isPanel, expected) => {
  const window = { width: 1000, height: 700 };
  const edges = { left: edge, right: edge };
  expect(findRoom(anchor(x, 20), window, edges, isPanel)).toMatchObject(expected);
});

// Above, the content needs 100 + 14 + 8 = 122: an anchor at 400 has that, one at 20 has not.
test.each([
  ['takes the side that it prefers', anchor(180, 400), { isAbove: true, top: 286, left: 88 }],
  ['gives way to the edges', anchor(350, 20), { isAbove: false, top: 50, left: 167 }],
])('a pop-over %s', (_case, from, expected) => {
  const options = { preferredPlacement: 'top', hasPointer: true } as const;
  expect(placePopover(from, window, { width: 200, height: 100 }, options)).toMatchObject(expected);
});
