import { scoreGame } from '@/rules/lol';
import type { StatMap } from '@/rules/scoring';
import type { LolCard } from '@/state/score';

/** Of the running game: statistic → its points so far. */
export type ScoringOfStats = StatMap;

/** What each statistic of a player's running game has brought; nothing while none runs. */
export function scoreLiveStats(
  { matches, liveMatchId, pick, ban }: LolCard,
  scoring: StatMap | undefined,
  hasFastFive: boolean,
): ScoringOfStats | undefined {
  const game = matches
    .find(({ game_id }) => game_id === liveMatchId)
    ?.games.findLast(({ status }) => status === 'in_game');
  if (!game) return undefined;
  const rules = { pick, ban, scoring, hasFastFive };
  return Object.fromEntries(
    Object.entries(game.stats ?? {})
      .filter(([key]) => scoring?.[key])
      .map(([key, value]) => [key, scoreGame({ [key]: value }, game.heroId, rules).adjustedPoints]),
  );
}

export interface FlyingScore {
  stat: string;
  points: number;
  /** Milliseconds until it leaves. */
  delay: number;
}

const APART = 700;

/** The bubbles for a statistic that has risen: one for each kill and the like, one for all creeps. */
export function planFlyingScores(
  before: ScoringOfStats | undefined,
  now: ScoringOfStats | undefined,
  scoring: StatMap | undefined,
): FlyingScore[] {
  if (!before || !now) return [];
  const flying: FlyingScore[] = [];
  for (const [stat, points = 0] of Object.entries(now)) {
    if (points <= (before[stat] ?? 0)) continue;
    const isOne = points <= 0 || stat === 'cs';
    const count = isOne ? 1 : Math.round(points / (scoring?.[stat] ?? points));
    for (let index = 0; index < count; index += 1) {
      flying.push({ stat, points: points / count, delay: APART * flying.length });
    }
  }
  return flying;
}
