/** Numbers by the key of a statistic: what a player did, or what each unit of it is worth. */
export type StatMap = Readonly<Partial<Record<string, number>>>;

/** One statistic that a league can give points for. */
export interface ScoringSettingRow {
  key: string;
  description: string;
  /** The tab or section in which the row is listed. */
  grouping?: string;
  /** In the plural; without its last "s" it is the singular. */
  units?: string;
  /** Null where a new league gives no points for it. */
  defaultValue: number | null;
  /** The value under a preset, where it differs from `defaultValue`. */
  defaultValueYahoo?: number;
  defaultValueEspn?: number;
  /** Entered as units per point (the defaults too), and stored as points per unit. */
  inverseValue?: boolean;
  penalty?: boolean;
  /** The row scores, but the settings don't list it. */
  hideFromSettings?: boolean;
  /** The decimals of `defaultValue` that a new league keeps; 1 when absent. */
  roundPrecision?: number;
  tooltip?: string;
  /** Fast Five: the role whose goal this is. */
  position?: string;
  /** The points for this statistic. A row without it is a setting that scores nothing itself. */
  calcFn?: (stats: StatMap, scoring: StatMap, isProjection?: boolean, week?: number) => number;
}

export const pointsPerUnit = (key: string) => (stats: StatMap, scoring: StatMap) =>
  (stats[key] ?? 0) * (scoring[key] ?? 0);

type Line = [
  key: string,
  description: string,
  defaultValue?: number | null,
  more?: Partial<ScoringSettingRow>,
];

/** The rows of one section. Those whose default is below zero are penalties. */
export function rowsOf(grouping: string, lines: Line[]): ScoringSettingRow[] {
  return lines.map(([key, description, defaultValue = null, more]) => ({
    key,
    description,
    grouping,
    defaultValue,
    penalty: (defaultValue ?? 0) < 0,
    calcFn: pointsPerUnit(key),
    ...more,
  }));
}

/** The scoring of a new league with these rows, in points per unit. */
export function getDefaultsOfRows(rows: readonly ScoringSettingRow[]): Record<string, number> {
  const defaults: Record<string, number> = {};
  for (const { key, defaultValue, inverseValue } of rows) {
    if (defaultValue === null) continue;
    defaults[key] = inverseValue ? Number((1 / defaultValue).toPrecision(4)) : defaultValue;
  }
  return defaults;
}
