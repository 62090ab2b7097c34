import { getPlayerStatLookUpKey } from '@/rules/scoring';
import type { PlayerStatLine, StatCategory } from './types';

/** Where a line is filed: where its readers look it up. With `isByGame`, football's too by its game. */
export const getStatKey = (line: PlayerStatLine, category: StatCategory, isByGame = false) =>
  getPlayerStatLookUpKey({
    playerId: line.player_id,
    sport: line.sport,
    seasonType: line.season_type,
    season: line.season,
    gameId: line.game_id,
    week: isByGame ? undefined : line.week,
    category,
  });

/** Of `playerStats`, `playerProjections` and `playerAvgStats`; with a type, of `playerSeasonStats`. */
export const getPlayerSeasonKey = (playerId: string, season: string, seasonType?: string) =>
  seasonType ? `${playerId}_${season}_${seasonType}` : `${playerId}_${season}`;

export const getOwnershipKey = (
  season: string,
  seasonType: string,
  week: number,
  leagueType?: number | null,
) => [season, seasonType, week, leagueType ?? 0].join('__');

interface WeekOfLines {
  sport: string;
  season: string;
  seasonType: string;
  week: number;
}

export const getWeekLinesKey = (
  { sport, season, seasonType, week }: WeekOfLines,
  category: StatCategory,
) => [sport, season, seasonType, week, category].join('_');
