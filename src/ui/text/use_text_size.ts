import { createContext, use } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { followTextSize } from './text_size';

/** By how much the user has enlarged his texts. Without it they keep their designed sizes. */
export const TextScale = createContext<number | undefined>(undefined);

/** The props that size a text or an input; its own `allowFontScaling` comes before the user's choice. */
export function useTextSize(style: StyleProp<TextStyle>, ownChoice?: boolean) {
  'use no memo'; // Its callers hand it a new list of styles each time.
  const allowFontScaling = ownChoice ?? use(TextScale) !== undefined;
  return { allowFontScaling, style: allowFontScaling ? followTextSize(style) : style };
}

/** By how much texts are larger than designed, for a box that can't take its height from them. */
export const useTextScale = () => use(TextScale) ?? 1;
