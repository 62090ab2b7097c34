import type { BracketSizes } from '../drawing/layout';

/** The bracket as it is read and filled in. */
export const CANVAS: BracketSizes = {
  width: 1510,
  height: 912,
  margin: { side: 31, top: 32 },
  regionWidth: 584,
  game: { width: 121, height: 48 },
  slot: 53,
  // Each round moves closer to the one before.
  columns: [0, 136, 262, 378],
  elbow: 25,
  stem: 524,
  middle: 493,
  gap: 34,
  final: { width: 154, height: 126 },
};

/** The round names lie above the canvas, whose margin begins beneath them. */
export const CANVAS_TOP = 18;
export const ROUND_NAMES_HEIGHT = 50;

/** All that can be moved into sight. */
export const PLANE = { width: CANVAS.width, height: CANVAS.height + CANVAS_TOP };
