import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { HAS_NATIVE_DRIVER } from '../native_driver';
import { Colors, Fonts } from '../theme';
import { AppText } from './app_text';

interface BounceInTextProps extends Omit<TextProps, 'style'> {
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
}

const FIRST_BOUNCE = 200;
const LATER_BOUNCES = 800;

/** The path of a bounce: far too small, too large, and nearer to full size at each swing. */
const bounce = {
  inputRange: [0, 0.2, 0.4, 0.6, 0.8, 1],
  outputRange: [0.3, 1.1, 0.9, 1.03, 0.97, 1],
};
const fadeIn = { inputRange: [0, 0.6, 1], outputRange: [0, 1, 1] };

/** A label that bounces in, and again whenever its content changes. */
export function BounceInText({ children, style, ...props }: BounceInTextProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const duration = useRef(FIRST_BOUNCE);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new content starts the next bounce
  useEffect(() => {
    progress.setValue(0);
    Animated.timing(progress, {
      toValue: 1,
      duration: duration.current,
      useNativeDriver: HAS_NATIVE_DRIVER,
    }).start();
    duration.current = LATER_BOUNCES;
  }, [children, progress]);

  const transform = [{ scale: progress.interpolate(bounce) }];
  return (
    <Animated.View style={{ opacity: progress.interpolate(fadeIn), transform }}>
      <AppText {...props} inheritStyles style={[styles.text, style]}>
        {children}
      </AppText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  text: {
    fontFamily: Fonts.INTER_REGULAR,
    fontSize: 15,
    color: Colors.PRIMARY_TEXT,
    backgroundColor: 'transparent',
  },
});
