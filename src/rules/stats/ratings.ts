import { type BySport, isBasketball } from '@/constants/sports';
import { BASEBALL_GAME_RULES } from './baseball';
import { BASKETBALL_GAME_RULES, BASKETBALL_SEASON_RULES } from './basketball/ratings';
import { FOOTBALL_GAME_RULES, FOOTBALL_SEASON_RULES } from './football/ratings';
import { forEachName } from './tables';
import type { RatingRule, RatingRules, StatValue } from './types';

export const RATING_COLORS = { good: '#C5E1A5', avg: '#FFE082', bad: '#ef9a9a' };

type Position = string | null | undefined;

const UNRATED_POSITIONS = ['', 'K', 'DEF', 'DB', 'LB', 'DL'];

const isUnrated = (position: Position) => UNRATED_POSITIONS.includes(position ?? '');

function rate(rule: RatingRule | undefined, position: Position, key: string, value: StatValue) {
  const bounds = rule?.[`range_${position}`] ?? rule?.range;
  if (!rule || !bounds) return undefined;
  const { good, avg, bad } = RATING_COLORS;
  const number = Number(value) || 0;
  // Nought interceptions are the best there is, but a rank of nought is no rank at all.
  if (!number && key.includes('rank')) return bad;
  const rated = rule.negated ? -number : number;
  if (rated < bounds[0]) return rule.negative ? good : bad;
  if (rated < bounds[1]) return avg;
  return rule.negative ? bad : good;
}

/** The rules for one game, of the sports that aren't rated as football is. */
const StatRatingTable: BySport<RatingRules> = forEachName({
  'nba cbb': BASKETBALL_GAME_RULES,
  mlb: BASEBALL_GAME_RULES,
});

/** The colour that says how good a value is for one game. */
export function getStatRatingColor(
  sport: string,
  position: Position,
  key: string,
  value: StatValue,
  fallback?: string,
): string | undefined {
  if (isUnrated(position)) return fallback;
  const rules = StatRatingTable[sport];
  const color = rate((rules ?? FOOTBALL_GAME_RULES)[key], position, key, value) ?? fallback;
  return rules ? color : (color ?? 'transparent');
}

/** The same for a season: of football's totals, and of basketball's averages a game. */
export function getStatRatingColorForSeason(
  sport: string,
  position: Position,
  key: string,
  value: StatValue,
  fallback?: string,
): string | undefined {
  if (!isBasketball(sport) && isUnrated(position)) return fallback;
  const rules = isBasketball(sport) ? BASKETBALL_SEASON_RULES : FOOTBALL_SEASON_RULES;
  return rate(rules[key], position, key, value) ?? fallback ?? 'transparent';
}

const TEAM_COUNTS: BySport<number> = { nfl: 32, nba: 30, mlb: 30, nhl: 32 };

/** By the third of its league in which a team stands; 1 is the best rank. */
export function getTeamRankingColor(sport: string, rank: StatValue, fallback?: string) {
  const teams = TEAM_COUNTS[sport];
  if (!teams || !Number(rank)) return fallback;
  const third = Math.round(teams / 3);
  if (Number(rank) <= third) return RATING_COLORS.good;
  return Number(rank) > teams - third ? RATING_COLORS.bad : RATING_COLORS.avg;
}
