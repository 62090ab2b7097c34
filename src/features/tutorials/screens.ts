import { declareScreens, modal } from '@/navigation';

export const tutorialScreens = declareScreens({
  sheets: {
    how_to_play: modal(() => import('./how_to_play/how_to_play_modal'), 'HowToPlayModal', {
      hideGrabHandle: true,
    }),
  },
  fullModals: {
    app_swipe_tutorial: modal(() => import('./app_swipe_tutorial_modal'), 'AppSwipeTutorialModal'),
    league_intro_video: modal(() => import('./intro_videos'), 'LeagueIntroVideoModal'),
    learn_video: modal(() => import('./intro_videos'), 'LearnVideoModal'),
  },
});
