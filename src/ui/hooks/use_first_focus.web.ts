import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** A focus that was left behind is brought here by the `FocusArea` around it, which finds it by its mark. */
export function useFirstFocus(name?: string, isInFront = true) {
  const view = useRef<View>(null);
  const isActive = name !== undefined && isInFront;
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    const { activeElement: focused, body } = document;
    if (!isActive || !element) return;
    element.style.outline = 'none';
    if (!focused || focused === body || focused.closest('[data-resting]')) return;
    // What has opened the page may stay above it, and the page itself has the focus while it loads.
    const page = element.closest('[data-focus-area]');
    if (focused.contains(element) || !page?.contains(focused)) {
      element.focus({ preventScroll: true });
    }
  }, [isActive]);
  if (name === undefined) return {};
  return {
    ref: view,
    'aria-label': name,
    dataSet: { firstFocus: true },
    role: 'group',
    tabIndex: -1,
  } as const;
}
