import { Platform, type TextStyle } from 'react-native';

/** Fields show their focus themselves; browsers would add a frame of their own. */
export const noFocusFrame: TextStyle =
  Platform.OS === 'web' ? ({ outlineStyle: 'none' } as object) : {};
