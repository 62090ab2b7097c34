/*
 * Opens the standings detail screen in two leagues: the helper's default and one picked by name.
 */
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { standingsScreens } from './screens';

export const standingsSamples = {
  LeagueStandingsDetailScreen: { plain: inLeague(), divisions: inLeague('Finders Keepers') },
} satisfies TourSamples<typeof standingsScreens>;
