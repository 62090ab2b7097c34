import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import { withHookProperties } from './with_hook_property';

// Shared by all users of the hook, so that a panel can open at the keyboard's height before it.
let lastKnownHeight = 300;

const [showEvent, hideEvent] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

export function useKeyboardHeight() {
  // A sheet may open while the keyboard is up already. Browsers can't be asked.
  const [keyboardHeight, setKeyboardHeight] = useState(() => Keyboard.metrics?.()?.height ?? 0);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(showEvent, ({ endCoordinates: { height } }) => {
        if (height > 0) lastKnownHeight = height;
        setKeyboardHeight(height);
      }),
      Keyboard.addListener(hideEvent, () => setKeyboardHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return {
    keyboardHeight,
    keyboardVisible: keyboardHeight > 0,
    maxKeyboardHeight: lastKnownHeight,
  };
}

/** How much of a sheet the keyboard lies over. On Android sheets stand on it by themselves. */
export function useCoveringKeyboard(): number {
  const { keyboardHeight } = useKeyboardHeight();
  return Platform.OS === 'ios' ? keyboardHeight : 0;
}

export const withKeyboardHeight = withHookProperties(useKeyboardHeight);
