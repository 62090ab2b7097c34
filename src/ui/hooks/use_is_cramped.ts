import { useWindowDimensions } from 'react-native';
import { useKeyboardHeight } from './use_keyboard_height';

const ROOM_FOR_FIELD = 240;

/**
 * Whether the keyboard leaves room for little more than the field, as on a phone that lies lengthwise.
 * Browsers count the keyboard off the window.
 */
export function useIsCramped(): boolean {
  const { height } = useWindowDimensions();
  return height - useKeyboardHeight().keyboardHeight <= ROOM_FOR_FIELD;
}
