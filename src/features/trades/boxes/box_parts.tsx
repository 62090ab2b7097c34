import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/ui/icons';
import { Center, Row } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { useManager } from '../manager';
import { TradeText } from '../trade_text';

export const BOX_HEIGHT = 64;
export const BOX_GAP = 4;

/** What every box of a column has in common. */
export const boxStyles = StyleSheet.create({
  box: { minHeight: BOX_HEIGHT, borderRadius: 8, borderWidth: 1, overflow: 'hidden' },
  texts: { flexGrow: 1, paddingHorizontal: 6, paddingTop: 5, paddingBottom: 2 },
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 30,
    height: 28,
    padding: 5,
    alignItems: 'flex-end',
  },
});

interface SelectionMarkProps {
  isSelected: boolean;
  size: number;
  /** Of the empty ring, where mint would not show. */
  ringColor?: string;
}

export function SelectionMark({ isSelected, size, ringColor }: SelectionMarkProps) {
  const { mint, dark } = useAppTheme();
  const borderColor = (!isSelected && ringColor) || mint;
  const circle = { width: size, height: size, borderRadius: size / 2, borderColor };
  return (
    <Center style={[styles.mark, circle, isSelected && { backgroundColor: mint }]}>
      {isSelected && <Icon color={dark} name="checkmark" size={size - 6} />}
    </Center>
  );
}

/** A strip along the foot of a box. */
export function Band({
  color,
  style,
  children,
}: {
  color: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  return <View style={[styles.band, { backgroundColor: color }, style]}>{children}</View>;
}

const ARROWS = { from: 'arrow-back', to: 'arrow-forward' } satisfies Record<string, IconName>;

interface RouteBandProps {
  leagueId: string;
  way: keyof typeof ARROWS;
  /** The team at the other end; none for a player who is dropped to make room. */
  rosterId: number | undefined;
}

/** Where something in a trade comes from, or goes to. */
export function RouteBand({ leagueId, way, rosterId }: RouteBandProps) {
  const { name } = useManager(leagueId, rosterId);
  return (
    <Band color="#465269">
      <Row style={styles.route}>
        <Icon color={useAppTheme().white} name={ARROWS[way]} size={10} />
        <TradeText look="note" style={styles.name}>
          {rosterId === undefined ? 'dropped' : `${way} ${name}`}
        </TradeText>
      </Row>
    </Band>
  );
}

const styles = StyleSheet.create({
  mark: { borderWidth: 2 },
  band: { minHeight: 16, justifyContent: 'center', paddingHorizontal: 6 },
  route: { justifyContent: 'flex-end', gap: 3 },
  name: { flexShrink: 1 },
});
