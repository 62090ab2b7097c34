import type { Demo, TourSamples } from '@/navigation';
import type { standingsScreens } from './screens';

const inLeague =
  (name?: string) =>
  async ({ loadLeague }: Demo) => ({ leagueId: (await loadLeague(name)).leagueId });

export const standingsSamples = {
  LeagueStandingsDetailScreen: { plain: inLeague(), divisions: inLeague('Finders Keepers') },
} satisfies TourSamples<typeof standingsScreens>;
