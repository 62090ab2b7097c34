/*
 * Merges the tables of several seasons into one sorted list. Each table is an argument of its own
 * to the memoized function, so the same array comes back until the store replaces one of them.
 */
import { weakMapMemoize } from 'reselect';
import type { RootState } from '@/core/store';
import type { TeamStanding } from '../types';

const combine = weakMapMemoize((...tables: (readonly TeamStanding[] | undefined)[]) => {
  const rows = new Map<string, TeamStanding>();
  for (const { name, team = name, w, l } of tables.flatMap((table) => table ?? [])) {
    if (!team) continue;
    const held = rows.get(team);
    // A team at 10-7 in one season and 12-5 in the next ends at 22-12. A new row is built, so the
    // store's own rows stay as they are.
    rows.set(team, { team, name: team, w: w + (held?.w ?? 0), l: l + (held?.l ?? 0) });
  }
  return [...rows.values()].sort((first, second) => second.w - first.w || first.l - second.l);
});

/** A row for each team, with the seasons added up: most wins first, then fewest losses. */
export const getSortedAndCombinedTeamStandings = (
  { score }: RootState,
  sport: string,
  seasons: readonly string[],
) => combine(...seasons.map((season) => score.teamStandings[sport]?.[season]));
