import { declareScreens, screen } from '@/navigation';

/** Who plays whom, and what has been corrected since. */
export const seasonSettingsScreens = declareScreens({
  GenericStackScreens: {
    EditLeaguePlayoffSeedingScreen: screen(() => import('./edit_league_playoff_seeding_screen')),
    EditScheduleMatchupsScreen: screen(() => import('./edit_schedule_matchups_screen')),
    StatCorrectionSettingsScreen: screen(() => import('./stat_correction_settings_screen')),
  },
});
