import { BENCH, slotAdmits } from '@/rules/league/slots';

interface ListedPlayer {
  fantasy_positions?: readonly string[] | null;
  years_exp?: number | null;
}

export function isPlayerInPositionFilter(filter: string, player: ListedPlayer | null | undefined) {
  if (!player?.fantasy_positions) return false;
  if (filter === 'ROOKIES') return player.years_exp === 0;
  return !filter || filter === BENCH || slotAdmits(filter, player.fantasy_positions);
}

const AVERAGED = `fum fum_lost pts_ppr pts_half_ppr pts_std rec rec_td rec_tgt rec_yd rush_att
  rush_td rush_yd pass_att pass_yd pass_td assist cs death kill`.split(/\s+/);

/** Copies of the entries whose `stats` also hold `<key>_per_game`, to one decimal. */
export function decorateWithPerGameAverage<
  Entry extends { stats?: Readonly<Record<string, number>> | null },
>(entries: readonly Entry[] | null | undefined): Entry[] {
  return (entries ?? []).map((entry) => {
    const { stats } = entry;
    if (!stats) return { ...entry };
    const averages = AVERAGED.map((key) => {
      const average = (Number(stats[key]) || 0) / (Number(stats.gp) || 1);
      return [`${key}_per_game`, Math.round(average * 10) / 10];
    });
    return { ...entry, stats: { ...stats, ...Object.fromEntries(averages) } };
  });
}
