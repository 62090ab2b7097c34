import type { PayloadOf } from '@/core/store';
import { keepEqual, withEntry, withEntryAt } from '@/utils/records';
import type { PlayerState } from '../state';
import type { PlayerStatLine } from '../types';

const ALLOWED = 'fan_pts_allow';

/** What a statistic of a defence ranks: "fan_pts_allow_qb" ranks it against "QB". */
function getRankName(statKey: string): string | undefined {
  if (statKey === 'pace') return statKey;
  if (statKey === ALLOWED) return 'overall';
  return statKey.startsWith(`${ALLOWED}_`)
    ? statKey.slice(ALLOWED.length + 1).toUpperCase()
    : undefined;
}

/** By the game, since teams have not all played as often. First: the fewest points, the top pace. */
function rankDefenses(lines: readonly PlayerStatLine[]) {
  const ranks: Record<string, Record<string, number>> = {};
  for (const statKey of new Set(lines.flatMap(({ stats }) => Object.keys(stats)))) {
    const name = getRankName(statKey);
    if (!name) continue;
    const sign = name === 'pace' ? -1 : 1;
    const values = lines.map(({ stats }) => (sign * (stats[statKey] ?? 0)) / (stats.gp || 1));
    lines.forEach(({ team, player_id }, index) => {
      const rank = 1 + values.filter((value) => value < values[index]).length;
      ranks[team ?? player_id] = { ...ranks[team ?? player_id], [name]: rank };
    });
  }
  return ranks;
}

export function fileDefenseRanks(
  { defenseRankMap }: PlayerState,
  { sport, season, stats }: PayloadOf<'player/GET_DEF_STATS_COMPLETED'>,
): Partial<PlayerState> {
  const ranks = keepEqual(defenseRankMap[sport]?.[season], rankDefenses(stats));
  return { defenseRankMap: withEntryAt(defenseRankMap, [sport, season], ranks) };
}

/** Files a team's chart, and for each of its players the list that he stands in. */
export function fileDepthChart(
  { depthCharts }: PlayerState,
  { sport, team, depthChart }: PayloadOf<'player/GET_DEPTH_CHART_COMPLETED'>,
): Partial<PlayerState> {
  const charts = depthCharts[sport] ?? {};
  const chart = keepEqual(charts[team], depthChart);
  if (chart === charts[team]) return {};
  // Whoever has left the team has no stand-ins there any more.
  const oldLists = new Set(Object.values(charts[team] ?? {}));
  const subMap = Object.fromEntries([
    ...Object.entries(charts.subMap ?? {}).filter(([, ids]) => !oldLists.has(ids)),
    ...Object.values(chart).flatMap((ids) => ids.map((id) => [id, ids] as const)),
  ]);
  return { depthCharts: withEntry(depthCharts, sport, { ...charts, [team]: chart, subMap }) };
}
