import { declareScreens, modal, screen } from '@/navigation';

export const entryScreens = declareScreens({
  GlobalFullscreenModals: {
    PicksEntriesModal: screen(() => import('./picks_entries_screen'), 'PicksEntriesScreen'),
  },
  sheets: {
    entry_amount_filter: modal(
      () => import('./parlay_amount_filter_modal'),
      'ParlayAmountFilterModal',
      { label: 'Filter by amount' },
    ),
    entry_chip_filter: modal(() => import('./chip_filter_modal'), 'ChipFilterModal'),
    squadmates_filter: modal(() => import('./squadmates_filter_modal'), 'SquadmatesFilterModal', {
      label: 'Filter squadmates',
    }),
    player_friends_contests: modal(
      () => import('./player_friends_contests_modal'),
      'PlayerFriendsContestsModal',
      { label: 'Who else has this pick' },
    ),
  },
  fullModals: {
    squad_hourly_report: modal(
      () => import('./squad_hourly_report_modal'),
      'SquadHourlyReportModal',
      { label: 'Entry' },
    ),
  },
});
