/*
 * Declares the bracket screens, grouped by the navigator that presents them. Each module sits
 * behind an `import()` function, so it can be fetched when first needed. The keys are route names,
 * and the tour samples are typed against them: renaming one means renaming its sample.
 */
import { declareScreens, modal, screen } from '@/navigation';

export const bracketScreens = declareScreens({
  GlobalFullscreenModals: {
    BracketDetailModal: screen(() => import('./canvas/bracket_detail_modal'), {
      fillsTablet: true,
    }),
  },
  sheets: {
    bracket_select_team: modal(
      () => import('./pick_sheet/bracket_select_team_modal'),
      'BracketSelectTeamModal',
      { label: 'Pick the winners', hideGrabHandle: true, fillsWindow: true },
    ),
    bracket_import: modal(() => import('./cards/bracket_import_modal'), 'BracketImportModal', {
      label: 'Import bracket',
    }),
  },
  fullModals: {
    bracket: modal(() => import('./canvas/bracket_modal'), 'BracketModal', { label: 'Bracket' }),
    clone_bracket: modal(() => import('./cards/clone_bracket_modal'), 'CloneBracketModal', {
      label: 'Clone Bracket',
    }),
  },
});
