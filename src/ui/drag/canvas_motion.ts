export interface CanvasSize {
  width: number;
  height: number;
}

export interface CanvasPlace {
  x: number;
  y: number;
  width?: number;
  height?: number;
}

/** Where a canvas stands along one axis of its window. */
export interface Span {
  window: number;
  /** As long as it is drawn at the scale. */
  canvas: number;
}

/** How far it can be moved to either side; one that fits stays in the middle. */
export function getOffsetBounds({ window, canvas }: Span): [least: number, most: number] {
  'worklet';
  const free = window - canvas;
  return free > 0 ? [free / 2, free / 2] : [free, 0];
}

/** Free room around what is brought into sight, where the canvas has it. */
const CLEARANCE = 24;

/** The offset nearest to the present one at which a stretch of the canvas is in sight. */
export function findOffset(
  present: number,
  span: Span,
  [from, to]: readonly [from: number, to: number],
): number {
  'worklet';
  const [least, most] = getOffsetBounds(span);
  const atStart = CLEARANCE - from;
  const atEnd = span.window - CLEARANCE - to;
  // What is longer than the window shows its beginning.
  const wanted = atStart > atEnd ? atStart : Math.min(Math.max(present, atStart), atEnd);
  return Math.min(Math.max(wanted, least), most);
}
