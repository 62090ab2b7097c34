/*
 * Holds two independent selections, each set by its own action. Null stands for no selection,
 * which is also how both begin.
 */
import { createReducer } from '@/core/store';

/** Selections that several navigators share. */
export interface SharedNavParamsState {
  leagueId: string | null;
  selectedSquadLeagueId: string | null;
}

declare module '@/core/store/types' {
  interface RootState {
    sharedNavParams: SharedNavParamsState;
  }
  interface ActionPayloads {
    'shared_nav_params/SET_LEAGUE_ID': { leagueId: string | null };
    'shared_nav_params/SET_SELECTED_SQUAD_LEAGUE_ID': { selectedSquadLeagueId: string | null };
  }
}

export const initialState: SharedNavParamsState = { leagueId: null, selectedSquadLeagueId: null };

/**
 * The handlers ignore the previous state and return just the field that they set, so that choosing
 * a league does not touch the squad's league, nor the other way round.
 */
export const reducer = createReducer(initialState, {
  'shared_nav_params/SET_LEAGUE_ID': (_, { leagueId }) => ({ leagueId }),
  'shared_nav_params/SET_SELECTED_SQUAD_LEAGUE_ID': (_, { selectedSquadLeagueId }) => ({
    selectedSquadLeagueId,
  }),
});
