import { Animated, View } from 'react-native';
import { createThemedStyleSheet } from '@/ui/theme';
import { PAGE_MARGIN } from '../trade_page';
import { ColumnHead, type PartnerChoice } from './column_head';

export const COLUMN_GAP = 8;

interface TradeCenterStickyHeaderProps {
  leagueId: string;
  rosterIds: readonly number[];
  columnWidth: number;
  scrollX: Animated.Value;
  scrollY: Animated.Value;
  getPartnerChoice?: (rosterId: number) => PartnerChoice;
}

/** Slides in when the columns' heads have scrolled away. It repeats them, so it is not read out. */
export function TradeCenterStickyHeader({
  leagueId,
  rosterIds,
  ...props
}: TradeCenterStickyHeaderProps) {
  const styles = themed.useThemedStyles();
  const translateY = props.scrollY.interpolate({
    inputRange: [0, 150, 180],
    outputRange: [-100, -50, 0],
    extrapolate: 'clamp',
  });
  const translateX = Animated.multiply(props.scrollX, -1);
  return (
    <Animated.View aria-hidden style={[styles.header, { transform: [{ translateY }] }]}>
      <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
        {rosterIds.map((rosterId) => (
          <View key={rosterId} style={{ width: props.columnWidth }}>
            <ColumnHead
              leagueId={leagueId}
              rosterId={rosterId}
              {...props.getPartnerChoice?.(rosterId)}
              tabIndex={-1}
            />
          </View>
        ))}
      </Animated.View>
    </Animated.View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    // The row is as wide as its heads, so that those beyond the edge take presses too.
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: theme.backgroundCard,
    backgroundColor: theme.backgroundBase,
  },
  row: { flexDirection: 'row', gap: COLUMN_GAP, paddingHorizontal: PAGE_MARGIN },
}));
