import { formatShare } from '@/utils/numbers';
import { readStat } from './tables';
import type { ByKey, Stats } from './types';

/** Thirds of an inning are written as outs: 5 ⅓ is "5.1". */
export function formatInnings(stats: Stats): string {
  const outs = readStat(stats, 'p_outs') || Math.round(3 * readStat(stats, 'innings_pitched'));
  return `${Math.floor(outs / 3)}.${outs % 3}`;
}

const quotient =
  (dividend: string, divisor: string, factor = 1, decimals = 1) =>
  (stats: Stats) => {
    const by = readStat(stats, divisor);
    return by ? ((factor * readStat(stats, dividend)) / by).toFixed(decimals) : '-';
  };

/** The others are written as they are. */
const FORMATS: ByKey<(stats: Stats) => string> = {
  sp: (stats) => String(Math.round(readStat(stats, 'sp') / 60)),
  rush_ypa: quotient('rush_yd', 'rush_att'),
  innings_pitched: formatInnings,
  era: quotient('earned_runs', 'innings_pitched', 9, 2),
  batting_average: (stats) => formatShare(readStat(stats, 'batting_average'), 1),
};

/** One statistic, or two as "made/tried". One that a line lacks is 0. */
export const formatStat = (stats: Stats, key: string): string =>
  key
    .split('/')
    .map((one) => FORMATS[one]?.(stats) ?? String(stats[one] ?? 0))
    .join('/');
