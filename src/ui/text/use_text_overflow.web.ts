import { type RefAttributes, useLayoutEffect, useRef } from 'react';
import type { Text, TextProps } from 'react-native';

/** A font that is taller than its line stands out too, but only by a few points. */
function hidesLine(element: HTMLElement): boolean {
  const hidden = element.scrollHeight - element.clientHeight;
  return hidden > 0 && hidden > Number.parseFloat(getComputedStyle(element).fontSize) / 2;
}

/** The sizes of an element are whole numbers, but a fraction too much is enough for an ellipsis. */
function hidesLetter(element: HTMLElement): boolean {
  const text = document.createRange();
  text.selectNodeContents(element);
  const hidden = text.getBoundingClientRect().width - element.getBoundingClientRect().width;
  return hidden > 0.03;
}

/** Browsers report no lines; a text that is cut off is larger inside than outside. */
export function useTextOverflow(
  _numberOfLines: number,
  onOverflow: () => void,
): TextProps & RefAttributes<Text> {
  const text = useRef<Text>(null);
  const check = () => {
    const element = text.current as unknown as HTMLElement;
    if (hidesLetter(element) || hidesLine(element)) onOverflow();
  };
  // A new text or font size need not change the size of the box.
  useLayoutEffect(check);
  return { ref: text, onLayout: check };
}
