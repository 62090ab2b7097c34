/*
 * Builds the route parameters with which a tour opens each bracket screen, under the names the
 * screens are declared by. Each sample is a function of the demo session: it loads one of the demo
 * pools and resolves to the ids the screen takes. `satisfies` holds the samples against the
 * declared screens while keeping their own types.
 */
import type { TourSamples } from '@/navigation';
import { type Demo, ownTeam } from '@/navigation/routes/tour_samples';
import {
  getBracketStandingsData,
  getTournamentPicks,
  getTournamentPicksCount,
} from '@/state/league';
import { getCbbTeamStandings } from '@/state/score';
import type { bracketScreens } from './screens';
import { loadTournament } from './use_tournament_load';

/**
 * The pool is loaded first because the season and roster id of the four requests come out of it.
 * Those run together, and the parameters are returned only after all have settled.
 */
const atGame =
  (pool: string, gameId: string) =>
  async ({ loadLeague, dispatch }: Demo) => {
    const { leagueId, rosterId, league } = await loadLeague(pool);
    // The bracket beneath the sheet has them.
    await Promise.all([
      dispatch(loadTournament(league.season)),
      dispatch(getTournamentPicks(leagueId, rosterId)),
      dispatch(getTournamentPicksCount(league.season)),
      dispatch(getCbbTeamStandings(league.season)),
    ]);
    return { leagueId, rosterId, gameId };
  };

export const bracketSamples = {
  bracket_select_team: {
    first: atGame('Office Pool', 'RD1_EAST_1'),
    play_in: atGame('Office Pool', 'RD1_WEST_5'),
    final: atGame('Office Pool', 'RD6_FINAL_1'),
    closed: atGame('Upset Alert', 'RD6_FINAL_1'),
    over: atGame('Net Cutters', 'RD3_WEST_1'),
  },
  BracketDetailModal: {
    open: ownTeam('Office Pool'),
    weekly: ownTeam('Upset Alert'),
    over: ownTeam('Net Cutters'),
  },
  bracket_import: async (demo) => ({
    ...(await ownTeam('Upset Alert')(demo)),
    sport: 'cbb',
    seasonType: 'post',
    season: (await demo.loadLeague('Upset Alert')).league.season,
  }),
  // The standings are computed from the store, so the state is read after the pool has loaded, not
  // before.
  clone_bracket: async (demo) => {
    const { leagueId } = await demo.loadLeague('Office Pool');
    const { own } = getBracketStandingsData(demo.getState(), leagueId, demo.userId);
    return { leagueId, items: own };
  },
  bracket: ownTeam('Net Cutters'),
} satisfies TourSamples<typeof bracketScreens>;
