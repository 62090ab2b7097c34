/*
 * Counts the changes of a string and shows a coloured layer for each, which fades from 0.3 to
 * nothing.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useDidUpdateEffect } from '../hooks/use_did_update_effect';
import { HAS_NATIVE_DRIVER } from '../native_driver';
import { useAppTheme } from '../theme';

const DURATION = 1200;

/** Lies over a row, and lights it up for a moment whenever what the row holds has changed. */
export function ChangeGlow({ of: held }: { of: string }) {
  const [changes, setChanges] = useState(0);
  useDidUpdateEffect(() => setChanges((count) => count + 1), [held]);
  // The count as key mounts a new Glow for each change, so a second change during a fade starts
  // again at full strength. At 0 nothing is drawn.
  return changes > 0 && <Glow key={changes} />;
}

function Glow() {
  const { mint } = useAppTheme();
  const [opacity] = useState(() => new Animated.Value(0.3));
  useEffect(() => {
    // `isInteraction: false` keeps the fade from delaying work that waits for interactions to end.
    const fading = Animated.timing(opacity, {
      toValue: 0,
      duration: DURATION,
      useNativeDriver: HAS_NATIVE_DRIVER,
      isInteraction: false,
    });
    fading.start();
    // Ends a fade that is cut short by the next change or by the row going away.
    return () => fading.stop();
  }, [opacity]);
  return <Animated.View style={[styles.overlay, { backgroundColor: mint, opacity }]} />;
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
