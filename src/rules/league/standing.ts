type Field =
  | 'wins'
  | 'losses'
  | 'ties'
  | 'fpts'
  | 'fpts_decimal'
  | 'fpts_against'
  | 'fpts_against_decimal'
  | 'waiver_position'
  | 'total_moves';

interface RosterWithRecord {
  settings?: Readonly<Partial<Record<Field, number>>> | null;
}

const MORE = -1;
const FEWER = 1;

type TieBreak = [Field, ahead: number, whenMissing?: number];

const RECORD: TieBreak[] = [
  ['wins', MORE],
  ['losses', FEWER],
  ['ties', MORE],
  ['fpts', MORE],
  ['fpts_decimal', MORE],
];
const HARDER_SCHEDULE: TieBreak[] = [
  ['fpts_against', MORE],
  ['fpts_against_decimal', MORE],
];
const MOVES: TieBreak[] = [
  ['waiver_position', FEWER],
  // What isn't known of one team decides nothing.
  ['total_moves', FEWER, Number.NaN],
];

/** The leader first: the first field in which two teams differ decides which is ahead. */
const sortBy =
  (tieBreaks: TieBreak[]) =>
  <Roster extends RosterWithRecord>(rosters: readonly Roster[] | null | undefined): Roster[] =>
    [...(rosters ?? [])].sort((first, second) => {
      for (const [field, ahead, whenMissing = 0] of tieBreaks) {
        const read = ({ settings }: RosterWithRecord) => settings?.[field] ?? whenMissing;
        const difference = read(first) - read(second);
        if (difference) return difference * ahead;
      }
      return 0;
    });

export const sortRostersByLeagueStanding = sortBy([...RECORD, ...MOVES]);

/** The league's table, in which the points against count as well. */
export const sortRostersForStandings = sortBy([...RECORD, ...HARDER_SCHEDULE, ...MOVES]);
