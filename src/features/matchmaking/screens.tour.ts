/*
 * Gives the matchmaking screens sample params to open with. Some are built from the store's
 * current state, while those of the carousel come from a league search that is dispatched first.
 */
import type { Demo, TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import { searchMatchmakingLeagues } from '@/state/matchmaking';
import { getCreateSeason } from '@/state/sport_info';
import type { matchmakingScreens } from './screens';

const football = ({ getState }: Demo) => ({
  sport: 'nfl',
  season: getCreateSeason(getState(), 'nfl'),
});

export const matchmakingSamples = {
  MatchmakingLobbyScreen: { leagues: football, squads: () => ({ sport: 'lounge' }) },
  MatchmakingPreferencesScreen: football,
  MatchmakingLeaguePreferencesScreen: inLeague('Back Porch Bowl'),
  MatchmakingLeagueRecruitScreen: inLeague('Back Porch Bowl'),
  matchmaking_carousel: async ({ dispatch }) => {
    const { lobbies = [] } = await dispatch(searchMatchmakingLeagues({ sport: 'nfl' }, 0));
    // The second result is the one picked. With fewer than two, lobbyId is undefined.
    return { lobbies, lobbyId: lobbies[1]?.lobby_id, onConfirm: () => {} };
  },
} satisfies TourSamples<typeof matchmakingScreens>;
