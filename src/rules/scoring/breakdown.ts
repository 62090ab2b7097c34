import { sumBy } from '@/utils/numbers';
import { getScoreValueDisplay } from './points_texts';
import type { ScoringSettingRow, StatMap } from './row';
import { SCORING_SETTINGS } from './settings';

/** Units per point become points per unit, as short as people would write them. */
const getShownDefaults = (rows: readonly ScoringSettingRow[]): StatMap =>
  Object.fromEntries(
    rows.map(({ key, defaultValue: value, inverseValue }) => [
      key,
      value && inverseValue ? Number((1 / value).toPrecision(2)) : (value ?? 0),
    ]),
  );

/** What came with the yards, where no row of its own tells it. */
const EXTRAS: Partial<Record<string, (stats: StatMap, scoring: StatMap) => string>> = {
  rush_yd: ({ rush_att }) => (rush_att ? ` (${rush_att} car)` : ''),
  rec_yd: ({ rec = 0, rec_tgt }, scoring) =>
    rec_tgt && !scoring.rec ? ` (${rec}/${rec_tgt} rec)` : '',
};

/** 87 × 0.1 is 8.700000000000001, which has no third decimal worth showing. */
const display = (value: number, showsThirdDecimal?: boolean) =>
  getScoreValueDisplay(Number(value.toFixed(6)), showsThirdDecimal);

/** Where a line's points come from: a row for each statistic that the league scores. */
export function getScoreBreakdown(
  sport: string,
  stats: StatMap,
  scoringSettings: StatMap | null | undefined,
  showExtraData = false,
) {
  const rules = SCORING_SETTINGS[sport] ?? [];
  const scoring = scoringSettings ?? getShownDefaults(rules);
  const rows = Object.entries(stats).flatMap(([key, count]) => {
    const rule = rules.find((one) => one.key === key);
    const perUnit = scoring[key];
    if (!count || !perUnit || !rule?.calcFn) return [];
    const value = rule.calcFn(stats, scoring);
    return {
      key,
      label: rule.description + ((showExtraData && EXTRAS[key]?.(stats, scoring)) || ''),
      count,
      perUnit: display(perUnit, rule.inverseValue),
      points: display(value, rule.inverseValue),
      value,
    };
  });
  return { rows, total: display(sumBy(rows, ({ value }) => value)) };
}
