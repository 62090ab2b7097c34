/*
 * Draws five placeholder cards in one column, or in two equal columns for a matchup, with the
 * second column mirrored.
 */
import { View } from 'react-native';
import { SkeletonRows, type SkeletonShape } from '@/ui/loading';
import { createThemedStyleSheet } from '@/ui/theme';

/**
 * Shared by both sides, so that their bars can't drift apart.
 */
const NAME: SkeletonShape = {
  bars: [
    [60, 10],
    [90, 10],
  ],
};
const LEFT = [[40, NAME]] as const;
/**
 * The reverse of LEFT: the space comes first and pushes the name and the 40 to the outer edge.
 */
const RIGHT = [['space', NAME, 40]] as const;

/** The shapes of the starters' cards, of one team or of two that meet. */
export function LolCardsLoading({ isMatchup }: { isMatchup?: boolean }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.sides}>
      {(isMatchup ? [LEFT, RIGHT] : [LEFT]).map((lines, side) => (
        <SkeletonRows
          count={5}
          key={side}
          lines={lines}
          rowStyle={styles.card}
          style={styles.side}
        />
      ))}
    </View>
  );
}

/**
 * The fixed height keeps a card's size independent of the bars in it.
 */
const themed = createThemedStyleSheet((theme) => ({
  sides: { flexDirection: 'row', gap: 8 },
  side: { flex: 1, minWidth: 0, gap: 12 },
  card: {
    height: 60,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
}));
