/*
 * Keeps the chosen filter in its own state and looks up everything that depends on it in one
 * table. A press moves to the entry's `next` and then tells the parent, which is not called on
 * mount.
 */
import { useState } from 'react';
import { Icon } from '../icons';
import { useAppTheme } from '../theme';
import { Pill } from './pill';

export type FeedFilter = 'latest' | 'trending';

interface LatestTrendingToggleProps {
  initialFilter?: FeedFilter;
  onPressFilter?: (filter: FeedFilter) => void;
}

const SIZE = 32;

/**
 * `alpha` is a pair of hex digits appended to the theme's aqua: 26 is about 15% opacity, CC is
 * 80%. The colour must therefore be in six-digit hex form.
 */
const looks = {
  latest: { icon: 'time-outline', tint: 'aqua', alpha: '26', next: 'trending' },
  trending: { icon: 'flame', tint: 'backgroundWhite', alpha: 'CC', next: 'latest' },
} as const;

/** Flips a feed between the newest and the hottest first. */
export function LatestTrendingToggle({
  initialFilter = 'latest',
  onPressFilter,
}: LatestTrendingToggleProps) {
  const theme = useAppTheme();
  // `initialFilter` counts on the first render only; changing it later does not move the toggle.
  const [selectedFilter, setSelectedFilter] = useState(initialFilter);
  const { icon, tint, alpha, next } = looks[selectedFilter];
  return (
    <Pill
      accessibilityLabel={`Sort by ${next}`}
      height={SIZE}
      onPress={() => {
        setSelectedFilter(next);
        onPressFilter?.(next);
      }}
      style={{
        width: SIZE,
        borderWidth: 1,
        borderColor: theme.aqua,
        backgroundColor: theme.aqua + alpha,
      }}
    >
      <Icon color={theme[tint]} name={icon} size={18} />
    </Pill>
  );
}
