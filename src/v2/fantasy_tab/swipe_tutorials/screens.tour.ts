/*
 * Gives the tour its sample params; `satisfies` checks them against the declared screens.
 */
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { swipeTutorialScreens } from './screens';

export const swipeTutorialSamples = {
  MatchupSwipeTutorialScreen: inLeague(),
} satisfies TourSamples<typeof swipeTutorialScreens>;
