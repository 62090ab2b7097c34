/*
 * Declares the waiver screens in two groups. Each entry pairs a function that imports the module
 * when it is called with the name of the component to take from it.
 */
import { declareScreens, modal, screen } from '@/navigation';

export const waiverScreens = declareScreens({
  GlobalBottomOverlayModals: {
    EditFaabModal: screen(() => import('./claims/edit_faab_overlay_modal'), 'EditFaabOverlayModal'),
  },
  sheets: {
    league_add_player: modal(
      () => import('./add_player/league_add_player_modal'),
      'LeagueAddPlayerModal',
      { label: 'Add player', hideGrabHandle: true },
    ),
    league_waiver_claims: modal(
      () => import('./results/waiver_claim_results_modal'),
      'WaiverClaimResultsModal',
      { label: 'Waiver claims' },
    ),
  },
});
