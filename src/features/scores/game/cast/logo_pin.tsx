/*
 * Draws a pin that holds a logo above a given place, and fades it out once its work is done.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { Path, Svg } from '@/ui/svg';
import { createThemedStyleSheet } from '@/ui/theme';

/**
 * From the place up to the pin's upper edge. The pin is 32 high, so its point ends 8.5 above the
 * place.
 */
const ABOVE = 40.5;
const FADE = 250;

interface LogoPinProps {
  /** What it points at. */
  x: number;
  y: number;
  color: string;
  /** It fades out once its work is done. */
  isDone: boolean;
  children: ReactNode;
}

/** A team's logo in a pin, above a place on the field. */
export function LogoPin({ x, y, color, isDone, children }: LogoPinProps) {
  const styles = themed.useThemedStyles();
  // Nothing raises the opacity again: if isDone goes back to false, a running fade merely stops
  // where it is. A pin that has faded out needs a new mount to show again.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isDone) return;
    const fading = Animated.timing(opacity, {
      toValue: 0,
      duration: FADE,
      useNativeDriver: HAS_NATIVE_DRIVER,
      isInteraction: false,
    });
    fading.start();
    return () => fading.stop();
  }, [isDone, opacity]);
  return (
    <Animated.View style={[styles.pin, { left: x - 12, top: y - ABOVE, opacity }]}>
      <View style={styles.shape}>
        <Svg height={32} viewBox="0 0 24 32" width={24}>
          <Path d="M12 32 4.5 21a12 12 0 1 1 15 0Z" fill={color} />
        </Svg>
      </View>
      <View style={styles.logo}>{children}</View>
    </Animated.View>
  );
}

/**
 * The logo's 20 and its margin of 2 on either side add up to the pin's width of 24.
 */
const themed = createThemedStyleSheet((theme) => ({
  pin: { position: 'absolute', width: 24, height: 32 },
  shape: { position: 'absolute' },
  logo: {
    width: 20,
    height: 20,
    margin: 2,
    borderRadius: 10,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundDark,
  },
}));
