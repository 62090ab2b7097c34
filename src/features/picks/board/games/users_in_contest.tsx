/*
 * Draws a small pill with the number of picks made in a game, and nothing at all while that number
 * is zero or not in the store.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * Cuts off instead of rounding, so the pill never claims more than there are: 999 stays "999",
 * 1000 gives "1.0K", and 1999 becomes 19 hundreds, "1.9K".
 */
const formatCount = (count: number) =>
  count >= 1000 ? `${(Math.floor(count / 100) / 10).toFixed(1)}K` : String(count);

/** How many have picked in a game; it lies over the edge of the game's tile. */
export function TavolenUsersInContest({ gameId }: { gameId: string }) {
  const { white } = useAppTheme();
  const styles = themed.useThemedStyles();
  const count = useAppSelector(({ dfs }) => dfs.pickTotalsByGameId[gameId]?.total_picks ?? 0);
  if (count === 0) return null;
  return (
    <View style={styles.pill}>
      <Icon color={white} name="people" size={10} />
      <AppText allowFontScaling={false} style={styles.count}>
        {formatCount(count)}
      </AppText>
    </View>
  );
}

/**
 * With a height of 18 and a `bottom` of -9, half of the pill hangs below the tile.
 */
const themed = createThemedStyleSheet((theme) => ({
  pill: {
    position: 'absolute',
    left: 6,
    bottom: -9,
    width: 54,
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderWidth: 1.5,
    borderRadius: 10,
    borderColor: '#030616',
    backgroundColor: '#283044',
  },
  count: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, color: theme.white },
}));
