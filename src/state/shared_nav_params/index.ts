/*
 * Makes operations that dispatch a shared selection and resolve with the result. Passing null puts
 * a selection back to its initial value.
 */
import type { Operation } from '@/core/store';

export function setSharedNavLeagueId(leagueId: string | null): Operation {
  return async (dispatch) => dispatch({ type: 'shared_nav_params/SET_LEAGUE_ID', leagueId });
}

export function setSharedNavSelectedSquadLeagueId(selectedSquadLeagueId: string | null): Operation {
  return async (dispatch) =>
    dispatch({ type: 'shared_nav_params/SET_SELECTED_SQUAD_LEAGUE_ID', selectedSquadLeagueId });
}
