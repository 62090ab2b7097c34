/*
 * Declares the three rules screens under GenericStackScreens, each behind a function, so that
 * importing this module does not itself load theirs.
 */
import { declareScreens, screen } from '@/navigation';

export const leagueRulesScreens = declareScreens({
  GenericStackScreens: {
    EditLeagueGeneralSettingsScreen: screen(() => import('./edit_league_general_settings_screen')),
    EditPlayoffSettingsScreen: screen(() => import('./edit_playoff_settings_screen')),
    EditWaiverPositionScreen: screen(
      () => import('./waiver_positions/edit_waiver_position_screen'),
    ),
  },
});
