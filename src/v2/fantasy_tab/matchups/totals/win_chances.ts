/*
 * Turns the state of a matchup into two whole percentages. A running best-ball week is judged by
 * its two lineups; other matchups, and best ball until both lineups are here, go by the teams'
 * totals.
 */
import { useAppSelectorShallowEqual } from '@/core/store';
import { getBestballWinChance, getWinProbability } from '@/rules/win_chance';
import { getIsWeekComplete, getMatchupRosterData } from '@/state/league';
import { getBestballLineup, getTeamTotals, type TeamInWeek } from './matchup_totals';

/** In whole percent. Both are 0 after a tie, and while nothing is known. */
export interface WinChances {
  own: number;
  opponent: number;
}

const UNKNOWN: WinChances = { own: 0, opponent: 0 };

/**
 * Only one side is rounded and the other is what remains, so the two add up to 100. Rounding 62.5
 * and 37.5 separately would give 63 and 38.
 */
const share = (own: number): WinChances => ({ own, opponent: 100 - own });

function getWinChances(...[state, leagueId, week, rosterId]: TeamInWeek): WinChances {
  const league = state.league.leaguesMap[leagueId];
  const legs = getMatchupRosterData(state, leagueId, week, rosterId);
  const { matchupRoster1: leg, matchupRoster2: opponentLeg } = legs;
  if (!league || !leg || !opponentLeg) return UNKNOWN;

  // A lineup's own outlook covers one running week, once its players are here; all else follows
  // from the totals.
  const isOneRunningWeek =
    !legs.secondWeekPlayoffRound && !getIsWeekComplete(state, leagueId, week);
  if (league.settings.best_ball && isOneRunningWeek) {
    const [own, other] = [leg, opponentLeg].map((one) => getBestballLineup(state, league, one));
    if (own && other) return share(getBestballWinChance(own, other));
  }

  const [own, other] = [leg, opponentLeg].map(({ roster_id }) =>
    getTeamTotals(state, leagueId, week, roster_id),
  );
  // Also the way out while half of a two-week round is missing, since the empty totals have no
  // projection.
  if (!own.hasProjection || !other.hasProjection) return UNKNOWN;
  const { team1WinProb, team2WinProb } = getWinProbability(
    own.currentScore,
    own.currentProjectedScore,
    other.currentScore,
    other.currentProjectedScore,
  );
  return team1WinProb || team2WinProb ? share(Math.round(100 * team1WinProb)) : UNKNOWN;
}

/**
 * The selector builds a new object on most runs; comparing the two numbers spares a render when
 * neither has changed.
 */
export const useWinChances = (leagueId: string, week: number, rosterId: number | undefined) =>
  useAppSelectorShallowEqual((state) => getWinChances(state, leagueId, week, rosterId));
