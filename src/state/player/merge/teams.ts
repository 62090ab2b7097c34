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

/** Of these a good team has few: whatever it allows, and its own mistakes. */
const FEWER_IS_BETTER = /allow|^(to|fum|fum_lost|pass_int|pass_sack)$/;

/** Team → name → rank. By the game, since teams have not all played as often. */
function rankTeams(
  lines: readonly PlayerStatLine[],
  nameOf: (statKey: string) => string | undefined,
) {
  const ranks: Record<string, Record<string, number>> = {};
  for (const statKey of new Set(lines.flatMap(({ stats }) => Object.keys(stats)))) {
    const name = nameOf(statKey);
    if (!name) continue;
    const sign = FEWER_IS_BETTER.test(statKey) ? 1 : -1;
    const values = lines.map(({ stats }) => (sign * (stats[statKey] ?? 0)) / (stats.gp || 1));
    lines.forEach(({ team, player_id }, index) => {
      const code = team ?? player_id;
      ranks[code] ??= {};
      ranks[code][name] = 1 + values.filter((value) => value < values[index]).length;
    });
  }
  return ranks;
}

export function fileTeamRankings(
  { teamRankings }: PlayerState,
  { sport, season, stats }: PayloadOf<'draft/GET_SEASON_STATS_TEAMS_COMPLETED'>,
): Partial<PlayerState> {
  const ranks = keepEqual(
    teamRankings[sport]?.[season],
    rankTeams(stats, (key) => key),
  );
  return { teamRankings: withEntryAt(teamRankings, [sport, season], ranks) };
}

export function fileDefenseRanks(
  { defenseRankMap }: PlayerState,
  { sport, season, stats }: PayloadOf<'player/GET_DEF_STATS_COMPLETED'>,
): Partial<PlayerState> {
  const ranks = keepEqual(defenseRankMap[sport]?.[season], rankTeams(stats, getRankName));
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
