/*
 * Gives sample leagues to open each rules screen with, keyed by case where a screen has several;
 * `satisfies` checks the keys against leagueRulesScreens without widening the type.
 */
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { leagueRulesScreens } from './screens';

export const leagueRulesSamples = {
  EditLeagueGeneralSettingsScreen: {
    commissioner: inLeague(),
    basketball: inLeague('Hardwood Social'),
    pool: inLeague('Office Pool'),
    member: inLeague('The Long Haul'),
  },
  EditPlayoffSettingsScreen: {
    begun: inLeague('Harvest Sprint'),
    commissioner: inLeague(),
    member: inLeague('The Long Haul'),
  },
  EditWaiverPositionScreen: inLeague(),
} satisfies TourSamples<typeof leagueRulesScreens>;
