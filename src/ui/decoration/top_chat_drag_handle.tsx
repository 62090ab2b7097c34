/*
 * Draws a short bar on a faint shade that deepens downwards. It is positioned absolutely without
 * offsets, so the parent's alignment decides where it stands, and it lets touches through to
 * whatever lies beneath.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { createThemedStyleSheet, useAppTheme } from '../theme';

/** The grab bar at the top edge of the sliding chat. */
export function TopChatDragHandle() {
  const styles = themed.useThemedStyles();
  const shade = hexToRbgWithOpacity(useAppTheme().backgroundDark, 0.3);
  return (
    <LinearGradient colors={['transparent', shade]} style={styles.area}>
      <View style={styles.bar} />
    </LinearGradient>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  area: { position: 'absolute', zIndex: 1, pointerEvents: 'none' },
  bar: { width: 48, height: 4, marginTop: 8, borderRadius: 4, backgroundColor: theme.gray300 },
}));
