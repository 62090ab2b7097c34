import { round, sumBy } from '@/utils/numbers';
import type { ById } from '@/utils/records';
import type { StatMap } from '../scoring/row';

/* What a game is worth in a league: the app and the server add up by these alone. */

/** These hold only where a league's scoring says nothing. */
export const LOL_PICK_MULTIPLIER = 2;
export const LOL_BAN_MULTIPLIER = 0;

type HeroId = string | null | undefined;

/** A game's points before and after pick and ban. */
export interface GamePoints {
  basePoints: number;
  adjustedPoints: number;
}

/** The pick always helps and the ban always hurts: for points below zero the factors swap. */
export function applyBonusToScore(
  score: number,
  playedHeroId: HeroId,
  pickHeroId: HeroId,
  banHeroId: HeroId,
  scoringSettings?: StatMap | null,
): number {
  const [isPicked, isBanned] = [playedHeroId === pickHeroId, playedHeroId === banHeroId];
  if (!playedHeroId || isPicked === isBanned) return score;
  const { pick_bonus: bonus, ban_penalty: penalty = LOL_BAN_MULTIPLIER } = scoringSettings ?? {};
  const raising = Number.isFinite(bonus) ? bonus : LOL_PICK_MULTIPLIER;
  return score * Number(isPicked === score >= 0 ? raising : penalty);
}

interface LeagueRules {
  sport: string;
  settings: Readonly<Partial<Record<string, unknown>>>;
}

/** Only one competition tells who was the fastest, and its leagues may leave that out. */
export const hasFastFive = ({ sport, settings }: LeagueRules) =>
  sport === 'lcs' && settings.disable_fast_five !== 1;

export const countsBestTwoGames = ({ settings }: Pick<LeagueRules, 'settings'>) =>
  settings.match_balance_type === 1;

export interface ChampionRules {
  pick?: HeroId;
  ban?: HeroId;
  scoring?: StatMap | null;
  hasFastFive: boolean;
}

/**
 * The points of a line in which a champion was played, in whole hundredths: so the games that are
 * shown add up to the player's points, and the players' to the team's.
 */
export function scoreGame(
  stats: StatMap | null | undefined,
  heroId: HeroId,
  rules: ChampionRules,
): GamePoints {
  let basePoints = 0;
  for (const key in stats) {
    // A fastest player's bonus is a statistic like the others, unless the league leaves it out.
    if (!rules.hasFastFive && key.startsWith('ff_')) continue;
    basePoints += (stats[key] ?? 0) * (rules.scoring?.[key] ?? 0);
  }
  const { pick, ban, scoring } = rules;
  const adjustedPoints = applyBonusToScore(basePoints, heroId, pick, ban, scoring);
  return { basePoints: round(basePoints, 2), adjustedPoints: round(adjustedPoints, 2) };
}

export const sumPoints = (games: readonly GamePoints[]): GamePoints => ({
  basePoints: sumBy(games, (game) => game.basePoints),
  adjustedPoints: sumBy(games, (game) => game.adjustedPoints),
});

/** Of a match's games: each later one takes the place of the lower of two, if strictly better. */
export function keepBestTwo(games: ById<GamePoints>): ById<GamePoints> {
  const entries = Object.entries(games);
  const kept = entries.slice(0, 2);
  for (const later of entries.slice(2)) {
    const lower = kept[1][1].adjustedPoints < kept[0][1].adjustedPoints ? 1 : 0;
    if (later[1].adjustedPoints > kept[lower][1].adjustedPoints) kept[lower] = later;
  }
  return Object.fromEntries(kept);
}
