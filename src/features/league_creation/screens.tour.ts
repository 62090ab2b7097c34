import type { TourSamples } from '@/navigation';
import type { leagueCreationScreens } from './screens';

const porchlight = { sport: 'nfl', name: 'Porchlight League' };

export const leagueCreationSamples = {
  CreateLeagueNameScreen: () => porchlight,
  DuplicateLeagueSettingsScreen: () => porchlight,
  CreateLeagueTypeScreen: () => porchlight,
  CreateLeagueTeamsScreen: () => ({ ...porchlight, type: 0 }),
  CreateLeagueDraftTypeScreen: () => ({ ...porchlight, type: 0, numTeams: 10 }),
} satisfies TourSamples<typeof leagueCreationScreens>;
