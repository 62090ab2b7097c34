/*
 * Prepares the params with which a demo opens the League of Legends screens. A sample loads a
 * league by name, fetches what its params depend on and returns them; `lolSamples` files the
 * samples under the screens' names, some in several variants. `satisfies` checks them against
 * `lolScreens` and still keeps their exact type.
 */
import type { Demo, TourSamples } from '@/navigation';
import { inLeague, ownTeam } from '@/navigation/routes/tour_samples';
import type { LolWeeklyReport } from '@/rules/reports';
import {
  getLeagueWeeklyReport,
  getMatchupLegs,
  getRosterMatchup,
  getTournamentPicks,
} from '@/state/league';
import { getLolBracketScores } from '@/state/score';
import { readReport } from '../reports/report_record';
import type { lolScreens } from './screens';

/**
 * Counts from the league's current leg, or from 1 if it has none: at leg 5, -1 gives week 4 and 1
 * gives week 6. A shift of -1 needs a league past its first week, or the week would be 0.
 */
const ownMatchup =
  (leagueName: string, weeksAhead = 0) =>
  async (demo: Demo) => {
    const { league, leagueId, rosterId } = await demo.loadLeague(leagueName);
    return { leagueId, rosterId1: rosterId, week: (league.settings.leg ?? 1) + weeksAhead };
  };

const lastReport = async ({ dispatch, loadLeague }: Demo) => {
  const { league, leagueId } = await loadLeague('Back Porch Rift');
  // The last scored week, not the current one. If `readReport` finds nothing in the answer, the
  // screen gets an empty report and leaves its optional sections out.
  const week = league.settings.last_scored_leg ?? 1;
  const answer = await dispatch(getLeagueWeeklyReport(leagueId, week));
  const report = (readReport(answer) ?? {}) as object as LolWeeklyReport;
  return { leagueId, sport: league.sport, report };
};

/** For a player of the user's team, or of its opponent. */
const championChoice =
  (position: string, isPick: boolean) =>
  async ({ dispatch, getState, loadLeague }: Demo) => {
    const { league, leagueId, rosterId } = await loadLeague('Back Porch Rift');
    const round = league.settings.leg ?? 1;
    await dispatch(getMatchupLegs(leagueId, round));
    // Has to follow the awaited dispatch, and `getState()` is called only now, so that it sees the
    // legs just loaded.
    const { leg, opponentLeg } = getRosterMatchup(getState(), leagueId, round, rosterId);
    // A pick searches the user's own leg, a ban the opponent's. If nobody there has the position,
    // the id is empty and the sample still opens.
    const players = Object.values((isPick ? leg : opponentLeg)?.player_map ?? {});
    const playerId = players.find((player) => player.position === position)?.player_id ?? '';
    return { leagueId, round, position, isPick, playerId };
  };

const atMatch =
  (gameNum: string) =>
  async ({ dispatch, loadLeague }: Demo) => {
    const { league, leagueId, rosterId } = await loadLeague('Rift Forecast');
    // Neither request needs the other, so they run side by side; the sample goes on when both are
    // done and fails if either does.
    await Promise.all([
      dispatch(getLolBracketScores(league.sport, league.season)),
      dispatch(getTournamentPicks(leagueId, rosterId)),
    ]);
    return { leagueId, rosterId, gameNum };
  };

export const lolSamples = {
  FantasyLolPromoScreen2: inLeague('Back Porch Rift'),
  LolWeeklyReportScreen: lastReport,
  LolMatchupScheduleScreen: ownTeam('Back Porch Rift'),
  LolLeagueMatchupScreen: {
    live: ownMatchup('Back Porch Rift'),
    past: ownMatchup('Best of Three', -1),
    ahead: ownMatchup('Back Porch Rift', 1),
    playoffs: ownMatchup('Semifinal Week'),
  },
  fast_five_popup: inLeague('Back Porch Rift'),
  lol_bracket_select_team: { first: atMatch('1'), open: atMatch('5'), final: atMatch('8') },
  lol_pick_ban: { pick: championChoice('JUN', true), ban: championChoice('TOP', false) },
} satisfies TourSamples<typeof lolScreens>;
