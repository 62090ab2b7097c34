import { createContext, use, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, Platform, useWindowDimensions, View, type ViewProps } from 'react-native';
import { useKeyboardHeight } from '../hooks/use_keyboard_height';

/**
 * Whether a view stands on the keyboard. Known only inside one that makes room for it, so that
 * another one in there doesn't do so again.
 */
export const OnKeyboard = createContext<boolean | undefined>(undefined);

interface AboveKeyboardProps extends Omit<ViewProps, 'onLayout'> {
  /** Stays free above the keyboard. */
  distance?: number;
}

/**
 * A page, or its part down to the lower edge, which ends above the keyboard: its main button and the
 * field that is typed in stay in sight. Sheets rise by themselves.
 */
export function AboveKeyboard({ distance = 0, style, children, ...view }: AboveKeyboardProps) {
  const outer = use(OnKeyboard);
  const isInner = outer !== undefined;
  const { height } = useWindowDimensions();
  const { keyboardHeight } = useKeyboardHeight();
  const box = useRef<View>(null);
  const [spaceBelow, setSpaceBelow] = useState(0);
  const isLifted = !isInner && keyboardHeight > 0;
  const measure = () =>
    box.current?.measureInWindow((_x, y, _width, ownHeight) =>
      setSpaceBelow(Math.max(0, height - y - ownHeight)),
    );

  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the keyboard changes
  useLayoutEffect(() => {
    if (isLifted) measure();
  }, [keyboardHeight]);
  useEffect(() => {
    if (isInner || Platform.OS !== 'ios') return;
    const subscriptions = (['keyboardWillShow', 'keyboardWillHide'] as const).map((event) =>
      Keyboard.addListener(event, Keyboard.scheduleLayoutAnimation),
    );
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [isInner]);

  const paddingBottom = isLifted ? Math.max(0, keyboardHeight + distance - spaceBelow) : 0;
  return (
    <View
      {...view}
      onLayout={isLifted ? measure : undefined}
      ref={box}
      style={[style, isLifted && { paddingBottom }]}
    >
      <OnKeyboard value={isInner ? outer : paddingBottom > 0}>{children}</OnKeyboard>
    </View>
  );
}
