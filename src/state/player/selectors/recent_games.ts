import { weakMapMemoize } from 'reselect';
import type { RootState } from '@/core/store';
import { calcScore, type StatMap } from '@/rules/scoring';
import { getPlayerSeasonKey } from '../keys';
import type { LinesByWeek, PlayerStatLine } from '../types';
import { getRange, getSeasonGames, mean } from './played_games';

type Lines = readonly PlayerStatLine[];

const NO_LINES: Lines = [];

const readStat = (statKey: string) => (game: PlayerStatLine) => game.stats?.[statKey] ?? 0;

const scoreLatest = weakMapMemoize(
  (all: Lines, count: number, sport: string, statKey: string, scoring?: StatMap | null) => {
    const games = all.slice(Math.max(0, all.length - count));
    const scores = games.map(({ stats }) => calcScore(sport, stats, scoring));
    return { games, scores, ...getRange(scores), statValues: games.map(readStat(statKey)) };
  },
);

/** A player's last games of a season in the order of play, with their points in a league. */
export const getRecentGameStats = (
  state: RootState,
  playerId: string,
  season: string,
  count: number,
  sport: string,
  statKey: string,
  leagueId?: string,
) =>
  scoreLatest(
    getSeasonGames(state, playerId, season),
    count,
    sport,
    statKey,
    state.league.leaguesMap[leagueId ?? '']?.scoring_settings,
  );

const sumUpRecent = weakMapMemoize((recent: Lines, statKey: string, count: number) => {
  const games = recent.slice(0, count);
  const played = games.filter(({ stats }) => stats).map(readStat(statKey));
  const average = (Math.floor(mean(played) * 10) / 10).toFixed(1);
  return { games, statValues: games.map(readStat(statKey)), average, ...getRange(played) };
});

/** One statistic over the games that `getRecentPlayerStats` has brought, in the server's order. */
export const getRecentGameStatsForPlayer = (
  { player }: RootState,
  sport: string,
  playerId: string,
  season: string,
  statKey: string,
  count: number,
) =>
  sumUpRecent(player.recentPlayerStatsMap[sport]?.[playerId]?.[season] ?? NO_LINES, statKey, count);

const listDraftPositions = weakMapMemoize(
  (projections: LinesByWeek | undefined, lastWeek: number, count: number) => {
    const [adps, weeks]: number[][] = [[], []];
    for (let week = Math.max(1, lastWeek - count + 1); week <= lastWeek; week += 1) {
      const adp = [projections?.[week] ?? []].flat()[0]?.stats?.adp_dd_ppr;
      if (adp === undefined) continue;
      adps.push(adp);
      weeks.push(week);
    }
    return { adps, weeks };
  },
);

/** Where a player went in the daily drafts of the last weeks; weeks without him are left out. */
export const getRecentDailyDraftStats = (
  { player }: RootState,
  playerId: string,
  season: string,
  week: number,
  count: number,
) =>
  listDraftPositions(player.playerProjections[getPlayerSeasonKey(playerId, season)], week, count);
