import { declareScreens, screen } from '@/navigation';

export const playerScreens = declareScreens({
  GlobalFullscreenModals: {
    PlayersSearchModal: screen(() => import('./search/players_search_modal'), 'PlayersSearchModal'),
  },
});
