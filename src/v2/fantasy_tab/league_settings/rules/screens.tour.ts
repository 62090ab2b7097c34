import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { leagueRulesScreens } from './screens';

export const leagueRulesSamples = {
  EditLeagueGeneralSettingsScreen: {
    commissioner: inLeague(),
    member: inLeague('The Long Haul'),
  },
} satisfies TourSamples<typeof leagueRulesScreens>;
