/** A place where a draggable view comes to rest, in points from where the layout puts it. */
export interface SnapPoint {
  offset: number;
  id?: string;
}

/** How far a view may be dragged, towards the top or left (`min`) and the bottom or right. */
export interface Bounds {
  min: number;
  max: number;
}

/** The index of the place that is nearest to an offset. */
export function chooseSnapPoint(offsets: readonly number[], offset: number) {
  'worklet';
  const distances = offsets.map((place) => Math.abs(place - offset));
  return distances.indexOf(Math.min(...distances));
}

/** Less than phones wait before a list scrolls, so that a list at its top leaves the pull to us. */
export const DRAG_START = 7;

interface FirstMove {
  /** How far the finger has moved along the view's axis, and across it. */
  along: number;
  across: number;
  offset: number;
  bounds: Bounds;
  /** The finger is on a list inside the view, and that list can scroll back. */
  isOnScrolledList: boolean;
}

/** Whether a finger's first move is meant for the view; nothing while it may still be a tap. */
export function isDrag({ along, across, offset, bounds, isOnScrolledList }: FirstMove) {
  'worklet';
  if (Math.hypot(along, across) < DRAG_START) return undefined;
  const room = along > 0 ? bounds.max - offset : offset - bounds.min;
  return Math.abs(along) > Math.abs(across) && room >= 1 && !isOnScrolledList;
}
