import type { Box, Side } from '../sport';
import { credit } from '../stats';
import type { Stats } from '../types';
import { pointsAllowed } from './scoring';
import type { Snap } from './simulate_game';

/** Of his offence's snaps, how many a player is on the field for, by position and depth. */
const SNAP_SHARES: Record<string, number[]> = {
  QB: [1],
  RB: [0.64, 0.3, 0.1],
  WR: [0.92, 0.84, 0.62, 0.26, 0.1],
  TE: [0.8, 0.34],
};

const KICKS = ['Punt', 'FieldGoal', 'ExtraPoint'];

export function completeBox(
  box: Box,
  { home, away }: Record<'home' | 'away', Side>,
  snaps: Snap[],
) {
  const { homePoints, awayPoints } = snaps[snaps.length - 1];
  credit(box, home.team, pointsAllowed(awayPoints));
  credit(box, away.team, pointsAllowed(homePoints));
  for (const { team, players } of [home, away]) {
    const count = snaps.filter(
      ({ offense, type }) => offense === team && !KICKS.includes(type),
    ).length;
    const depths: Stats = {};
    let yards = 0;
    for (const { player_id: playerId, position } of players) {
      const depth = depths[position] ?? 0;
      depths[position] = depth + 1;
      const played = Math.round(count * (SNAP_SHARES[position]?.[depth] ?? 0));
      if (played) credit(box, playerId, { off_snp: played, snp: played, tm_off_snp: count });
      const { pass_yd = 0, rush_yd = 0 } = box.get(playerId) ?? {};
      yards += pass_yd + rush_yd;
    }
    credit(box, team === home.team ? away.team : home.team, { yds_allow: yards });
  }
}

/** A defence is expected to end in the one band of its average, not a little in each. */
export function correctProjection(stats: Stats): Stats {
  if (stats.pts_allow === undefined) return stats;
  const others = Object.entries(stats).filter(([key]) => !key.startsWith('pts_allow'));
  return { ...Object.fromEntries(others), ...pointsAllowed(Math.round(stats.pts_allow)) };
}
