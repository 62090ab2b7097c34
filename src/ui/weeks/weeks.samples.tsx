/*
 * Shows the week selector in several states, and a league's week picker behind an opener.
 * `Selector` plays the owner that the component needs: it keeps the week in state and passes it
 * back after each step or choice.
 */
import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import type { Samples } from '../samples';
import { type Opened, Opener } from '../sheets/sample_opener';
import { SelectWeekModal, WeekSelector, type WeekSelectorProps } from '.';

const items = Array.from({ length: 18 }, (_, index) => ({
  value: index + 1,
  name: `Week ${index + 1}`,
  short: `Wk ${index + 1}`,
}));

function Selector(props: WeekSelectorProps<number>) {
  const [week, setWeek] = useState(props.selectedValue ?? 9);
  // Arrows give positions from 0 and the weeks count from 1: a step on from week 9 reports
  // position 9, which is week 10.
  const showWeekAt = (position: number) => setWeek(position + 1);
  // The spread comes first, so a sample can't override the list, the handlers or the current week.
  return (
    <WeekSelector
      {...props}
      currentWeekValue={9}
      items={items}
      onNextPress={showWeekAt}
      onPrevPress={showWeekAt}
      onSelect={setWeek}
      selectedValue={week}
    />
  );
}

/**
 * Takes the first league in the store. A choice only closes the sheet, so week 12 is selected
 * again at the next opening.
 */
function LeagueWeeks({ isVisible, onClose }: Opened) {
  const leagueId = useAppSelector((state) => Object.keys(state.league.leaguesMap)[0]);
  return (
    isVisible && (
      <SelectWeekModal leagueId={leagueId} onClose={onClose} onSelect={onClose} selected={12} />
    )
  );
}

export const samples: Samples = {
  'Basketball, with dates': () => <Selector showDownArrow sport="nba" />,
  'First week': () => <Selector selectedValue={1} />,
  Loading: () => <Selector loading />,
  Minimal: () => <Selector isMinimal showDownArrow />,
  "A league's weeks, without its playoffs": () => <Opener sheet={LeagueWeeks} text="League" />,
};
