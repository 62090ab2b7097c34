import { isLeagueOfLegends } from '@/constants/sports';
import { StringBuilder } from '@/utils/string_builder';
import type { PlayerStatLine, StatCategory } from './types';

/** Sports in which a player has several games a week are filed by game, the others by week. */
const isFiledByGame = (sport: string) => sport === 'nba' || isLeagueOfLegends(sport);

export const getStatKey = (
  line: PlayerStatLine,
  category: StatCategory,
  isByGame = isFiledByGame(line.sport),
): string =>
  StringBuilder.Store.Player.StatKey({
    playerId: line.player_id,
    sport: line.sport,
    seasonType: line.season_type,
    season: line.season,
    roundOrWeekOrGameId: isByGame ? line.game_id : line.week,
    statType: category,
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
