import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDidUpdateEffect } from '../hooks/use_did_update_effect';
import { PlayOnce } from '../motion';
import { useAppTheme } from '../theme';

const DURATION = 1200;
/** It starts and ends softly. */
const FADING = [0.3, 0.26, 0.15, 0.04, 0];

/** Lies over a row, and lights it up for a moment whenever what the row holds has changed. */
export function ChangeGlow({ of: held }: { of: string }) {
  const { mint } = useAppTheme();
  const [changes, setChanges] = useState(0);
  useDidUpdateEffect(() => setChanges((count) => count + 1), [held]);
  return (
    changes > 0 && (
      <PlayOnce
        duration={DURATION}
        key={changes}
        property="opacity"
        style={[styles.overlay, { backgroundColor: mint }]}
        values={FADING}
      />
    )
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
