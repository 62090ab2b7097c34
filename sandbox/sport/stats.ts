import { getCombinedStats } from '@/rules/picks/wager_types';
import type { Box, Sport } from './sport';
import type { Stats } from './types';

export const roundToHundredths = (value: number) => Math.round(value * 100) / 100;

export function fantasyPoints(stats: Stats, scoring: Stats): number {
  let points = 0;
  for (const key in stats) points += stats[key] * (scoring[key] ?? 0);
  return points;
}

export function addStats(total: Stats, added: Stats): void {
  for (const key in added) total[key] = (total[key] ?? 0) + added[key];
}

export function credit(box: Box, playerId: string, added: Stats): void {
  const total = box.get(playerId) ?? {};
  addStats(total, added);
  box.set(playerId, total);
}

export function scaleStats(stats: Stats, factor: number): Stats {
  const scaled: Stats = {};
  for (const key in stats) scaled[key] = roundToHundredths(stats[key] * factor);
  return scaled;
}

/** The statistics of one game, with the points they are worth in each of the sport's scorings. */
export function withFantasyPoints({ scorings }: Sport, stats: Stats): Stats {
  const result: Stats = { ...stats, gp: 1 };
  for (const name in scorings) {
    result[`pts_${name}`] = roundToHundredths(fantasyPoints(stats, scorings[name]));
  }
  return result;
}

/** By sport: reading them anew for each of many thousand lines would take its time. */
const SUMS = new Map<string, [name: string, parts: Stats][]>();

/** With what only picks are about, such as points and rebounds together. */
export function withSums({ key }: Sport, stats: Stats): Stats {
  const sums = SUMS.get(key) ?? Object.entries(getCombinedStats(key) as Record<string, Stats>);
  SUMS.set(key, sums);
  const result = { ...stats };
  for (const [name, parts] of sums) {
    let sum = 0;
    for (const part in parts) sum += parts[part] * (stats[part] ?? 0);
    if (sum) result[name] = roundToHundredths(sum);
  }
  return result;
}

/** A line as it is sent: with its sums and its rates. */
export function withRates(sport: Sport, stats: Stats): Stats {
  const { rates = {} } = sport;
  const result = withSums(sport, stats);
  for (const key in rates) {
    const [dividend, divisor, factor = 1, decimals = 2] = rates[key];
    if (!stats[divisor]) continue;
    const scale = 10 ** decimals;
    result[key] = Math.round((scale * factor * (stats[dividend] ?? 0)) / stats[divisor]) / scale;
  }
  return result;
}

export const usualScoring = ({ scorings }: Sport): Stats => Object.values(scorings)[0] ?? {};

export const hasLeagues = ({ scorings }: Sport) => Object.keys(scorings).length > 0;
