import type { Operation } from '@/core/store';
import { increaseNbaStepScoreTutorial } from '@/state/onboarding';

/** Those over a first matchup, in their order. */
export const HINTS = ['gameMode', 'breakdown', 'gameScore'] as const;

/** Whoever has opened a game by himself needs no hint for it. */
export const finishGameScoreHint = (): Operation<void> => (dispatch, getState) => {
  const { nbaScoreTutorialStep: step } = getState().onboarding;
  if (HINTS[step] === 'gameScore') dispatch(increaseNbaStepScoreTutorial());
};
