/*
 * Registers the matchup screens and the week picker's sheet, each with a function that imports its
 * module; `openGlobalModal` opens the sheet by its key, `select_week_with_schedule`.
 */
import { declareScreens, modal, screen } from '@/navigation';

export const matchupScreens = declareScreens({
  GlobalFullscreenModals: {
    LeagueMatchupScreen: screen(() => import('./league_matchup_screen')),
    MatchupOverviewModal: screen(() => import('./overview/matchup_overview_modal')),
    PlayByPlayMatchupModal: screen(() => import('./play_by_play/play_by_play_matchup_modal')),
  },
  sheets: {
    select_week_with_schedule: modal(
      () => import('./weeks/schedule_week_picker'),
      'ScheduleWeekPicker',
      { label: 'Select Week' },
    ),
  },
});
