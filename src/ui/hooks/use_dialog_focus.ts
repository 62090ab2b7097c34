import { useRef } from 'react';
import type { View } from 'react-native';

/** Phones keep to an open dialog by themselves: it tells them that it is modal. */
export function useDialogFocus(_isOpen: boolean) {
  return useRef<View>(null);
}
