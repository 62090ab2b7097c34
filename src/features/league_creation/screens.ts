import { declareScreens, screen, stack } from '@/navigation';

export const leagueCreationScreens = declareScreens({
  GlobalFullscreenModals: {
    CreateFantasyModal: stack('CreateLeagueNameScreen', {
      CreateLeagueNameScreen: screen(() => import('./steps/create_league_name_screen')),
      DuplicateLeagueSettingsScreen: screen(
        () => import('./steps/duplicate_league_settings_screen'),
      ),
      CreateLeagueTypeScreen: screen(() => import('./steps/create_league_type_screen')),
      CreateLeagueTeamsScreen: screen(() => import('./steps/create_league_teams_screen')),
      CreateLeagueDraftTypeScreen: screen(() => import('./steps/create_league_draft_type_screen')),
    }),
  },
});
