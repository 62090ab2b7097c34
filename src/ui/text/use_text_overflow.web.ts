import { type RefAttributes, useLayoutEffect, useRef } from 'react';
import type { Text, TextProps } from 'react-native';

/** Browsers report no lines; a text that is cut off is larger inside than outside. */
export function useTextOverflow(
  _numberOfLines: number,
  onOverflow: () => void,
): TextProps & RefAttributes<Text> {
  const text = useRef<Text>(null);
  const check = () => {
    const element = text.current as unknown as HTMLElement;
    const isCut =
      element.scrollWidth > element.clientWidth || element.scrollHeight > element.clientHeight;
    if (isCut) onOverflow();
  };
  // A new text or font size need not change the size of the box.
  useLayoutEffect(check);
  return { ref: text, onLayout: check };
}
