/*
 * Declares the players' lines carousel as a full modal whose module is imported on demand.
 */
import { declareScreens, modal } from '@/navigation';

export const linesCarouselScreens = declareScreens({
  fullModals: {
    player_lines_carousel: modal(
      () => import('./player_lines_carousel_modal'),
      'PlayerLinesCarouselModal',
      { label: "Players' lines" },
    ),
  },
});
