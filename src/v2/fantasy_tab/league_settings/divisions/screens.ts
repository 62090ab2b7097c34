import { declareScreens, screen } from '@/navigation';

export const divisionScreens = declareScreens({
  GenericStackScreens: {
    EditLeagueDivisionsSettingsScreen: screen(
      () => import('./edit_league_divisions_settings_screen'),
    ),
    EditLeagueDivisionsNumScreen: screen(() => import('./edit_league_divisions_num_screen')),
    EditLeagueDivisionsMembersScreen: screen(
      () => import('./edit_league_divisions_members_screen'),
    ),
  },
});
