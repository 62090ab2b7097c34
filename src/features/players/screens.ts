/*
 * Declares the two player modals, each behind a dynamic import that defers loading its module.
 */
import { declareScreens, screen } from '@/navigation';

export const playerScreens = declareScreens({
  GlobalFullscreenModals: {
    PlayerNewsModal: screen(() => import('./news/player_news_modal')),
    PlayersSearchModal: screen(() => import('./search/players_search_modal'), 'PlayersSearchModal'),
  },
});
