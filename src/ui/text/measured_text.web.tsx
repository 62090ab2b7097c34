import { useLayoutEffect, useRef } from 'react';
import { flushSync } from 'react-dom';
import type { Text, TextStyle } from 'react-native';
import { useSyncedRef } from '../hooks/use_synced_ref';
import { BareText } from './bare_text';
import type { MeasuredTextProps } from './measured_text_props';

/** Of all texts on the page: a font that arrives after them changes how wide they are. */
const checks = new Map<Element, () => void>();
document.fonts?.addEventListener('loadingdone', () => {
  for (const check of checks.values()) check();
});

/**
 * Tells of a new box when the page has just been laid out, so that measuring it costs nothing. What it
 * changes is drawn at once, and still comes into the same frame.
 */
const boxes = globalThis.ResizeObserver
  ? new ResizeObserver((entries) =>
      flushSync(() => {
        for (const { target } of entries) checks.get(target)?.();
      }),
    )
  : undefined;

/** A font that is taller than its line stands out too, but only by a few points. */
function hidesLine(element: HTMLElement): boolean {
  const hidden = element.scrollHeight - element.clientHeight;
  return hidden > 0 && hidden > Number.parseFloat(getComputedStyle(element).fontSize) / 2;
}

/**
 * How much of a text's width its element has, up to 1. The sizes of an element are whole numbers,
 * but a fraction too much is enough for an ellipsis.
 */
function getVisibleShare(element: HTMLElement, isOneLine: boolean): number {
  // Spaces hang out at the end of a line, so of several lines only a word is too long.
  if (!isOneLine) return Math.min(1, element.clientWidth / element.scrollWidth || 1);
  const text = document.createRange();
  text.selectNodeContents(element);
  const needed = text.getBoundingClientRect().width;
  const { width } = element.getBoundingClientRect();
  return needed - width > 0.03 ? width / needed : 1;
}

const WHOLE_WORDS = { wordWrap: 'normal' } as TextStyle;

/** A text that tells when it has no room: in browsers it is larger inside than outside then. */
export function MeasuredText({ onOverflow, words, isLeast, ...props }: MeasuredTextProps) {
  const text = useRef<Text>(null);
  const measured = useRef('');
  const check = () => {
    const element = text.current as unknown as HTMLElement;
    const share = getVisibleShare(element, props.numberOfLines === 1);
    if (share < 1 || hidesLine(element)) onOverflow(share);
  };
  // New words or a new font size need not change the size of the box. They are told by the element's
  // own markup, since measuring it at every drawing would lay out the page each time.
  useLayoutEffect(() => {
    const { outerHTML } = text.current as unknown as HTMLElement;
    if (outerHTML === measured.current) return;
    const isNew = !measured.current;
    measured.current = outerHTML;
    // A new element's first box is told anyway, and a screen that opens is laid out only once so.
    if (!isNew || !boxes) check();
  });
  const latestCheckRef = useSyncedRef(check);
  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    checks.set(element, () => latestCheckRef.current());
    boxes?.observe(element);
    return () => {
      checks.delete(element);
      boxes?.unobserve(element);
    };
  }, [latestCheckRef]);
  // A word that doesn't break stands out.
  const style = isLeast ? props.style : [props.style, WHOLE_WORDS];
  return <BareText {...props} ref={text} style={style} />;
}
