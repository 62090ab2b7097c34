import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FocusAreaProps } from './focus_area';

const isFocusLost = ({ activeElement, body }: Document) =>
  !activeElement || activeElement === body || activeElement.closest('[inert]') !== null;

/** In browsers it also takes over the focus that was left behind, where it last had it. */
export function FocusArea({ isActive, ...view }: FocusAreaProps) {
  const area = useRef<View>(null);
  const lastFocused = useRef<HTMLElement>(null);

  useEffect(() => {
    if (!isActive) return;
    const element = area.current as unknown as HTMLElement;
    const remember = ({ target }: FocusEvent) => {
      lastFocused.current = target as HTMLElement;
    };
    element.addEventListener('focusin', remember);
    for (const candidate of [lastFocused.current, element]) {
      if (isFocusLost(document)) candidate?.focus({ preventScroll: true });
    }
    return () => element.removeEventListener('focusin', remember);
  }, [isActive]);

  return <View ref={area} style={styles.area} tabIndex={-1} inert={!isActive} {...view} />;
}

const styles = StyleSheet.create({
  area: { flex: 1, pointerEvents: 'box-none', outlineStyle: 'solid', outlineWidth: 0 },
});
