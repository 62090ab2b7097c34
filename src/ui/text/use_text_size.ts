import { createContext, use } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { followTextSize } from './text_size';

/** Texts keep their designed sizes unless the user has asked for the device's. */
export const FollowsTextSize = createContext(false);

/** The props that size a text or an input; its own `allowFontScaling` comes before the user's choice. */
export function useTextSize(style: StyleProp<TextStyle>, ownChoice?: boolean) {
  'use no memo'; // Its callers hand it a new list of styles each time.
  const allowFontScaling = ownChoice ?? use(FollowsTextSize);
  return { allowFontScaling, style: allowFontScaling ? followTextSize(style) : style };
}
