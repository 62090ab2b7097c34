import type { GestureResponderEvent } from 'react-native';
import { isMisledTap } from './second_tap';

/** Phones cancel a press by themselves once it has become a drag. */
export function swallowClick(): void {}

/** Nor does it press what a finger only passes. */
export function swallowStrayClicks(): void {}

/** Begins the id of whatever can be pressed, and its label follows: views tell nothing else of themselves. */
export const BUTTON_ID = 'button ';

/** For the root of all views, which takes the second of two taps before it presses something else. */
export function takesTouch({ target, nativeEvent }: GestureResponderEvent): boolean {
  let button: Pick<typeof target, 'id' | 'parentElement' | 'textContent' | 'contains'> | null =
    target;
  while (button && !button.id.startsWith(BUTTON_ID)) button = button.parentElement;
  const words = button && (button.id.slice(BUTTON_ID.length) || button.textContent);
  const { pageX, pageY, timestamp } = nativeEvent;
  return isMisledTap({ button, words, pageX, pageY, timestamp });
}
