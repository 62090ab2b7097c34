import { AccessibilityInfo } from 'react-native';

/** Tells at once whether a screen reader is on, and after each change. */
export function subscribeToScreenReader(listener: (isOn: boolean) => void): () => void {
  AccessibilityInfo.isScreenReaderEnabled().then(listener, () => undefined);
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
  return () => subscription.remove();
}
