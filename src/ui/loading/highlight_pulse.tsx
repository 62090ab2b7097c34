import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Pulse } from '../motion';
import { useGetTheme } from '../theme';

/** Rows that are new together don't breathe in step. */
const DELAYS = [0, 1000, 1500];
const pickDelay = () => DELAYS[Math.floor(Math.random() * DELAYS.length)];

/** Fills a row with a colour that comes and goes, to mark it as new. */
export function HighlightPulse(props: { backgroundColor?: string }) {
  const { selectedBackgroundColor2 } = useGetTheme();
  const { backgroundColor = selectedBackgroundColor2 } = props;
  const [delay] = useState(pickDelay);
  return (
    <Pulse
      delay={delay}
      duration={750}
      style={[styles.overlay, { backgroundColor }]}
      from={0}
      to={1}
    />
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
