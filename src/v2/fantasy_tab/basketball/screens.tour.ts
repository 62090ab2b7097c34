import type { TourSamples } from '@/navigation';
import type { basketballScreens } from './screens';

export const basketballSamples = {
  /** A starter whose game can still be picked, if the week has one left. */
  nba_player_pick_game: async ({ loadLeague, getState }) => {
    const { league, leagueId, rosterId } = await loadLeague('Hardwood Social');
    const { starters, player_map } = getState().league.rostersInLeagueMap[leagueId][rosterId];
    return { leagueId, week: league.settings.leg ?? 1, player: player_map![starters![1]] };
  },
} satisfies TourSamples<typeof basketballScreens>;
