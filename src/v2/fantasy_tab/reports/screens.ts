/*
 * Registers the two report screens, each behind a dynamic import so that its module loads on
 * demand.
 */
import { declareScreens, modal, screen } from '@/navigation';

export const reportScreens = declareScreens({
  GlobalFullscreenModals: {
    LeagueWeeklyReportScreen: screen(() => import('./league_weekly_report_screen')),
  },
  fullModals: {
    weekly_report: modal(() => import('./weekly_report_modal'), 'WeeklyReportModal', {
      label: 'Weekly Report',
    }),
  },
});
