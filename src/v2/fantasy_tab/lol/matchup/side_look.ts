import { applyBonusToScore } from '@/rules/lol';
import type { StatMap } from '@/rules/scoring';
import type { ScoredGame } from '@/state/score';
import type { Theme } from '@/ui/theme';

/** What the left team does is blue, what the right one does is red: on both teams' cards. */
export const getSideColor = ({ aqua, salmon }: Theme, isRight: boolean) =>
  isRight ? salmon : aqua;

interface Champions {
  pick?: string;
  ban?: string;
}

/** Whose choice has changed a game's points, and by how much; nothing where none has. */
export function findBonus(
  { heroId, baseScore }: Pick<ScoredGame, 'heroId' | 'baseScore'>,
  { pick, ban }: Champions,
  scoring: StatMap | undefined,
) {
  const [isPicked, isBanned] = [heroId === pick, heroId === ban];
  if (!heroId || isPicked === isBanned) return undefined;
  const unit = baseScore < 0 ? -1 : 1;
  const factor = Math.abs(applyBonusToScore(unit, heroId, pick, ban, scoring));
  return { isPicked, factor: `×${Number(factor.toFixed(2))}` };
}
