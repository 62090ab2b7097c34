import { sumBy } from '@/utils/numbers';
import type { Bounds, Piece, RatingRule, StatField, Stats } from './types';

// What the sports' tables are written with.

export const readStat = (stats: Stats, key: string): number => Number(stats[key]) || 0;

/** A row whose name lists several, parted by blanks, stands for each of them. */
export const forEachName = <Row>(rows: Record<string, Row>): Record<string, Row> =>
  Object.fromEntries(
    Object.entries(rows).flatMap(([names, row]) => names.split(' ').map((name) => [name, row])),
  );

export const anyone = (...range: Bounds): RatingRule => ({ range });

export const byPosition = (bounds: Record<string, Bounds>): RatingRule =>
  Object.fromEntries(
    Object.entries(forEachName(bounds)).map(([position, range]) => [`range_${position}`, range]),
  );

export const negated = (rule: RatingRule): RatingRule => ({ ...rule, negated: true });

export const lowerIsBetter = (...range: Bounds): RatingRule => ({ range, negative: true });

/** The sum of the statistics, unless it is zero. */
export const count =
  (type: string, ...keys: string[]): Piece =>
  (stats) => {
    const sum = sumBy(keys, (key) => readStat(stats, key));
    return sum ? { keys, type, stat: String(sum) } : undefined;
  };

/** Only in a league that gives or takes points for one of the statistics. */
export const whereScored =
  (piece: Piece, ...keys: string[]): Piece =>
  (stats, scoring) =>
    keys.some((key) => scoring[key]) ? piece(stats, scoring) : undefined;

export const scored = (type: string, key: string): Piece => whereScored(count(type, key), key);

export const firstOf =
  (first: Piece, second: Piece): Piece =>
  (stats, scoring) =>
    first(stats, scoring) ?? second(stats, scoring);

/** "7/12": how many were made, of the sum of the attempts. */
export const fraction =
  (type: string, made: string, attempts: string[], keys = [made, ...attempts]): Piece =>
  (stats) => {
    const tried = sumBy(attempts, (key) => readStat(stats, key));
    if (!keys.some((key) => readStat(stats, key))) return undefined;
    return { keys: [...new Set(keys)], type, stat: `${readStat(stats, made)}/${tried}` };
  };

export type Labels = Record<string, readonly [abbr: string, name: string]>;

export const withLabels = <More>(labels: Labels, more: More) =>
  Object.fromEntries(
    Object.entries(labels).map(([key, [abbr, name]]) => [key, { name, abbr, ...more }]),
  );

export const fieldsOf = (positions: readonly string[], labels: Labels): Record<string, StatField> =>
  withLabels(labels, { matchingPositions: new Set(positions) });

/** Position → its statistics, from rows in which both are parted by blanks. */
export const keysByPosition = (rows: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(forEachName(rows)).map(([position, keys]) => [
      position,
      { player: keys.split(' ') },
    ]),
  );
