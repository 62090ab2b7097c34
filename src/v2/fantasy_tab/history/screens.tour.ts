/*
 * Gives sample parameters with which a tour can open the history screens and modals. A sample is
 * one set of parameters or several named by state, such as full and empty. The closing `satisfies`
 * checks the names and shapes against `historyScreens` without widening their types.
 */
import type { TourSamples } from '@/navigation';
import { inLeague, ownTeam } from '@/navigation/routes/tour_samples';
import { getTrophyData, type TrophyType } from '@/rules/history';
import type { historyScreens } from './screens';

const oldLeague = inLeague('Finders Keepers');

/**
 * The league passed in holds only a sport, so these samples depend on no league's stored trophy.
 */
const trophyOf = (type: TrophyType) => ({
  type,
  trophyData: getTrophyData({ sport: 'nfl' }, type),
});

export const historySamples = {
  LeagueHistoryScreen: {
    full: oldLeague,
    empty: inLeague(),
  },
  // The shared sample is awaited first, since its parameters must be there before the year is
  // added to them.
  LeagueHistoryEditorScreen: async (demo) => ({
    ...(await oldLeague(demo)),
    year: '2015',
    isManual: true,
  }),
  LeagueLineageScreen: oldLeague,
  ViewLeagueDraftHistoryScreen: oldLeague,
  LeagueMatchupScheduleScreen: ownTeam(),
  // The screen requires `onSave`, so the sample passes one that does nothing.
  LeagueEditTrophyModalScreen: () => ({ ...trophyOf('loser'), onSave: () => undefined }),
  league_trophy_preview: () => ({
    ...trophyOf('winner'),
    isComplete: true,
    bracketData: { roster_id: 1, display_name: 'ada', wins: 11, losses: 3 },
  }),
} satisfies TourSamples<typeof historyScreens>;
