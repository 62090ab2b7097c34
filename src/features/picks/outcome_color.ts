import type { Theme } from '@/ui/theme';

/**
 * The colour of a pick whose game may be running: as things stand it hits, it is lost for good, or
 * that is still open. One that doesn't count has the colour of quiet text.
 */
export function getOverUnderOutcomeColor(
  theme: Theme,
  isHitting: boolean,
  gameStatus: string | undefined,
  isVoid = false,
): string {
  if (isVoid || !gameStatus || gameStatus === 'pre_game') return theme.gray400;
  if (isHitting) return theme.mint;
  return gameStatus === 'complete' ? theme.salmon : theme.lilac;
}
