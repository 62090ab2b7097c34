/*
 * Declares basketball's game-picking sheet, whose module is imported only when its loader is
 * called.
 */
import { declareScreens, modal } from '@/navigation';

export const basketballScreens = declareScreens({
  sheets: {
    nba_player_pick_game: modal(
      () => import('./pick_sheet/nba_player_pick_game_modal'),
      'NbaPlayerPickGameModal',
      { label: 'Choose a game', hideGrabHandle: true },
    ),
  },
});
