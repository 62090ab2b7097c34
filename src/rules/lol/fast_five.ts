import type { StatMap } from '@/rules/scoring';

export interface FastFiveGoal {
  stat: string;
  target: string;
  description: string;
  smallDescription: string;
  /** Marks the first to reach the goal in a stat line, and holds the bonus in the scoring. */
  key: string;
  /** Holds the seconds that he took. */
  time_stat_key: string;
}

const goal = (
  position: string,
  stat: string,
  target: string,
  description: string,
  smallDescription = description,
): FastFiveGoal => ({
  stat,
  target,
  description,
  smallDescription,
  key: `ff_${position}`,
  time_stat_key: `ff_${position}_time`,
});

/** By role. */
export const FAST_FIVE_GOALS = {
  top: goal('top', 'cs', '100', '100 CS'),
  jun: goal('jun', 'lvl', '6', 'Lvl. 6'),
  mid: goal('mid', 'item', 'mythic', 'Mythic Item'),
  bot: goal('adc', 'kill', 'kill', 'Kill'),
  sup: goal('sup', 'item', 'transform', 'Item Transform', 'Item Xfrm'),
};

/** By the position in lower case. */
export const LCS_FAST_FIVE_STATS: Readonly<Partial<Record<string, FastFiveGoal>>> = {
  ...FAST_FIVE_GOALS,
  adc: FAST_FIVE_GOALS.bot,
};

export function applyFastFiveBonusToScore(
  score: number,
  position: string | null | undefined,
  leagueSettings: { disable_fast_five?: number } | null | undefined,
  scoringSettings: StatMap | null | undefined,
  stats: StatMap | null | undefined,
): number {
  const key = LCS_FAST_FIVE_STATS[position?.toLowerCase() ?? '']?.key;
  const isEarned = key && stats?.[key] && leagueSettings?.disable_fast_five !== 1;
  return isEarned ? score + (scoringSettings?.[key] ?? 0) : score;
}
