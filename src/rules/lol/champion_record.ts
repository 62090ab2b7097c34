import type { StatMap } from '@/rules/scoring';

/** Two digits that count: "5.0", "0.50", "12"; from 100 on a whole number. */
const writeRatio = (ratio: number) => (ratio < 99.5 ? ratio.toPrecision(2) : ratio.toFixed(0));

/** How a player has done with a champion. `win` is the share of the `gp` games that he has won. */
export function describeChampion({ kill = 0, death = 0, assist = 0, win = 0, gp = 0 }: StatMap) {
  return {
    /** Kills and assists for each death. */
    ratio: writeRatio((kill + assist) / Math.max(1, death)),
    winShare: win,
    wins: Math.round(gp * win),
    losses: Math.round(gp * (1 - win)),
  };
}
