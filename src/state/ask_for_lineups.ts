import type { GetState } from '@/core/store';

/** Tells whether a lineup has changed since: an answer from before would bring the old one back. */
export function watchLineups(getState: GetState): () => boolean {
  const { pendingLineups } = getState().league;
  return () => getState().league.pendingLineups !== pendingLineups;
}

/** Asks for leagues, and once more whenever a lineup has changed while the answer was on its way. */
export async function askForLineups<Answer extends { data?: unknown }>(
  getState: GetState,
  ask: () => Promise<Answer>,
): Promise<Answer> {
  const isOvertaken = watchLineups(getState);
  const answer = await ask();
  return isOvertaken() && answer.data ? askForLineups(getState, ask) : answer;
}
