/*
 * Declares the roster settings screen, whose module loads through a dynamic import.
 */
import { declareScreens, screen } from '@/navigation';

export const slotSettingsScreens = declareScreens({
  GenericStackScreens: {
    EditLeagueRosterSettingsScreen: screen(() => import('./edit_league_roster_settings_screen')),
  },
});
