/** Either platform's record of a view. */
interface PressedView {
  contains(other: never): boolean;
}

export interface Tap {
  /** What it presses, if anything. */
  button?: PressedView | null;
  /** What the button says: it may do something else by the next tap. */
  words?: string | null;
  pageX: number;
  pageY: number;
  timestamp: number;
  /** It is known to begin anew, however soon it comes. */
  isFirst?: boolean;
}

/** Longer than between the two of a hasty thumb, shorter than between presses that clear a list row by row. */
const DOUBLE_TAP = 400;
const THUMB_SIZE = 44;

/** A button that counts is still the same. */
const FIGURES = /[\d.,]/g;

let first: Tap | undefined;

type Place = Pick<Tap, 'pageX' | 'pageY'>;

const isNear = (one: Place, other: Place) =>
  Math.hypot(other.pageX - one.pageX, other.pageY - one.pageY) < THUMB_SIZE / 2;

const isSoonAfter = (one: Tap, tap: Tap) =>
  !tap.isFirst && tap.timestamp - one.timestamp < DOUBLE_TAP && isNear(one, tap);

function isSameButton(one: Tap, { button, words }: Tap): boolean {
  if (one.button !== button) return !!button && !!one.button?.contains(button as never);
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
