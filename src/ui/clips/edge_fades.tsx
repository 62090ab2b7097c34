import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { hexToRbgWithOpacity } from '@/utils/colors';

interface EdgeFadesProps {
  color: string;
  height: number;
  /** Leaves the top clear. */
  onlyBottom?: boolean;
}

/** Lets what lies beneath melt into the background at its container's top and bottom. */
export function EdgeFades({ color, height, onlyBottom }: EdgeFadesProps) {
  const clear = hexToRbgWithOpacity(color, 0);
  return (
    <>
      {!onlyBottom && (
        <LinearGradient colors={[color, clear]} style={[styles.fade, { top: 0, height }]} />
      )}
      <LinearGradient colors={[clear, color]} style={[styles.fade, { bottom: 0, height }]} />
    </>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
