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

export function withRates({ rates = {} }: Sport, stats: Stats): Stats {
  const result = { ...stats };
  for (const key in rates) {
    const [dividend, divisor, factor = 1] = rates[key];
    if (!stats[divisor]) continue;
    result[key] = roundToHundredths((factor * (stats[dividend] ?? 0)) / stats[divisor]);
  }
  return result;
}

export const usualScoring = ({ scorings }: Sport) => Object.values(scorings)[0];
