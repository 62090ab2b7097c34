/*
 * Picks one of two fixed skeleton layouts by `minMode`, ten rows of 70 or six of 110, and tints it
 * with the theme's card background.
 */
import { SkeletonRows } from '@/ui/loading';
import { useAppTheme } from '@/ui/theme';

const COMPACT = { count: 10, rowStyle: { height: 70 }, lines: [[32, 12, [250, 40]]] } as const;

const FULL = {
  count: 6,
  rowStyle: { height: 110 },
  lines: [[32, 32, [150, 40], 'space', [56, 40]], [['100%', 38, 0]]],
} as const;

/** Where a list of players is on its way. */
export function PlayerListPlaceholder({ minMode }: { minMode?: boolean }) {
  return <SkeletonRows {...(minMode ? COMPACT : FULL)} color={useAppTheme().backgroundCard} />;
}
