/*
 * Makes the params with which each of these screens can be opened on its own, checked against the
 * declared screens by `satisfies`.
 */
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { leagueCreationScreens } from './screens';

const porchlight = { sport: 'nfl', name: 'Porchlight League' };

export const leagueCreationSamples = {
  CreateLeagueNameScreen: () => porchlight,
  DuplicateLeagueSettingsScreen: () => porchlight,
  CreateLeagueTypeScreen: () => porchlight,
  CreateLeagueTeamsScreen: () => ({ ...porchlight, type: 0 }),
  CreateLeagueDraftTypeScreen: () => ({ ...porchlight, type: 0, numTeams: 10 }),
  CreateLeagueModeScreen: () => ({ sport: 'nba' }),
  LeagueContinueTypeScreen: inLeague('Harvest Sprint'),
  // The league's own params are awaited first, then leagueType is laid beside them.
  LeagueContinueMemberScreen: async (demo) => ({
    ...(await inLeague('Harvest Sprint')(demo)),
    leagueType: 0,
  }),
} satisfies TourSamples<typeof leagueCreationScreens>;
