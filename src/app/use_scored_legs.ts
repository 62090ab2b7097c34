import { useEffect, useRef, useState } from 'react';
import { createSelector } from 'reselect';
import { type RootState, useAppSelectorShallowEqual, useAppStore } from '@/core/store';
import { getMultipleMatchupLegs } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';

/** League → the last week that has been scored. */
const getScoredWeeks = createSelector(
  [({ league }: RootState) => league.leaguesMap],
  (leagues): Readonly<Record<string, number>> =>
    Object.fromEntries(
      Object.values(leagues).map(({ league_id: id, settings }) => [
        id,
        settings.last_scored_leg ?? 0,
      ]),
    ),
);

/**
 * A week may be scored while nobody listens. Its legs, held from when it was still played, are then
 * loaded anew; until they come, whoever shows them goes on.
 */
export function useScoredLegs(): void {
  const store = useAppStore();
  const scoredWeeks = useAppSelectorShallowEqual(getScoredWeeks);
  const known = useRef(scoredWeeks);
  const [outdated, setOutdated] = useState<[leagueId: string, weeks: number[]][]>([]);

  useEffect(() => {
    const before = known.current;
    known.current = scoredWeeks;
    const { matchupsInLeagueMap } = store.getState().league;
    const found = Object.entries(scoredWeeks).flatMap(([id, last]): typeof outdated => {
      const weeks = Object.keys(matchupsInLeagueMap[id] ?? {}).map(Number);
      const scored = weeks.filter((week) => week > (before[id] ?? last) && week <= last);
      return scored.length > 0 ? [[id, scored]] : [];
    });
    if (found.length > 0) setOutdated(found);
  }, [scoredWeeks, store]);

  useLoadWhenMissing(
    `scored legs ${JSON.stringify(outdated)}`,
    (dispatch) =>
      Promise.all(outdated.map(([id, weeks]) => dispatch(getMultipleMatchupLegs(id, weeks)))),
    outdated.length > 0,
  );
}
