import type { TourSamples } from '@/navigation';
import type { matchupScreens } from './screens';

export const matchupSamples = {
  select_week_with_schedule: async ({ loadLeague }) => {
    const { league, leagueId } = await loadLeague();
    const selected = league.settings.leg ?? 1;
    return { leagueId, sport: league.sport, type: 'matchup', selected, isAllowPlayoffWeeks: true };
  },
} satisfies TourSamples<typeof matchupScreens>;
