import { declareScreens, modal, screen, stack } from '@/navigation';

export const rosterScreens = declareScreens({
  GlobalFullscreenModals: {
    LeagueRosterScreenStack: stack('LeagueRosterScreen', {
      LeagueRosterScreen: screen(() => import('../league_detail/league_roster_screen')),
    }),
  },
  sheets: {
    league_roster_player_switch: modal(
      () => import('./league_roster_player_switch_modal'),
      'LeagueRosterPlayerSwitchModal',
      { label: 'Move player' },
    ),
  },
});
