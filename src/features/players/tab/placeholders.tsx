import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { ShimmerPlaceholder, SkeletonRows, type SkeletonShape } from '@/ui/loading';
import { useTextScale } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';
import { TRENDING_ROW_HEIGHT } from '../trending/trending_player_row';

interface PlaceholderRowsProps {
  count: number;
  /**
   * The height at a text scale of 1: a 60 becomes 90 at a scale of 1.5.
   */
  height: number;
  top?: number;
  hasButton?: boolean;
  end?: readonly SkeletonShape[];
}

const NAME: SkeletonShape = {
  bars: [
    [80, 10],
    [130, 10],
  ],
};

/** Rows of a button, a photo where there is room for one, and a name. */
export function PlaceholderRows({
  count,
  height,
  top,
  hasButton = true,
  end = [],
}: PlaceholderRowsProps) {
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // One circle of 32 for the button and one for the photo: two on a large screen, one on a small
  // screen, and none there without the button.
  const circles = [hasButton, !isSmallScreen].filter(Boolean).map(() => 32);
  return (
    <SkeletonRows
      color={useAppTheme().backgroundCard}
      count={count}
      lines={[[...circles, NAME, ...end]]}
      rowStyle={{ height: height * useTextScale() }}
      style={{ paddingTop: top }}
    />
  );
}

export const PlayerSearchPlaceholder = () => (
  <PlaceholderRows count={12} end={['space', 32]} height={68} top={8} />
);

export const TrendingPlayerListPlaceholder = () => (
  <PlaceholderRows count={8} height={TRENDING_ROW_HEIGHT} top={48} />
);

export const WatchPlayerListPlaceholder = () => <PlaceholderRows count={10} height={60} top={12} />;

/** Stands for the whole tab until it is built. */
export function PlayersPlaceholderTab() {
  const color = useAppTheme().backgroundCard;
  return (
    <View style={styles.tab}>
      <ShimmerPlaceholder borderRadius={16} color={color} height={72} style={styles.bar} />
      <TrendingPlayerListPlaceholder />
    </View>
  );
}

/**
 * Rows that reach beyond the tab's edge are cut off.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, paddingTop: 16, overflow: 'hidden' },
  bar: { marginHorizontal: 8 },
});
