import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardMetrics, Platform, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withHookProperties } from './with_hook_property';

// Shared by all users of the hook, so that a panel can open at the keyboard's height before it.
let lastKnownHeight = 300;

const [showEvent, hideEvent] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** On an iPad the keyboard may reach below a window, or below the screen. */
const getCovered = ({ height, screenY }: KeyboardMetrics, windowHeight: number) =>
  Platform.OS === 'ios' ? Math.max(0, Math.min(height, windowHeight - screenY)) : height;

/** How much of the window the keyboard covers, from the window's lower edge up. */
export function useKeyboardHeight() {
  // A sheet may open while the keyboard is up already. Browsers can't be asked.
  const [keyboard, setKeyboard] = useState(() => Keyboard.metrics?.());
  // When the device is turned, the keyboard may tell of it before the window does.
  const window = useWindowDimensions();
  const height = keyboard ? getCovered(keyboard, window.height) : 0;
  const { bottom } = useSafeAreaInsets();
  // Android measures from above the system's bar, and the window reaches below that.
  const bar = Platform.OS === 'android' ? bottom : 0;

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(showEvent, ({ endCoordinates }) => setKeyboard(endCoordinates)),
      Keyboard.addListener(hideEvent, () => setKeyboard(undefined)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  useEffect(() => {
    if (height > 0) lastKnownHeight = height;
  }, [height]);

  const keyboardVisible = height > 0;
  return {
    keyboardHeight: keyboardVisible ? height + bar : 0,
    keyboardVisible,
    maxKeyboardHeight: (height || lastKnownHeight) + bar,
  };
}

export const withKeyboardHeight = withHookProperties(useKeyboardHeight);
