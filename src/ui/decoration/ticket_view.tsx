/*
 * Draws a bordered card and lays small circles over its corners in the colour of the surroundings,
 * so the notches are painted rather than cut out. The type picks the edges that get them: two
 * circles for an end part, four for the middle.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useAppTheme } from '../theme';

interface TicketViewProps extends ViewProps {
  /** Which part of the ticket it is. */
  type?: 'top' | 'middle' | 'bottom' | 'none';
  backgroundColor?: string;
  /** Of what lies behind it, which shows in the notches. */
  parentBackgroundColor?: string;
  borderColor?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

const NOTCHED_EDGES: Record<NonNullable<TicketViewProps['type']>, readonly ('top' | 'bottom')[]> = {
  top: ['bottom'],
  middle: ['top', 'bottom'],
  bottom: ['top'],
  none: [],
};
/**
 * A circle 24 wide placed 14 outside has its centre 2 beyond both edges, so 10 of it reach inward.
 * The ticket's hidden overflow cuts off the rest.
 */
const BEYOND = -14;

/** A card with notched corners: stacked, such cards look like the parts of one ticket. */
export function TicketView({
  type = 'none',
  backgroundColor,
  parentBackgroundColor,
  borderColor = 'transparent',
  contentContainerStyle,
  style,
  children,
  ...view
}: TicketViewProps) {
  const { backgroundDark } = useAppTheme();
  const edges = NOTCHED_EDGES[type];
  // These colours come after the content container's style and win over it; that style is for
  // things such as padding.
  const card = { backgroundColor: backgroundColor ?? backgroundDark, borderColor };
  const notch = { backgroundColor: parentBackgroundColor ?? backgroundDark, borderColor };

  return (
    <View style={[styles.ticket, edges.includes('top') && styles.tornOff, style]} {...view}>
      <View style={[contentContainerStyle, styles.card, card]}>{children}</View>
      {edges.flatMap((edge) =>
        ['left', 'right'].map((side) => (
          <View
            key={edge + side}
            style={[styles.notch, notch, { [edge]: BEYOND, [side]: BEYOND }]}
          />
        )),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ticket: { overflow: 'hidden' },
  tornOff: { marginTop: 4 },
  card: { borderRadius: 12, borderWidth: 1 },
  notch: { position: 'absolute', width: 24, height: 24, borderRadius: 12, borderWidth: 1 },
});
