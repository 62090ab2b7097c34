import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { usePulse } from '../motion';
import { useGetTheme } from '../theme';

/** Rows that are new together don't breathe in step. */
const DELAYS = [0, 1000, 1500];
const pickDelay = () => DELAYS[Math.floor(Math.random() * DELAYS.length)];

/** Fills a row with a colour that comes and goes, to mark it as new. */
export function HighlightPulse(props: { backgroundColor?: string }) {
  const theme = useGetTheme();
  const { backgroundColor = theme.selectedBackgroundColor2 } = props;
  const [delay] = useState(pickDelay);
  const opacity = usePulse(750, delay);
  return <Animated.View style={[styles.overlay, { backgroundColor, opacity }]} />;
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
