/*
 * Declares the standings detail screen among the full-screen modals, with its module behind a
 * dynamic import.
 */
import { declareScreens, screen } from '@/navigation';

export const standingsScreens = declareScreens({
  GlobalFullscreenModals: {
    LeagueStandingsDetailScreen: screen(() => import('./league_standings_detail_screen')),
  },
});
