import { BRACKET_RALLY_TYPE } from '@/constants/league';
import type { LeagueRules } from './types';

const COLLEGE_ROUNDS = 6;
const COLLEGE_TEAMS = 2 ** COLLEGE_ROUNDS;
const LEAGUE_OF_LEGENDS_GAMES = 8;

type Pool = Pick<LeagueRules, 'sport' | 'settings'>;

export const isWeeklyPool = ({ sport, settings }: Pool) =>
  sport === 'cbb' && settings.type === BRACKET_RALLY_TYPE.WEEKLY;

/** The last round that can be picked: a weekly pool opens two at a time, in the tournament's weeks. */
export function getLastOpenRound(pool: Pool, week: number): number {
  if (!isWeeklyPool(pool)) return COLLEGE_ROUNDS;
  return week > COLLEGE_ROUNDS ? 0 : 2 * Math.ceil(week / 2);
}

/** The first one: a weekly pool has closed those before the pair that it opened last. */
export const getFirstOpenRound = (pool: Pool, week: number): number =>
  isWeeklyPool(pool) ? Math.max(1, getLastOpenRound(pool, week) - 1) : 1;

/** Each game puts out one team, and each round leaves half of them. */
export const countOpenGames = (pool: Pool, week: number): number =>
  pool.sport === 'cbb'
    ? COLLEGE_TEAMS / 2 ** (getFirstOpenRound(pool, week) - 1) -
      COLLEGE_TEAMS / 2 ** getLastOpenRound(pool, week)
    : LEAGUE_OF_LEGENDS_GAMES;
