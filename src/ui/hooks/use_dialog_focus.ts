import { use, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { CoverScreens } from './cover_screens';

/** While a dialog is open, the phone's screen reader leaves out the screens below it. */
export function useDialogFocus(isOpen: boolean) {
  const cover = use(CoverScreens);
  useEffect(() => (isOpen ? cover?.() : undefined), [isOpen, cover]);
  return useRef<View>(null);
}
