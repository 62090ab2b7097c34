import type { TourSamples } from '@/navigation';
import { inLeague, ownTeam } from '@/navigation/routes/tour_samples';
import type { ownTeamScreens } from './screens';

export const ownTeamSamples = {
  EditLeagueTeamScreen: inLeague(),
  LeagueAlertPrefScreen: inLeague(),
  EditLeagueKeepersScreen: ownTeam('The Long Haul'),
} satisfies TourSamples<typeof ownTeamScreens>;
