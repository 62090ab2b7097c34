/*
 * Answers whether a tutorial or prompt is still due, from the popup state and, for the tutorials,
 * a reference time passed by the caller. Without that time it counts as 0, which is before both
 * thresholds, so no tutorial is shown.
 */
import type { RootState } from '@/core/store';

type State = Pick<RootState, 'nativePopup'>;

/** Users who came before these times know the panels and the swipe already. */
const PANELS_INTRODUCED = 1566505024579;
const SWIPE_INTRODUCED = 1598178411141;

/**
 * Falls back to 0 when the state holds no count.
 */
export const getPromptReviewCounter = ({ nativePopup }: State): number =>
  nativePopup.promptReviewCounter ?? 0;

export const getIsShowLeftPanelTutorial = ({ nativePopup }: State, referenceTime = 0): boolean =>
  referenceTime > PANELS_INTRODUCED && !nativePopup.hasSeenLeftPanelTutorial;

/**
 * The right panel waits for the left: until the left tutorial has been seen this is false, so the
 * two are not due together.
 */
export const getIsShowRightPanelTutorial = ({ nativePopup }: State, referenceTime = 0): boolean =>
  referenceTime > PANELS_INTRODUCED &&
  nativePopup.hasSeenLeftPanelTutorial &&
  !nativePopup.hasSeenRightPanelTutorial;

export const getIsShowAppSwipeTutorial = ({ nativePopup }: State, referenceTime = 0): boolean =>
  referenceTime > SWIPE_INTRODUCED && !nativePopup.hasSeenAppSwipeTutorial;

export const getHasSeenRightPanelPodcastsFeed = ({ nativePopup }: State): boolean =>
  nativePopup.hasSeenRightPanelPodcastsFeed;

export const getHasSeenRightPanelVideosFeed = ({ nativePopup }: State): boolean =>
  nativePopup.hasSeenRightPanelVideosFeed;

/** Claims are kept under the promotion's id, some with a suffix. */
export const getHasClaimedPromoId = ({ nativePopup }: State, promoId: string): boolean =>
  Object.keys(nativePopup.claimedPromoMap).some((key) => key.includes(promoId));
