import type { Demo, TourSamples } from '@/navigation';
import { getTrophyData, type TrophyType } from '@/rules/history';
import type { historyScreens } from './screens';

const oldLeague = async ({ loadLeague }: Demo) => ({
  leagueId: (await loadLeague('Finders Keepers')).leagueId,
});

const trophyOf = (type: TrophyType) => ({
  type,
  trophyData: getTrophyData({ sport: 'nfl' }, type),
});

export const historySamples = {
  LeagueHistoryScreen: {
    full: oldLeague,
    empty: async ({ loadLeague }) => ({ leagueId: (await loadLeague()).leagueId }),
  },
  LeagueHistoryEditorScreen: async (demo) => ({
    ...(await oldLeague(demo)),
    year: '2015',
    isManual: true,
  }),
  LeagueLineageScreen: oldLeague,
  ViewLeagueDraftHistoryScreen: oldLeague,
  LeagueMatchupScheduleScreen: async ({ loadLeague }) => {
    const { leagueId, rosterId } = await loadLeague();
    return { leagueId, rosterId };
  },
  LeagueEditTrophyModalScreen: () => ({ ...trophyOf('loser'), onSave: () => undefined }),
  league_trophy_preview: () => ({
    ...trophyOf('winner'),
    isComplete: true,
    bracketData: { roster_id: 1, display_name: 'ada', wins: 11, losses: 3 },
  }),
} satisfies TourSamples<typeof historyScreens>;
