import { isIdpLeague } from '@/rules/league/slots';
import { round } from '@/utils/numbers';
import type { ScoringSettingRow, StatMap } from './row';
import { SCORING_SETTINGS } from './settings';

interface ScoredLeague {
  sport: string;
  roster_positions?: readonly string[] | null;
}

/** What a league can give points for. Defenders' rows are there where a team has defenders. */
export function getScoringRowsOf({ sport, roster_positions }: ScoredLeague) {
  const hasDefenders = sport === 'nfl' && isIdpLeague(roster_positions);
  const rows = SCORING_SETTINGS[hasDefenders ? 'nfl_idp' : sport] ?? [];
  return rows.filter(({ hideFromSettings }) => !hideFromSettings);
}

/** 0.04 points a yard are a point every 25 yards. */
export function getUnitsPerPoint(value: number): number {
  const exact = 1 / value;
  const whole = Math.round(exact);
  return Math.abs(exact - whole) < 0.01 ? whole : Number(exact.toPrecision(2));
}

export type ScoringPreset = 'espn' | 'yahoo' | 'standard';

const PRESETS = {
  espn: ({ defaultValueEspn, defaultValue }: ScoringSettingRow) => defaultValueEspn ?? defaultValue,
  yahoo: ({ defaultValueYahoo, defaultValue }: ScoringSettingRow) =>
    defaultValueYahoo ?? defaultValue,
  standard: ({ defaultValue }: ScoringSettingRow) => defaultValue,
};

/** The rows' values under a preset, in points per unit. */
export function getPresetScoring(
  rows: readonly ScoringSettingRow[],
  preset: ScoringPreset,
): Record<string, number> {
  const entries = rows.map((row) => {
    const value = PRESETS[preset](row) ?? 0;
    return [row.key, row.inverseValue && value ? Number((1 / value).toPrecision(4)) : value];
  });
  return Object.fromEntries(entries);
}

export function isStandardScoring(row: ScoringSettingRow, value: number): boolean {
  const shown = row.inverseValue ? getUnitsPerPoint(value) : round(value, 2);
  return shown === row.defaultValue;
}

/** "+0.04 per yard (25 yards = 1 point)", or the points alone. */
export function describeScoring({ inverseValue, units = '' }: ScoringSettingRow, value: number) {
  if (!inverseValue) return String(round(value, 2));
  const many = units.toLowerCase();
  const exact = String(1 / value);
  const count = exact.length > 4 ? Math.round(1 / value) : exact;
  // A line ends before the bracket, not within it.
  const explanation = `(${count} ${many} = 1 point)`.replaceAll(' ', '\u00a0');
  return `+${round(value, 2)} per ${many.replace(/s$/, '')} ${explanation}`;
}

/** The rows that a league scores, with their values. */
export const listScored = (rows: readonly ScoringSettingRow[], scoring: StatMap = {}) =>
  rows.flatMap((row) => {
    const value = scoring[row.key];
    return value ? { row, value } : [];
  });
