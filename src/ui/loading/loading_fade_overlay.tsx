import { StyleSheet, type ViewProps } from 'react-native';
import { FadeContainer } from '../motion';

/** Lies over its parent while something loads, as often as that happens, and takes no touches. */
export function LoadingFadeOverlay({
  loading = true,
  style,
  ...view
}: ViewProps & { loading?: boolean }) {
  return <FadeContainer duration={250} show={loading} style={[styles.overlay, style]} {...view} />;
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
