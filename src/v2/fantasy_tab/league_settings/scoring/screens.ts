/*
 * Declares the scoring form's screen, with its module behind a dynamic import.
 */
import { declareScreens, screen } from '@/navigation';

export const scoringSettingsScreens = declareScreens({
  GenericStackScreens: {
    EditLeagueScoringSettingsScreen: screen(() => import('./edit_league_scoring_settings_screen')),
  },
});
