/*
 * Turns a league's settings into a list of weeks, counted from 1, for the shared selector, and
 * reports the chosen week through onChangeWeek. It holds no state: the selected week comes from
 * the parent.
 */
import { KEYS, localize } from '@/core/localisation';
import type { League } from '@/state/league';
import { WeekSelector as KitWeekSelector } from '@/ui/weeks';

interface WeekSelectorProps {
  league: League;
  week: number;
  onChangeWeek: (week: number) => void;
}

/** Steps through the weeks that the league plays before its playoffs. */
export function WeekSelector({ league, week, onChangeWeek }: WeekSelectorProps) {
  const { leg = 1, playoff_week_start: playoffs = 0 } = league.settings;
  // With playoffs from week 15 the list has 14 weeks. In week 16 it grows to 16, so the current
  // and the selected week both have an item. Without a playoff start, those two alone set the
  // length.
  const items = Array.from({ length: Math.max(leg, week, playoffs - 1) }, (_, index) => ({
    value: index + 1,
    name: localize(KEYS.common.weekNumber, { week: index + 1 }),
  }));
  // The arrows give a position in the list, counted from 0, while onSelect gives the week itself:
  // position 4 is week 5.
  const showWeekAt = (position: number) => onChangeWeek(items[position].value);
  return (
    <KitWeekSelector
      currentWeekValue={leg}
      items={items}
      onNextPress={showWeekAt}
      onPrevPress={showWeekAt}
      onSelect={onChangeWeek}
      selectedValue={week}
      sport={league.sport}
      textSize={14}
    />
  );
}
