import { findOffset } from './canvas_motion';

const CANVAS = { window: 400, canvas: 1500 };

it.each([
  ['stays where the place is in sight already', -100, CANVAS, [200, 300], -100],
  ['goes just far enough to the right', 0, CANVAS, [500, 600], -224],
  ['goes just far enough to the left', -900, CANVAS, [500, 600], -476],
  ['shows the beginning of what is longer than the window', 0, CANVAS, [300, 900], -276],
  ['ends at the canvas’s edges', -900, CANVAS, [0, 0], 0],
  ['ends at the canvas’s edges', 0, CANVAS, [1500, 1500], -1100],
  ['keeps a small canvas in the middle', 0, { window: 400, canvas: 300 }, [0, 100], 50],
] as const)('%s', (_what, present, span, place, offset) => {
  expect(findOffset(present, span, place)).toBe(offset);
});
