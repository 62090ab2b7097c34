/*
 * Orders a past season's table and words a team's win percentage, treating missing counts as 0
 * throughout. The input rows are copied, never reordered in place.
 */
import type { HistoryStandingRow, ManualStanding } from './types';

/**
 * With -1 the higher value comes first, with 1 the lower.
 */
type Order = [field: Exclude<keyof HistoryStandingRow, 'roster_id'>, direction: 1 | -1][];

const BY_RANK: Order = [['rank', 1]];
const BY_RECORD: Order = [
  ['wins', -1],
  ['losses', 1],
  ['ties', -1],
  ['fpts', -1],
  ['fpts_decimal', -1],
  ['total_transactions', 1],
];

export function sortHistoryStandings(rows: readonly HistoryStandingRow[]): HistoryStandingRow[] {
  // A single row with a rank switches the whole table to ranks.
  const order = rows.some(({ rank }) => rank) ? BY_RANK : BY_RECORD;
  // The first field that differs decides; later ones are skipped once the result is not 0.
  return [...rows].sort((one, other) =>
    order.reduce(
      (result, [field, direction]) =>
        result || direction * ((one[field] ?? 0) - (other[field] ?? 0)),
      0,
    ),
  );
}

/** Cut off, not rounded; a dash for a team that has not played. */
export function getWinPercentText({ wins, losses, ties }: ManualStanding): string {
  const games = (wins ?? 0) + (losses ?? 0) + (ties ?? 0);
  return games ? `${Math.floor((100 * (wins ?? 0)) / games)}%` : '–';
}
