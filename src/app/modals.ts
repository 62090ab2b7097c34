import { lazyScreen, type ModalTable } from '@/navigation';

/** The sheets that `openGlobalModal` opens by name. */
export const sheetContents: ModalTable = {
  league_roster_player_switch: {
    component: lazyScreen(
      () => import('@/v2/fantasy_tab/league_detail'),
      'LeagueRosterPlayerSwitchModal',
    ),
  },
};

/** The full-screen layers that `openGlobalFullModal` opens by name. */
export const fullModalContents: ModalTable = {};
