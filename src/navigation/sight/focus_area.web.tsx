import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createElementStyles } from '@/platform/element_style.web';
import { afterFrame } from '@/platform/idle';
import type { FocusAreaProps } from './focus_area';

const isFocusLost = ({ activeElement, body }: Document) =>
  !activeElement || activeElement === body || activeElement.closest(RESTING) !== null;

const RESTING = '[inert], [data-resting]';

/**
 * In browsers it also takes over the focus that was left behind: where it last had it, or else at what
 * `useFirstFocus` marks. That lays out the page, and so does shutting an area: both wait until the
 * screen that opens has been painted.
 */
export function FocusArea({ isActive, isGone, ...view }: FocusAreaProps) {
  const area = useRef<View>(null);
  const lastFocused = useRef<HTMLElement>(null);
  // It opens at once: a field in it may take the focus as soon as it is in front.
  const [isShut, setIsShut] = useState(!isActive);
  if (isActive && isShut) setIsShut(false);

  useEffect(() => {
    if (!isActive) return afterFrame(() => setIsShut(true));
    const element = area.current as unknown as HTMLElement;
    const remember = ({ target }: FocusEvent) => {
      lastFocused.current = target as HTMLElement;
    };
    element.addEventListener('focusin', remember);
    const callOff = afterFrame(() => {
      const first = element.querySelector<HTMLElement>('[data-first-focus]');
      for (const candidate of [lastFocused.current, first, element]) {
        if (isFocusLost(document)) candidate?.focus({ preventScroll: true });
      }
    });
    return () => {
      callOff();
      element.removeEventListener('focusin', remember);
    };
  }, [isActive]);

  return (
    <View
      dataSet={isActive ? { focusArea: true } : { focusArea: true, resting: true }}
      inert={isShut}
      ref={area}
      style={[styles.area, isGone && elementStyles.gone]}
      tabIndex={-1}
      {...view}
    />
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, pointerEvents: 'box-none', outlineStyle: 'solid', outlineWidth: 0 },
});

// Or a browser would paint all tabs in each frame, one over the other. Taken out of the layout, or out of
// its sight, they would be measured anew all the time.
const elementStyles = createElementStyles({ gone: { visibility: 'hidden' } });
