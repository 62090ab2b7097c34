import { type Operation, useAppDispatch } from '@/core/store';
import { requestStoreReview, STORE_REVIEW_FEATURE } from '@/platform/store_review';
import { getPromptReviewCounter, incrementPromptReviewCounter } from '@/state/native_popup';
import { isFeatureEnabled } from '@/state/preference';
import { useTimeout } from '@/ui/hooks';

const VISITS_BEFORE_ASKING = 3;

const countVisit = (): Operation<Promise<void>> => async (dispatch, getState) => {
  const visits = getPromptReviewCounter(getState());
  if (visits > VISITS_BEFORE_ASKING || !isFeatureEnabled(STORE_REVIEW_FEATURE, true)) return;
  // Where the store can't ask now, the turn is kept for a later visit.
  if (visits < VISITS_BEFORE_ASKING || (await requestStoreReview())) {
    dispatch(incrementPromptReviewCounter());
  }
};

/** Counts a visit, and at the fourth has the store ask for a review. */
export function useReviewPrompt(): void {
  const dispatch = useAppDispatch();
  useTimeout(() => dispatch(countVisit()), 0);
}
