import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** All that stands beside an element, or beside what it is in. */
function findSurroundings(element: HTMLElement): HTMLElement[] {
  const parent = element.parentElement;
  if (!parent) return [];
  const beside = [...parent.children].filter((child) => child !== element) as HTMLElement[];
  return [...beside, ...findSurroundings(parent)];
}

/**
 * While open, the layer that gets this reference has the keyboard and the screen reader to itself.
 * Then the focus goes back to where it was.
 */
export function useDialogFocus(isOpen: boolean) {
  const layer = useRef<View>(null);

  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null;
    if (!isOpen || !element) return;
    const before = document.activeElement as HTMLElement | null;
    const surroundings = findSurroundings(element).filter(({ inert }) => !inert);
    for (const other of surroundings) other.inert = true;

    // A field inside may have taken the focus already.
    if (!element.contains(before)) {
      const dialog = element.querySelector<HTMLElement>('[aria-modal]') ?? element;
      dialog.tabIndex = -1;
      dialog.style.outline = 'none';
      dialog.focus({ preventScroll: true });
    }
    return () => {
      for (const other of surroundings) other.inert = false;
      before?.focus({ preventScroll: true });
    };
  }, [isOpen]);

  return layer;
}
