/** Either platform's record of a view. */
interface PressedView {
  contains(other: never): boolean;
}

export interface Tap {
  /** What it presses, if anything. */
  button?: PressedView | null;
  /** What the button says: it may do something else by the next tap. */
  words?: string | null;
  /** The row that it belongs to, if that moves whenever another of its choices is pressed. */
  row?: unknown;
  pageX: number;
  pageY: number;
  timestamp: number;
  /** It is known to begin anew, however soon it comes. */
  isFirst?: boolean;
}

/** Longer than between the two of a hasty thumb, shorter than between presses that clear a list row by row. */
const DOUBLE_TAP = 400;
const THUMB_SIZE = 44;

/** Begins the id of a row of choices that brings the chosen one to its middle. */
export const MOVING_ROW_ID = 'moving-row-';

/** A button that counts is still the same. */
const FIGURES = /[\d.,]/g;

let first: Tap | undefined;

type Place = Pick<Tap, 'pageX' | 'pageY'>;

const isNear = (one: Place, other: Place) =>
  Math.hypot(other.pageX - one.pageX, other.pageY - one.pageY) < THUMB_SIZE / 2;

const isSoonAfter = (one: Tap, tap: Tap) =>
  !tap.isFirst && tap.timestamp - one.timestamp < DOUBLE_TAP && isNear(one, tap);

function isSameButton(one: Tap, { button, words, row }: Tap): boolean {
  if (one.button !== button) {
    // Quick taps in one place choose one after the other.
    if (row && row === one.row) return true;
    return !!button && !!one.button?.contains(button as never);
  }
  return one.words?.replace(FIGURES, '') === words?.replace(FIGURES, '');
}

/**
 * Whether a tap is the second of two in one place, and would press something else than the first did:
 * what that hit has gone, is covered or does something new by now.
 */
export function isMisledTap(tap: Tap): boolean {
  if (first?.button && isSoonAfter(first, tap) && !isSameButton(first, tap)) return true;
  first = tap;
  return false;
}

/** A touch that has ended elsewhere, or as a scroll, was no tap: it can't mislead the next. */
export function endTouch(end?: Place): void {
  if (first && !(end && isNear(first, end))) first = undefined;
}
