import { declareScreens, screen } from '@/navigation';

export const leagueRulesScreens = declareScreens({
  GenericStackScreens: {
    EditLeagueGeneralSettingsScreen: screen(() => import('./edit_league_general_settings_screen')),
  },
});
