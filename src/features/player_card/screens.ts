/*
 * Declares the player card's sheets, each with a dynamic import, a component name and its options.
 * A sheet's import runs only when its function is called.
 */
import { declareScreens, modal } from '@/navigation';

export const playerCardScreens = declareScreens({
  sheets: {
    daily_draft_stats: modal(
      () => import('./daily_draft/daily_draft_stats_modal'),
      'DailyDraftStatsModal',
      { label: 'Daily draft' },
    ),
    lol_score_breakdown: modal(
      () => import('./lol/lol_score_breakdown_modal'),
      'LolScoreBreakdownModal',
      { label: 'Score breakdown', hideGrabHandle: true },
    ),
    player: modal(() => import('./player_modal'), 'PlayerModal', {
      label: 'Player card',
      hideGrabHandle: true,
    }),
  },
});
