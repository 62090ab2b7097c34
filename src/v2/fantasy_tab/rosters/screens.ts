/*
 * Declares the roster page and its two sheets for navigation. Each is given as an import function,
 * so its module loads only when that function is called.
 */
import { declareScreens, modal, screen, stack } from '@/navigation';

/**
 * The page's identity leaves out the week: another week is still the same page.
 */
export const rosterScreens = declareScreens({
  GlobalFullscreenModals: {
    LeagueRosterScreenStack: stack('LeagueRosterScreen', {
      // The week can be changed on the page.
      LeagueRosterScreen: screen(() => import('./team/league_roster_screen'), {
        identity: ['leagueId', 'rosterId'],
      }),
    }),
  },
  sheets: {
    league_roster_player_switch: modal(
      () => import('./slot_move/league_roster_player_switch_modal'),
      'LeagueRosterPlayerSwitchModal',
      { label: 'Move player' },
    ),
    league_roster_filter: modal(
      () => import('./pickers/league_roster_filter_modal'),
      'LeagueRosterFilterModal',
      { label: 'Select Roster', hideGrabHandle: true },
    ),
  },
});
