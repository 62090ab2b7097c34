import { Platform, useWindowDimensions } from 'react-native';
import { useKeyboardHeight } from './use_keyboard_height';

const ROOM_FOR_FIELD = 240;
// They count the keyboard off the window, and can't be asked for it.
const IS_BROWSER = Platform.OS === 'web';

/** Whether the keyboard leaves room for little more than the field, as on a phone that lies lengthwise. */
export function useIsCramped(): boolean {
  const { height } = useWindowDimensions();
  const { keyboardVisible, keyboardHeight } = useKeyboardHeight();
  return (keyboardVisible || IS_BROWSER) && height - keyboardHeight <= ROOM_FOR_FIELD;
}
