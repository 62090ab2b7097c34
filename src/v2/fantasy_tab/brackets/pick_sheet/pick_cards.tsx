import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BarePressable } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';

/** How much of a card's neighbours shows at either side. */
export const CARD_PEEK = 30;

interface PickWindowProps {
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The whole window, over a bracket, for the cards on which it is picked. A press beside them closes it. */
export function PickWindow({ onClose, style, children }: PickWindowProps) {
  const { height } = useAppWindowDimensions();
  return (
    <View style={[{ height }, style]}>
      {/* Like the dimmed screen beneath, which it covers. */}
      <BarePressable
        accessible={false}
        onPress={onClose}
        style={[StyleSheet.absoluteFill, layout.outside]}
        tabIndex={-1}
        testID="beside the cards"
      />
      {children}
    </View>
  );
}

/** The frame of one card. */
export function PickCard({ children }: { children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.page}>
      <View style={styles.grip} />
      <View style={styles.card}>{children}</View>
    </View>
  );
}

const layout = StyleSheet.create({ outside: { cursor: 'auto' } });

const themed = createThemedStyleSheet((theme) => ({
  page: { flex: 1, paddingHorizontal: 4 },
  grip: {
    alignSelf: 'center',
    width: 64,
    height: 6,
    marginBottom: 6,
    borderRadius: 3,
    backgroundColor: theme.secondaryText,
  },
  card: { flex: 1, borderRadius: 20, overflow: 'hidden', backgroundColor: theme.backgroundDark },
}));
