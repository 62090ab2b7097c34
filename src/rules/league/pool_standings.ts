interface PoolEntry {
  roster_id: number;
  settings?: Readonly<Partial<Record<string, number>>> | null;
}

export interface PoolRank {
  order: number;
  /** "3", or "T3" for each of several that are level. */
  rank: string;
  rosterId: number;
  isWinner?: true;
}

const pointsOf = (entry: PoolEntry) => entry.settings?.fpts ?? 0;
const guessOf = (entry: PoolEntry) => entry.settings?.tiebreaker ?? 0;

/** Among those level at the top, the best guess of the final's total wins. */
function findWinner(sorted: readonly PoolEntry[], finalTotal: number): PoolEntry | undefined {
  if (sorted.length < 2 || !finalTotal || !pointsOf(sorted[0])) return undefined;
  const miss = (entry: PoolEntry) => Math.abs(guessOf(entry) - finalTotal);
  return sorted
    .filter((entry) => pointsOf(entry) === pointsOf(sorted[0]))
    .reduce((best, entry) => (miss(entry) < miss(best) ? entry : best));
}

/** A bracket pool's table. `finalTotal` is the points of the final, and 0 until it is over. */
export function rankPoolEntries(entries: readonly PoolEntry[], finalTotal: number): PoolRank[] {
  const sorted = [...entries].sort(
    (a, b) => pointsOf(b) - pointsOf(a) || guessOf(b) - guessOf(a) || a.roster_id - b.roster_id,
  );
  const winner = findWinner(sorted, finalTotal);
  const table = winner ? [winner, ...sorted.filter((entry) => entry !== winner)] : sorted;
  const points = table.map(pointsOf);
  let place = 0;
  return table.map((entry, index) => {
    const isLevelWithPrevious = points[index - 1] === points[index];
    if (!isLevelWithPrevious) place = index + 1;
    const isTied = isLevelWithPrevious || points[index + 1] === points[index];
    return {
      order: index + 1,
      rank: `${isTied ? 'T' : ''}${place}`,
      rosterId: entry.roster_id,
      ...(entry === winner && { isWinner: true }),
    };
  });
}
