/*
 * Declares both swipe hints as fullscreen modals that fade, each imported only when its loader is
 * called.
 */
import { declareScreens, FADE_OVERLAY, screen } from '@/navigation';

export const swipeTutorialScreens = declareScreens({
  GlobalFullscreenModals: {
    TabSwipeTutorialScreen: screen(() => import('./tab_swipe_tutorial_screen'), FADE_OVERLAY),
    MatchupSwipeTutorialScreen: screen(
      () => import('./matchup_swipe_tutorial_screen'),
      FADE_OVERLAY,
    ),
  },
});
