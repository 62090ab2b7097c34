import type { GetState } from '@/core/store';

/**
 * Asks for leagues, and once more whenever a lineup has changed while the answer was on its way:
 * it may be from before the change, and would bring the old lineup back.
 */
export async function askForLineups<Answer extends { data?: unknown }>(
  getState: GetState,
  ask: () => Promise<Answer>,
): Promise<Answer> {
  const { pendingLineups } = getState().league;
  const answer = await ask();
  const isOvertaken = getState().league.pendingLineups !== pendingLineups;
  return isOvertaken && answer.data ? askForLineups(getState, ask) : answer;
}
