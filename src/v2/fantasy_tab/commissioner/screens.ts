import { declareScreens, modal, screen } from '@/navigation';

export const commissionerScreens = declareScreens({
  GenericStackScreens: {
    EditLeagueRostersScreen: screen(() => import('./roster_editor/edit_league_rosters_screen')),
    EditLeagueMatchupsScreen: screen(
      () => import('../standings/score_edit/edit_league_matchups_screen'),
    ),
    EditLeagueLineupsScreen: screen(() => import('./lineups/edit_league_lineups_screen')),
    EditTeamLineupScreen: screen(() => import('./lineups/edit_team_lineup_screen')),
    EditNbaLeagueSelectedGameRosterScreen: screen(() => import('./selected_games/roster_screen')),
    EditNbaLeagueSelectedGamePlayerScreen: screen(() => import('./selected_games/player_screen')),
    EditNbaLeagueSelectedGamePickScreen: screen(() => import('./selected_games/pick_screen')),
  },
  sheets: {
    commissioner_edit_roster: modal(
      () => import('./roster_editor/commissioner_edit_roster_modal'),
      'CommissionerEditRosterModal',
      { label: 'Edit roster' },
    ),
  },
});
