import type { StatMap } from '@/rules/scoring/row';

/** The server writes some numbers as texts: "12.50", ".456". */
export type StatValue = number | string | null | undefined;
export type Stats = Readonly<Record<string, StatValue>>;

export type ByKey<Value> = Readonly<Partial<Record<string, Value>>>;

export interface StatChip {
  /** The statistics that it stands for. */
  keys: readonly string[];
  /** Its label. */
  type: string;
  stat: string;
}

/** One thing that may be said of a line; nothing where the line or the scoring has none of it. */
export type Piece = (stats: Stats, scoring: StatMap) => StatChip | undefined;

export type Bounds = readonly [lower: number, upper: number];

/** Below the lower bound a value is bad, below the upper one average, and else good. */
export interface RatingRule {
  /** For every position without bounds of its own; without it, those aren't rated. */
  range?: Bounds;
  [position: `range_${string}`]: Bounds | undefined;
  /** Good and bad change places. */
  negative?: boolean;
  /** The value is rated with a minus before it, so that a value on a bound takes the better side. */
  negated?: boolean;
}

export type RatingRules = ByKey<RatingRule>;

export interface StatField {
  name: string;
  abbr: string;
  matchingPositions: ReadonlySet<string>;
}

export interface TeamStatField extends Omit<StatField, 'matchingPositions'> {
  group: 'Pass' | 'Rush' | 'Offense' | 'K' | 'DEF';
}

/** Position → the statistics that a list shows of its players, and of their teams. */
export type FieldsByPosition = ByKey<{ player: readonly string[]; team?: readonly string[] }>;
