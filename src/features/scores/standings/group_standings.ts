/*
 * Ranks standings by winning share, then by point difference, and deals the ranked rows into named
 * groups.
 */
import type { Team } from '@/core/services';
import type { TeamStanding } from '@/state/score';
import type { ById } from '@/utils/records';

export type StandingsGrouping = 'division' | 'conference' | 'league';

interface StandingsGroup<Row> {
  name: string;
  rows: Row[];
}

/** How many of its games a team has won; a tie is half a win. */
export function getWinningShare({ w, l, t = 0 }: TeamStanding): number {
  // For 10 wins, 6 losses and a tie this gives 10.5 / 17, about .618. Without a game it gives 0,
  // as NaN would upset the sorting.
  const played = w + l + t;
  return played ? (w + t / 2) / played : 0;
}

export const getPointDifference = ({ points_for = 0, points_against = 0 }: TeamStanding) =>
  points_for - points_against;

/** The table by divisions, by conferences or as one, the best first. */
export function groupStandings<Row extends TeamStanding>(
  standings: readonly Row[],
  teams: ById<Team>,
  grouping: StandingsGrouping,
  leagueName: string,
): StandingsGroup<Row>[] {
  const nameGroup = ({ name = '', team = name }: Row) => {
    const { conference = '', division = '' } = teams[team]?.metadata ?? {};
    if (grouping === 'league') return leagueName;
    return grouping === 'conference' ? conference : `${conference} ${division}`.trim();
  };
  const groups = new Map<string, Row[]>();
  // Copied first, because `sort` works in place and the rows belong to the caller.
  const ordered = [...standings].sort(
    (first, second) =>
      getWinningShare(second) - getWinningShare(first) ||
      getPointDifference(second) - getPointDifference(first),
  );
  // Rows are dealt out in ranked order, so each group is ranked without sorting again.
  for (const row of ordered) {
    const name = nameGroup(row);
    groups.set(name, [...(groups.get(name) ?? []), row]);
  }
  // Groups go by name; as map keys no two are equal, so the comparison needs no 0.
  return [...groups]
    .map(([name, rows]) => ({ name, rows }))
    .sort((first, second) => (first.name < second.name ? -1 : 1));
}
