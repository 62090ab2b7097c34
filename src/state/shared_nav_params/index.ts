import { createReducer, domainActionTypes, type Operation, type StateModule } from '@/core/store';

/** Selections that several navigators share. */
export interface SharedNavParamsState {
  leagueId: string | null;
  selectedSquadLeagueId: string | null;
}

declare module '@/core/store/types' {
  interface RootState {
    sharedNavParams: SharedNavParamsState;
  }
}

export const sharedNavParamsActionTypes = domainActionTypes('shared_nav_params', [
  'SET_LEAGUE_ID',
  'SET_SELECTED_SQUAD_LEAGUE_ID',
]);
const types = sharedNavParamsActionTypes;

export function setSharedNavLeagueId(leagueId: string | null): Operation {
  return async (dispatch) => dispatch({ type: types.SET_LEAGUE_ID, leagueId });
}

export function setSharedNavSelectedSquadLeagueId(selectedSquadLeagueId: string | null): Operation {
  return async (dispatch) =>
    dispatch({ type: types.SET_SELECTED_SQUAD_LEAGUE_ID, selectedSquadLeagueId });
}

const initialState: SharedNavParamsState = { leagueId: null, selectedSquadLeagueId: null };

export const sharedNavParamsModule: StateModule<SharedNavParamsState> = {
  actions: { setSharedNavLeagueId, setSharedNavSelectedSquadLeagueId },
  actionTypes: types,
  initialState,
  reducer: createReducer(initialState, {
    [types.SET_LEAGUE_ID]: (_, { leagueId }) => ({ leagueId }),
    [types.SET_SELECTED_SQUAD_LEAGUE_ID]: (_, { selectedSquadLeagueId }) => ({
      selectedSquadLeagueId,
    }),
  }),
  selectors: {},
};
