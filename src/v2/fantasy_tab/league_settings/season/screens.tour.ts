/*
 * Names the sample leagues with which the tour opens each season settings screen, while
 * `satisfies` checks the entries against the declared screens and keeps their exact types.
 */
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { seasonSettingsScreens } from './screens';

export const seasonSettingsSamples = {
  EditLeaguePlayoffSeedingScreen: { open: inLeague(), late: inLeague('Harvest Sprint') },
  EditScheduleMatchupsScreen: {
    'in season': inLeague(),
    'before the draft': inLeague('Back Porch Bowl'),
  },
  StatCorrectionSettingsScreen: { football: inLeague(), basketball: inLeague('Hardwood Social') },
} satisfies TourSamples<typeof seasonSettingsScreens>;
