import { createContext, use } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { followTextSize, getTextScale } from './text_size';

/** Texts keep their designed sizes unless the user has asked for the device's. */
export const FollowsTextSize = createContext(false);

/** The props that size a text or an input; its own `allowFontScaling` comes before the user's choice. */
export function useTextSize(style: StyleProp<TextStyle>, ownChoice?: boolean) {
  'use no memo'; // Its callers hand it a new list of styles each time.
  const allowFontScaling = ownChoice ?? use(FollowsTextSize);
  return { allowFontScaling, style: allowFontScaling ? followTextSize(style) : style };
}

/** By how much texts are larger than designed, for a box that can't take its height from them. */
export const useTextScale = () => (use(FollowsTextSize) ? getTextScale() : 1);
