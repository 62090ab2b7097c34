import { View } from 'react-native';
import { ShimmerPlaceholder } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { OutcomeTriangle } from '../../outcome_triangle';
import { useCardHeight } from './picks_player_card';

const ROWS = [0, 1, 2, 3, 4];
const BARS = [0, 1, 2, 3];

/** Stands for the cards while the lines load. */
export function PicksLinesPlaceholder({ top = 0 }: { top?: number }) {
  const styles = themed.useThemedStyles();
  return (
    <View accessibilityLabel="Loading" accessible style={[styles.grid, { paddingTop: top }]}>
      {ROWS.map((row) => (
        <View key={`placeholder-row-${row}`} style={styles.row}>
          {[false, true].map((isMirrored) => (
            <CardShape isMirrored={isMirrored} key={`placeholder-card-${row}-${isMirrored}`} />
          ))}
        </View>
      ))}
    </View>
  );
}

function CardShape({ isMirrored }: { isMirrored: boolean }) {
  const styles = themed.useThemedStyles();
  const { gray500 } = useAppTheme();
  const height = useCardHeight();
  const mirrored = isMirrored && styles.mirrored;
  const renderSide = (outcome: 'over' | 'under') => (
    <View style={styles.side}>
      <OutcomeTriangle color={gray500} outcome={outcome} />
      <AppText style={styles.dash}>-</AppText>
    </View>
  );
  return (
    <View style={[styles.card, { height }]}>
      <View style={[styles.header, mirrored]}>
        <ShimmerPlaceholder borderRadius={18} height={36} width={36} />
        <View style={[styles.names, isMirrored && styles.right]}>
          <ShimmerPlaceholder borderRadius={4} height={12} width={88} />
          <ShimmerPlaceholder borderRadius={4} height={10} width={64} />
        </View>
      </View>
      <View style={[styles.header, mirrored]}>
        {BARS.map((bar) => (
          <ShimmerPlaceholder borderRadius={6} height={20} key={bar} style={styles.bar} />
        ))}
      </View>
      <View style={styles.foot}>
        {renderSide('over')}
        {renderSide('under')}
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  grid: { gap: 8, paddingHorizontal: 12 },
  row: { flexDirection: 'row', gap: 8 },
  card: {
    flex: 1,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 46,
    paddingHorizontal: 10,
  },
  mirrored: { flexDirection: 'row-reverse' },
  names: { flex: 1, gap: 6 },
  right: { alignItems: 'flex-end' },
  bar: { flex: 1 },
  foot: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: 6,
    borderTopWidth: 2,
    borderColor: theme.backgroundBase,
  },
  side: {
    width: 56,
    height: 56,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: theme.backgroundDark,
  },
  dash: { ...Fonts.Styles.Body3Bold, color: theme.secondaryText },
}));
