import type { StyleProp, TextStyle } from 'react-native';

/** Phones draw every text at the size that the user has chosen for all apps. */
export const followTextSize = (style: StyleProp<TextStyle>) => style;
