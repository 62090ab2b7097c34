import { useAppSelector } from '@/core/store';
import { getTournamentPicks, getTournamentPicksCount } from '@/state/league';
import { getCbbTeamStandings, getCollegeTournament } from '@/state/score';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { useLeagueSeason } from '../../hooks';
import { loadTournament } from '../use_tournament_load';

/**
 * Asks at each visit and return for all that a whole bracket shows. Until its games and picks are here it isn't
 * drawn: it would look as if nothing had been picked.
 */
export function useBracketLoad(leagueId: string, rosterId: number) {
  const season = useLeagueSeason(leagueId) ?? '';
  const returns = useReturns();
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `bracket/${leagueId}/${rosterId}/${season}/${returns}`,
    (dispatch) =>
      Promise.all([
        dispatch(loadTournament(season)),
        dispatch(getTournamentPicks(leagueId, rosterId)),
      ]),
    !!season,
  );
  useLoadWhenMissing(
    `research/${season}/${returns}`,
    (dispatch) =>
      Promise.all([
        dispatch(getTournamentPicksCount(season)),
        dispatch(getCbbTeamStandings(season)),
      ]),
    !!season,
  );
  const isHeld = useAppSelector(
    (state) =>
      Object.keys(getCollegeTournament(state, season).games).length > 0 &&
      !!state.league.tournamentPicksInLeague[leagueId]?.[rosterId],
  );
  return { isComing: loading && !isHeld, hasFailed: hasFailed && !isHeld, retry };
}
