type Field =
  'wins' | 'losses' | 'ties' | 'fpts' | 'fpts_decimal' | 'waiver_position' | 'total_moves';

interface RosterWithRecord {
  settings?: Readonly<Partial<Record<Field, number>>> | null;
}

const MORE = -1;
const FEWER = 1;

/** The first field in which two teams differ decides which is ahead. */
const TIE_BREAKS: [Field, ahead: number][] = [
  ['wins', MORE],
  ['losses', FEWER],
  ['ties', MORE],
  ['fpts', MORE],
  ['fpts_decimal', MORE],
  ['waiver_position', FEWER],
  ['total_moves', FEWER],
];

function compareRosters(first: RosterWithRecord, second: RosterWithRecord): number {
  for (const [field, ahead] of TIE_BREAKS) {
    const difference = (first.settings?.[field] ?? 0) - (second.settings?.[field] ?? 0);
    if (difference) return difference * ahead;
  }
  return 0;
}

/** The leader first. */
export function sortRostersByLeagueStanding<Roster extends RosterWithRecord>(
  rosters: readonly Roster[] | null | undefined,
): Roster[] {
  return [...(rosters ?? [])].sort(compareRosters);
}
