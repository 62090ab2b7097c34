/** What the bar remembers of a list's scrolling. */
export interface ScrollTrack {
  lastOffset: number;
  /** Where the last run downwards ended. */
  highestOffset: number;
  isBarVisible: boolean;
}

export interface ScrollPosition {
  offset: number;
  contentHeight: number;
  visibleHeight: number;
}

/** Upward distance after which the bar returns. */
const RETURN_DISTANCE = 88;
/** A jump this long between two events (a tap on the status bar, say) brings it back at once. */
const JUMP_DISTANCE = 300;

export const INITIAL_SCROLL_TRACK: ScrollTrack = {
  lastOffset: 0,
  highestOffset: 0,
  isBarVisible: true,
};

/** Scrolling down hides the bar; scrolling up far enough, or to the top, brings it back. */
export function trackScroll(track: ScrollTrack, position: ScrollPosition): ScrollTrack {
  const { offset, contentHeight, visibleHeight } = position;
  const { lastOffset, highestOffset, isBarVisible } = track;

  if (offset > 0 && offset > lastOffset) {
    return { lastOffset: offset, highestOffset: offset, isBarVisible: false };
  }
  // Coming back from a pull past the end of the list is no scrolling up.
  const isUp = offset < lastOffset && offset <= Math.max(contentHeight - visibleHeight, -1);
  const returns =
    offset <= 0 || highestOffset - offset > RETURN_DISTANCE || lastOffset - offset > JUMP_DISTANCE;
  return { lastOffset: offset, highestOffset, isBarVisible: isBarVisible || (isUp && returns) };
}
