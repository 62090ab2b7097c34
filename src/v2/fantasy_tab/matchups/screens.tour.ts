import type { Demo, TourSamples } from '@/navigation';
import type { matchupScreens } from './screens';

const ownMatchup =
  (leagueName?: string, weeksAhead = 0) =>
  async ({ loadLeague }: Demo) => {
    const { league, leagueId, rosterId } = await loadLeague(leagueName);
    return { leagueId, rosterId1: rosterId, round: (league.settings.leg ?? 1) + weeksAhead };
  };

export const matchupSamples = {
  LeagueMatchupScreen: {
    live: ownMatchup(),
    past: ownMatchup('Finders Keepers', -1),
    ahead: ownMatchup(undefined, 1),
    playoffs: ownMatchup('Harvest Sprint'),
    bestBall: ownMatchup('Set and Forget'),
    basketball: ownMatchup('Hardwood Social'),
  },
  select_week_with_schedule: async ({ loadLeague }) => {
    const { league, leagueId } = await loadLeague();
    const selected = league.settings.leg ?? 1;
    return { leagueId, sport: league.sport, type: 'matchup', selected, isAllowPlayoffWeeks: true };
  },
} satisfies TourSamples<typeof matchupScreens>;
