/*
 * Declares the full-screen detail and the cancel sheet of a contest entry; each component sits
 * behind an import function, so its module loads on demand.
 */
import { declareScreens, modal, screen } from '@/navigation';

export const contestEntryScreens = declareScreens({
  GlobalFullscreenModals: {
    ContestEntryDetailScreen: screen(
      () => import('./contest_entry_detail_screen'),
      'ContestEntryDetailScreen',
    ),
  },
  sheets: {
    cancel_contest_entry: modal(
      () => import('./cancel_contest_entry_modal'),
      'CancelContestEntryModal',
      { label: 'Cancel entry', hideGrabHandle: true },
    ),
  },
});
