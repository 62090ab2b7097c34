import type { PlayerStatLine } from '@/core/services';
import { calcScore, getPlayerStatLookUpKey, type StatMap } from '@/rules/scoring';
import type { ById } from '@/utils/records';

/** First blood, turret, drake and baron; elder drake and soul drake. */
const BONUS_STATS = ['fb', 'ft', 'fdk', 'fbk', 'fed', 'sdb'];

const NO_STATS: PlayerStatLine['stats'] = {};

/** A line's points, and how many of them come from being first and from the great monsters. */
export function getLolPlayerScoresFromStats(
  stats: StatMap | null | undefined,
  sport: string,
  scoringSettings?: StatMap | null,
  week?: number,
) {
  const pointsOf = (counted: typeof stats) =>
    calcScore(sport, counted, scoringSettings, false, week) || 0;
  const bonuses = BONUS_STATS.flatMap((key) => (stats?.[key] ? [[key, stats[key]]] : []));
  return { score: pointsOf(stats), bonusScore: pointsOf(Object.fromEntries(bonuses)) };
}

/** Fantasy leagues of these competitions count the regular season only. */
export const getLolStatKey = (
  { sport, season }: { sport?: string; season?: string },
  gameId: string,
  playerId: string,
) =>
  getPlayerStatLookUpKey({
    playerId,
    sport,
    season,
    gameId,
    seasonType: 'regular',
    category: 'stat',
  });

export const getStatsForGame = (
  statLines: ById<PlayerStatLine>,
  leaguesById: ById<{ sport: string; season: string }>,
  gameId: string,
  leagueId: string,
  playerId: string,
) => statLines[getLolStatKey(leaguesById[leagueId] ?? {}, gameId, playerId)]?.stats ?? NO_STATS;

/** Kills, deaths and assists: "4/1/9". */
export const getKDAFromStats = (stats: StatMap | null | undefined, games = 1): string =>
  [stats?.kill, stats?.death, stats?.assist]
    .map((count) => Math.round((count ?? 0) / games))
    .join('/');
