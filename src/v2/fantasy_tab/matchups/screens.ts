import { declareScreens, modal, screen } from '@/navigation';

export const matchupScreens = declareScreens({
  GlobalFullscreenModals: {
    LeagueMatchupScreen: screen(() => import('./league_matchup_screen')),
  },
  sheets: {
    select_week_with_schedule: modal(
      () => import('./weeks/schedule_week_picker'),
      'ScheduleWeekPicker',
      { label: 'Select Week' },
    ),
  },
});
