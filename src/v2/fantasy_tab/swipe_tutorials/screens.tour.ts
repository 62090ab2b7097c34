import type { TourSamples } from '@/navigation';
import type { swipeTutorialScreens } from './screens';

export const swipeTutorialSamples = {
  MatchupSwipeTutorialScreen: async ({ loadLeague }) => ({
    leagueId: (await loadLeague()).leagueId,
  }),
} satisfies TourSamples<typeof swipeTutorialScreens>;
