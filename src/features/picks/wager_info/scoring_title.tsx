/*
 * Holds what the scoring tables share: their props, the translucent tint of their bands, and the
 * title with its icon.
 */
import { type ColorValue, StyleSheet, View, type ViewProps } from 'react-native';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';

/**
 * Being view props too, they let a caller style the table's outer view.
 */
export interface FantasyScoringTableProps extends ViewProps {
  sport: string;
  textColor?: ColorValue;
}

/** Bands and columns stand out from whatever lies below them. */
export const faint = 'rgba(255, 255, 255, 0.08)';

/**
 * The size is the icon's alone; the baseball table asks for 16, and the text stays the same.
 */
export const ScoringTitle = ({ color, size = 20 }: { color?: ColorValue; size?: number }) => (
  <View style={styles.title}>
    <Icon color={color} name="calculator-outline" size={size} />
    <AppText color={color} role="heading" style={styles.titleText}>
      SCORING RULES
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 12,
  },
  titleText: { ...Fonts.Styles.Menu, textAlign: 'center' },
});
