import { round } from '@/utils/numbers';

type Stats = Readonly<Partial<Record<string, number>>>;

interface Measure {
  label: string;
  read: (stats: Stats) => number;
  /** The value at which its bar is full. */
  full: number;
  isLowerBetter?: true;
  format?: (value: number) => string;
}

const perGame = ({ gp = 0 }: Stats, count = 0) => (gp ? round(count / gp, 1) : 0);

const MEASURES: Measure[] = [
  { label: 'PPG', read: (stats) => perGame(stats, stats.pts), full: 90 },
  {
    label: 'OPPG',
    read: (stats) => perGame(stats, stats.pts_allowed),
    full: 90,
    isLowerBetter: true,
  },
  {
    label: 'FG',
    read: ({ fgm = 0, fga = 1 }) => round(fgm / fga, 2),
    full: 1,
    format: (value) => `${round(100 * value, 1)}%`,
  },
];

export interface ComparedValue {
  /** "-" where nothing is known. */
  text: string;
  /** Of its bar, from 0 to 1. */
  share: number;
  isBetter: boolean;
}

/** A season of both teams side by side. What is missing never leads. */
export const compareTeams = (teams: readonly (Stats | undefined)[]) =>
  MEASURES.map(({ label, read, full, isLowerBetter, format = String }) => {
    const values = teams.map((stats) => read(stats ?? {}));
    const worth = values.map((value) => (value && isLowerBetter ? 1 / value : value));
    return {
      label,
      values: values.map(
        (value, side): ComparedValue => ({
          text: value ? format(value) : '-',
          share: Math.min(1, value / full || 0),
          isBetter: worth[side] > worth[1 - side],
        }),
      ),
    };
  });
