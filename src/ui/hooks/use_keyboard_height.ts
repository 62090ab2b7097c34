import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardMetrics, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withHookProperties } from './with_hook_property';

// Shared by all users of the hook, so that a panel can open at the keyboard's height before it.
let lastKnownHeight = 300;

const [showEvent, hideEvent] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** On an iPad the keyboard may reach below a window, or below the screen. */
const getCovered = ({ height, screenY }: KeyboardMetrics) =>
  Platform.OS === 'ios'
    ? Math.max(0, Math.min(height, Dimensions.get('window').height - screenY))
    : height;

/** How much of the window the keyboard covers, from the window's lower edge up. */
export function useKeyboardHeight() {
  // A sheet may open while the keyboard is up already. Browsers can't be asked.
  const [height, setHeight] = useState(() => {
    const metrics = Keyboard.metrics?.();
    return metrics ? getCovered(metrics) : 0;
  });
  const { bottom } = useSafeAreaInsets();
  // Android measures from above the system's bar, and the window reaches below that.
  const bar = Platform.OS === 'android' ? bottom : 0;

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(showEvent, ({ endCoordinates }) => {
        const covered = getCovered(endCoordinates);
        if (covered > 0) lastKnownHeight = covered;
        setHeight(covered);
      }),
      Keyboard.addListener(hideEvent, () => setHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  const keyboardVisible = height > 0;
  return {
    keyboardHeight: keyboardVisible ? height + bar : 0,
    keyboardVisible,
    maxKeyboardHeight: lastKnownHeight + bar,
  };
}

export const withKeyboardHeight = withHookProperties(useKeyboardHeight);
