/*
 * Draws the sports as pills in a horizontal `ScrollView`, whose ref and layout events go to
 * `useCentredChoice` together with the key of the selected sport. A selected sport with league
 * groups shows the chosen group in place of its title, and pressing it opens the filter.
 */
import { ScrollView, StyleSheet } from 'react-native';
import {
  getDisplayNameForSportLeagueGroup,
  isSportWithLeagueGroups,
} from '@/constants/league_groups';
import { CENTRED_ROW, useCentredChoice } from '../../options';
import type { TabBarProps } from '../types';
import { TabList } from './bar_parts';
import { TabPill } from './tab_pill';

export interface SportTabBarWithFiltersProps extends TabBarProps {
  /** The league group chosen for a sport; without one, all are shown. */
  filters?: Partial<Record<string, string | null>>;
  openLeagueGroupFilterModal: (sport: string) => void;
}

/** The sports of the scores, as pills. A college sport, pressed again, asks for a conference. */
export function SportTabBarWithFilters(bar: SportTabBarWithFiltersProps) {
  const { navigationState, filters } = bar;
  const { routes, index } = navigationState;
  // Each key given here is the one its pill later reports its layout under. The selected one is
  // looked up by place in the array, whereas `isSelected` goes by `route.index`, so the two must
  // match. With no routes the key is undefined.
  const { row, onRowLayout, onChoiceLayout } = useCentredChoice(
    routes.map(({ key }) => key),
    routes[index]?.key,
  );

  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      onLayout={onRowLayout}
      ref={row}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
    >
      <TabList style={styles.list}>
        {routes.map((route) => {
          const { key: sport } = route;
          const isSelected = route.index === index;
          // True just for the selected tab, so the first press on a sport selects it and the next
          // one opens the modal.
          const hasChoice = isSelected && isSportWithLeagueGroups(sport);
          return (
            <TabPill
              activeOpacity={isSelected ? 0.8 : 1}
              bar={bar}
              choice={
                hasChoice ? getDisplayNameForSportLeagueGroup(sport, filters?.[sport]) : undefined
              }
              key={sport}
              onLayout={(event) => onChoiceLayout(sport, event)}
              onPress={() => {
                // `jumpTo` follows in either case, so it is also called for the tab that is
                // already selected.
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

/**
 * A `ScrollView` grows and shrinks by default; both are turned off to hold the row at 48.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, height: 48, marginBottom: 8 },
  list: { ...CENTRED_ROW, alignItems: 'center' },
  pill: { minWidth: 64, paddingHorizontal: 8 },
});
