import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import {
  getDisplayNameForSportLeagueGroup,
  isSportWithLeagueGroups,
} from '@/constants/league_groups';
import type { TabBarProps } from '../types';
import { TabList } from './bar_parts';
import { TabPill } from './tab_pill';

export interface SportTabBarWithFiltersProps extends TabBarProps {
  /** The league group chosen for a sport; without one, all are shown. */
  filters?: Partial<Record<string, string | null>>;
  openLeagueGroupFilterModal: (sport: string) => void;
}

const GAP = 8;
const SIDE = 12;
/** Lets the selected pill take its new width first. */
const CENTRING_DELAY = 100;

/** The sports of the scores, as pills. A college sport, pressed again, asks for a conference. */
export function SportTabBarWithFilters(bar: SportTabBarWithFiltersProps) {
  const { navigationState, filters, layout } = bar;
  const { routes, index } = navigationState;
  const list = useRef<ScrollView>(null);
  const widths = useRef(new Map<string, number>());

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new filter gives its pill a new width
  useEffect(() => {
    const timer = setTimeout(() => {
      const sizes = routes.map(({ key }) => widths.current.get(key) ?? 0);
      const start = sizes.slice(0, index).reduce((sum, width) => sum + width + GAP, SIDE);
      list.current?.scrollTo({ x: Math.max(start + (sizes[index] - layout.width) / 2, 0) });
    }, CENTRING_DELAY);
    return () => clearTimeout(timer);
  }, [index, layout.width, filters]);

  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      ref={list}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
    >
      <TabList style={styles.list}>
        {routes.map((route) => {
          const { key: sport } = route;
          const isSelected = route.index === index;
          const hasChoice = isSelected && isSportWithLeagueGroups(sport);
          return (
            <TabPill
              activeOpacity={isSelected ? 0.8 : 1}
              bar={bar}
              choice={
                hasChoice ? getDisplayNameForSportLeagueGroup(sport, filters?.[sport]) : undefined
              }
              key={sport}
              onLayout={({ nativeEvent }) => widths.current.set(sport, nativeEvent.layout.width)}
              onPress={() => {
                if (hasChoice) bar.openLeagueGroupFilterModal(sport);
                bar.jumpTo(sport);
              }}
              route={route}
              style={styles.pill}
            />
          );
        })}
      </TabList>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, height: 48, marginBottom: 8 },
  list: { alignItems: 'center', gap: GAP, paddingHorizontal: SIDE },
  pill: { minWidth: 64, paddingHorizontal: 8 },
});
