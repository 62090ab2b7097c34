import { use, useEffect, useRef } from 'react';
import { AccessibilityInfo, TextInput, type View } from 'react-native';
import { CoverScreens } from './cover_screens';
import { useDidUpdateEffect } from './use_did_update_effect';

/**
 * While a dialog is open, the phone's screen reader leaves out the screens below it. The keyboard of
 * a field in it goes as it closes: on Android it would pass to a field below. With a new name it is
 * another dialog, which is said.
 */
export function useDialogFocus(isOpen: boolean, name?: string) {
  const cover = use(CoverScreens);
  const layer = useRef<View>(null);
  useEffect(() => (isOpen ? cover?.() : undefined), [isOpen, cover]);
  useEffect(() => {
    const element = layer.current;
    if (!isOpen) return;
    return () => {
      const field = TextInput.State.currentlyFocusedInput();
      if (field && element?.contains(field)) field.blur();
    };
  }, [isOpen]);
  useDidUpdateEffect(() => {
    if (isOpen && name) AccessibilityInfo.announceForAccessibility(name);
  }, [name]);
  return layer;
}
