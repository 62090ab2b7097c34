import type { ReactNode } from 'react';
import { View } from 'react-native';
import { POSITION_TEXT_MAP } from '@/constants/position_labels';
import { Row } from '@/ui/layout';
import { getColorForPosition } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';

export const getSlotTitle = (sport: string, slot: string) =>
  POSITION_TEXT_MAP[sport]?.[slot] ?? getTextForPosition(slot.replace('_', ' '));

interface SlotRowProps {
  sport: string;
  /** Of a roster, such as "SUPER_FLEX", or a position. */
  slot: string;
  children: ReactNode;
}

/** A kind of roster spot, and what is said or asked of it. */
export function SlotRow({ sport, slot, children }: SlotRowProps) {
  const styles = themed.useThemedStyles();
  const { gray300 } = useAppTheme();
  // The dark colour of the shared slots is for light grounds.
  const backgroundColor = slot.includes('FLEX')
    ? gray300
    : getColorForPosition(slot.replace('_', ' '));
  return (
    <Row style={styles.row}>
      <View style={[styles.dot, { backgroundColor }]} />
      <AppText style={styles.name}>{getSlotTitle(sport, slot)}</AppText>
      {children}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 12, minHeight: 48, paddingVertical: 4, paddingLeft: 16, paddingRight: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
}));
