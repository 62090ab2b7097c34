import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface PointsColumnProps {
  isRightAligned?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Opens the breakdown. Without it the column is no button, and may stand inside one. */
  onPress?: () => void;
  children: ReactNode;
}

/** Points over their projection. */
export function PointsColumn({ isRightAligned, style, onPress, children }: PointsColumnProps) {
  const styles = pointsStyles.useThemedStyles();
  const look = [styles.column, isRightAligned && styles.right, style];
  if (!onPress) return <View style={look}>{children}</View>;
  return (
    <Touchable
      accessibilityHint="Shows the score breakdown"
      activeOpacity={0.6}
      hitSlop={8}
      onPress={onPress}
      style={look}
    >
      {children}
    </Touchable>
  );
}

export const pointsStyles = createThemedStyleSheet((theme) => ({
  column: { alignItems: 'flex-start', justifyContent: 'center', minWidth: 24, minHeight: 24 },
  right: { alignItems: 'flex-end' },
  // Names keep their place when the points come in, and a hundred points still fit.
  fixed: { minWidth: 42 },
  points: { ...Fonts.Styles.Body2Bold, color: theme.primaryText, fontVariant: ['tabular-nums'] },
  projection: {
    ...Fonts.Styles.Caption1,
    color: theme.secondaryText,
    fontVariant: ['tabular-nums'],
  },
}));
