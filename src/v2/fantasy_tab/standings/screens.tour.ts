import type { Demo, TourSamples } from '@/navigation';
import type { standingsScreens } from './screens';

const leagueNamed =
  (name?: string) =>
  async ({ loadLeague }: Demo) => ({ leagueId: (await loadLeague(name)).leagueId });

export const standingsSamples = {
  LeagueStandingsDetailScreen: { plain: leagueNamed(), divisions: leagueNamed('Finders Keepers') },
} satisfies TourSamples<typeof standingsScreens>;
