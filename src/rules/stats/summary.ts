import type { BySport } from '@/constants/sports';
import { getNumberUpToDecimals as round } from '@/utils/numbers';
import { BASKETBALL_LIST_KEYS } from './basketball/fields';
import { PlayerStatFields } from './fields';
import { FOOTBALL_LIST_KEYS } from './football/fields';
import { forEachName, readStat } from './tables';
import type { ByKey, FieldsByPosition, Stats } from './types';

/** What a list shows until its user chooses; a choice of his own keeps this order. */
export const DEFAULT_STAT_KEYS: BySport<FieldsByPosition> = forEachName({
  'nfl cfb': FOOTBALL_LIST_KEYS,
  'nba cbb': BASKETBALL_LIST_KEYS,
});

/** Shares and averages: no number of games divides them. */
export const PER_GAME_KEYS: ReadonlySet<string> = new Set(
  'rost_pct snp_pct rec_pct cmp_pct fgm_pct rec_ypt rec_ypr rush_ypa games_played'.split(' '),
);

/** Projections and single games have none of these, and a nought would mislead. */
const HIDDEN_WHEN_ZERO = new Set(['snp_pct', 'games_played']);

/** A season's line may hold the sum of its games' percentages. */
const COUNTS_OF_PERCENTAGE: ByKey<[made: string, attempts: string]> = {
  fgm_pct: ['fgm', 'fga'],
  cmp_pct: ['pass_cmp', 'pass_att'],
  rec_pct: ['rec', 'rec_tgt'],
};

function getShownValue(stats: Stats, key: string, value: number, isAverage = false): number {
  const games = isAverage ? readStat(stats, 'gp') || 1 : 1;
  if (key === 'sp') return round(round(value / 60) / games);
  if (key === 'games_played') return readStat(stats, 'gp') || value;
  const [made, attempts] = COUNTS_OF_PERCENTAGE[key]?.map((count) => readStat(stats, count)) ?? [];
  if (value > 100 && made && attempts) return Math.round((100 * made) / attempts);
  return round(PER_GAME_KEYS.has(key) ? value : value / games);
}

export interface StatSummary {
  sport: string;
  position?: string | null;
  stat?: Stats | null;
  /** The user's own choice, in place of the usual statistics. */
  statKeysForPosition?: FieldsByPosition;
  /** Totals are divided by the games played. */
  isShowAverageStats?: boolean;
  showProjection?: boolean;
  projectionLabel?: string;
  /** The value by which the list is sorted comes first. */
  minMode?: boolean;
  sortName?: string;
  sortValue?: number;
  hideAdp?: boolean;
}

export interface SummaryChip {
  key: string;
  label: string;
  value: number;
}

function listKeys({ sport, position, statKeysForPosition: chosen }: StatSummary) {
  const usual = DEFAULT_STAT_KEYS[sport]?.[position ?? '']?.player;
  if (!chosen || Object.keys(chosen).length === 0) return usual;
  const keys = chosen[position ?? '']?.player;
  return keys && [...new Set([...(usual ?? []).filter((key) => keys.includes(key)), ...keys])];
}

/** The chips under a player in a list; none for a position of which nothing is shown. */
export function getStatSummaryChips(summary: StatSummary): SummaryChip[] {
  const { sport, stat, isShowAverageStats, sortName, projectionLabel } = summary;
  const keys = listKeys(summary);
  if (!keys || !stat) return [];
  const chipOf = (key: string, value: number) => ({
    key,
    label: PlayerStatFields[sport]?.[key]?.abbr ?? key,
    value: getShownValue(stat, key, value, isShowAverageStats),
  });

  const chips = keys
    .map((key) => chipOf(key, readStat(stat, key)))
    .filter(({ key, value }) => value || !HIDDEN_WHEN_ZERO.has(key));
  const projection = readStat(stat, 'projection');
  if (summary.showProjection && projection) {
    chips.unshift({ ...chipOf('proj', projection), label: projectionLabel || 'proj' });
  }
  // The list has worked the sort value out already, as an average too.
  if (summary.minMode && sortName) {
    chips.unshift({ key: sortName, label: sortName, value: round(summary.sortValue) });
  }
  return summary.hideAdp ? chips.filter(({ label }) => label.toUpperCase() !== 'ADP') : chips;
}
