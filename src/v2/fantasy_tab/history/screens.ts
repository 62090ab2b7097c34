/*
 * Declares the history screens and modals, grouped by the navigator that holds them. Each is given
 * as a function around a dynamic import, so its module is loaded when that function is called and
 * not along with these declarations.
 */
import { declareScreens, modal, screen } from '@/navigation';

/**
 * The keys are route names that other code navigates by, so renaming one means changing its
 * callers and its tour sample too.
 */
export const historyScreens = declareScreens({
  GenericStackScreens: {
    LeagueHistoryScreen: screen(() => import('./league_history_screen')),
    LeagueHistoryEditorScreen: screen(() => import('./editor/league_history_editor_screen')),
    LeagueLineageScreen: screen(() => import('./league_lineage_screen')),
    ViewLeagueDraftHistoryScreen: screen(() => import('./view_league_draft_history_screen')),
    LeagueLegendScreen: screen(() => import('./legend/league_legend_screen')),
  },
  GlobalFullscreenModals: {
    LeagueMatchupScheduleScreen: screen(() => import('./league_matchup_schedule_screen')),
    LeagueEditTrophyModalScreen: screen(() => import('./trophy/league_edit_trophy_modal_screen')),
  },
  fullModals: {
    league_trophy_preview: modal(
      () => import('./trophy/league_trophy_preview_modal'),
      'LeagueTrophyPreviewModal',
      { label: 'Trophy' },
    ),
  },
});
