import type { GestureResponderEvent, ViewProps } from 'react-native';
import { endTouch, isMisledTap, MOVING_ROW_ID } from './second_tap';

/** Phones cancel a press by themselves once it has become a drag. */
export function swallowClick(): void {}

/** Nor does it press what a finger only passes. */
export function swallowStrayClicks(): void {}

/** Begins the id of whatever can be pressed, and its label follows: views tell nothing else of themselves. */
export const BUTTON_ID = 'button ';

type TouchedView = Pick<
  GestureResponderEvent['target'],
  'id' | 'parentElement' | 'textContent' | 'contains'
>;

function findAround(view: TouchedView | null, id: string): TouchedView | null {
  let found = view;
  while (found && !found.id.startsWith(id)) found = found.parentElement;
  return found;
}

function takesTouch({ target, nativeEvent }: GestureResponderEvent): boolean {
  const button = findAround(target, BUTTON_ID);
  const row = findAround(button, MOVING_ROW_ID);
  const words = button && (button.id.slice(BUTTON_ID.length) || button.textContent);
  const { pageX, pageY, timestamp } = nativeEvent;
  return isMisledTap({ button, words, row, pageX, pageY, timestamp });
}

/**
 * For the root of all views, which takes the second of two taps before it presses something else.
 * No list scrolls by a touch that the root has taken, so quick flicks must not count as taps.
 */
export const touchRules: ViewProps = {
  onStartShouldSetResponderCapture: takesTouch,
  // iOS tells where a scroll has ended.
  onTouchEnd: ({ nativeEvent }) => endTouch(nativeEvent),
  // Android cancels the touch once it scrolls, and may tell any place.
  onTouchCancel: () => endTouch(),
};
