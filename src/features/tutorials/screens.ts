/*
 * Declares the tutorial screens by the group that they open in. Each import sits inside a
 * function, so declaring a screen does not load its module; a modal also names its export, which
 * lets two of them share intro_videos.
 */
import { declareScreens, modal, screen } from '@/navigation';

export const tutorialScreens = declareScreens({
  GlobalFullscreenModals: {
    FantasyTutorialsModal: screen(() => import('./videos/fantasy_tutorials_modal')),
    VideoScreen: screen(() => import('./videos/video_screen'), { fillsTablet: true }),
  },
  sheets: {
    tutorial_swiper: modal(() => import('./how_to_play/how_to_play_modal'), 'HowToPlayModal', {
      hideGrabHandle: true,
    }),
  },
  fullModals: {
    app_swipe_tutorial: modal(() => import('./app_swipe_tutorial_modal'), 'AppSwipeTutorialModal'),
    league_intro_video: modal(() => import('./intro_videos'), 'LeagueIntroVideoModal'),
    learn_video: modal(() => import('./intro_videos'), 'LearnVideoModal'),
  },
});
