import { declareScreens, screen } from '@/navigation';

export const playerLineScreens = declareScreens({
  GlobalBottomOverlayModals: {
    PicksPlayerProjectionModal: screen(() => import('./picks_player_projection_modal')),
  },
});
