import { StringBuilder } from '@/utils/string_builder';
import type { Game, GameWeek } from './types';

/** Of a sport's lists of games, and of `scoreStatusMap`. */
export const getWeekKey = ({ season, seasonType, week }: Omit<GameWeek, 'sport'>) =>
  `${season}_${seasonType}_${week}`;

/** Of basketball's weeks by team: every season has a week of that number. */
export const getNbaWeekKey = (season: string, week: number) => `${season}_${week}`;

/** Of the playoffs of League of Legends in `scoreStatusMap`. */
export const getPlayoffsKey = (season: string) => `${season}_post`;

export const getTeamScoreKey = ({ season, seasonType, week }: GameWeek, team: string): string =>
  StringBuilder.Store.Score.TeamScoreMapKey({ season, seasonType, round: week, team });

export const getWeekOfGame = ({ sport, season, season_type, week }: Game): GameWeek => ({
  sport,
  season,
  seasonType: season_type,
  week,
});

export const getHeldWeekKey = ({ sport, ...week }: GameWeek) => `${sport}_${getWeekKey(week)}`;
