import { useState } from 'react';
import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import { useAppDispatch } from '@/core/store';
import {
  getAllMatchupLegsForCommishEdit,
  getMatchupLegs,
  type League,
  type Matchup,
  updateOpponents,
} from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Roster id → the matchup that it is in. */
type Opponents = Readonly<Record<string, number | null | undefined>>;

/** The weeks of the regular season that haven't been scored. */
function listOpenWeeks({ sport, settings }: League): number[] {
  const playoffs = settings.playoff_week_start || (getFantasyNumWeeksForSport(sport) ?? 0) + 1;
  const first = (settings.last_scored_leg ?? 0) + 1;
  return Array.from({ length: Math.max(0, playoffs - first) }, (_, index) => first + index);
}

const getOpponents = (legs: readonly Matchup[] = []): Opponents =>
  Object.fromEntries(legs.map(({ roster_id, matchup_id }) => [roster_id, matchup_id]));

/** Those who share a matchup play each other; whoever is alone in his has a bye. */
export function pairOpponents(opponents: Opponents): number[][] {
  const pairs = new Map<unknown, number[]>();
  for (const [rosterId, matchupId] of Object.entries(opponents)) {
    const key = matchupId || `bye ${rosterId}`;
    pairs.set(key, [...(pairs.get(key) ?? []), Number(rosterId)]);
  }
  return [...pairs.values()];
}

/** The weeks of a league that can still be paired anew, with a form's changes over them. */
export function useScheduleEdits(league: League) {
  const { league_id: leagueId } = league;
  const dispatch = useAppDispatch();
  const weeks = listOpenWeeks(league);
  const { result, loading, hasFailed, retry } = useLoadWhenMissing(
    `schedule/${leagueId}/${weeks}`,
    () => dispatch(getAllMatchupLegsForCommishEdit(leagueId, weeks)),
    weeks.length > 0,
  );
  const matchups = result && !result.errors ? result.matchups : {};
  /** Week → the teams that have changed places. */
  const [edits, setEdits] = useState<Readonly<Record<number, Opponents>>>({});
  const readWeek = (week: number): Opponents => ({
    ...getOpponents(matchups[week]),
    ...edits[week],
  });
  const reread = (changed: readonly number[]) =>
    Promise.all(changed.map((week) => dispatch(getMatchupLegs(leagueId, week, true))));

  const swap = (week: number, rosterId: number, other: number) => {
    const opponents = readWeek(week);
    const swapped = { [rosterId]: opponents[other], [other]: opponents[rosterId] };
    setEdits({ ...edits, [week]: { ...edits[week], ...swapped } });
  };

  const save = async () => {
    const changed = Object.keys(edits).map(Number);
    const answers = await Promise.all(
      changed.map((week) => {
        const teams = Object.entries(edits[week]);
        const rosterIds = teams.map(([rosterId]) => Number(rosterId));
        const matchupIds = teams.map(([, matchupId]) => matchupId ?? 0);
        return dispatch(updateOpponents(leagueId, week, week, rosterIds, matchupIds));
      }),
    );
    await reread(changed);
    return answers.find(({ errors }) => errors);
  };

  /** After the server has drawn all weeks anew. */
  const reload = () => {
    setEdits({});
    retry();
    return reread(weeks);
  };

  const isChanged = Object.keys(edits).length > 0;
  return { weeks, readWeek, swap, isChanged, save, reload, loading, hasFailed, retry };
}
