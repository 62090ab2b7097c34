import type { BySport } from '@/constants/sports';
import type { StatMap } from '@/rules/scoring/row';
import { BASEBALL_CHIPS } from './baseball';
import { BASKETBALL_CHIPS, BASKETBALL_TEXT } from './basketball/pieces';
import { getFootballPieces } from './football/pieces';
import { HOCKEY_CHIPS } from './hockey';
import { count, forEachName } from './tables';
import type { Piece, StatChip, Stats } from './types';

type GetPieces = (position?: string | null) => readonly Piece[];

const CHIPS: BySport<GetPieces> = forEachName<GetPieces>({
  'nfl cfb': getFootballPieces,
  'nba cbb': () => BASKETBALL_CHIPS,
  mlb: () => BASEBALL_CHIPS,
  nhl: () => HOCKEY_CHIPS,
});

const TEXTS: BySport<GetPieces> = forEachName<GetPieces>({
  'nfl cfb': getFootballPieces,
  'nba cbb': () => BASKETBALL_TEXT,
});

const describeWith =
  (table: BySport<GetPieces>) =>
  (
    stats: Stats | null | undefined,
    position?: string | null,
    scoringSettings?: StatMap | null,
    sport = 'nfl',
  ): StatChip[] | undefined =>
    stats
      ? table[sport]?.(position).flatMap((piece) => piece(stats, scoringSettings ?? {}) ?? [])
      : [];

/** What is worth saying of a line, a chip each; nothing for a sport that has no chips. */
export const getStatsList = describeWith(CHIPS);

/** The same in one line: "20/30 CMP, 250 YD, 2 TD". */
export const getStatsText = (...line: Parameters<typeof getStatsList>): string | undefined =>
  describeWith(TEXTS)(...line)
    ?.map(({ stat, type }) => `${stat} ${type}`)
    .join(', ');

/** Every statistic of the line that isn't zero, under its own key. */
export const getRawStatsList = (stats: Stats | null | undefined): StatChip[] =>
  Object.keys(stats ?? {}).flatMap(
    (key) => count(key.replaceAll('_', ' ').toUpperCase(), key)(stats ?? {}, {}) ?? [],
  );
