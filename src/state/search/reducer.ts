/*
 * Keeps a short history of what was viewed as plain strings, renewed by one action. Putting the
 * newest entry first does both jobs: it sets the order and decides which duplicate survives.
 */
import { createReducer } from '@/core/store';

export interface SearchState {
  /** What was viewed, the newest first: its kind, "_" and its id, as in "league_123". */
  recentActivitySearch: readonly string[];
}

declare module '@/core/store/types' {
  interface RootState {
    search: SearchState;
  }
  interface ActionPayloads {
    'search/SET_RECENT_ACTIVITY_SEARCH': { searchType: string; searchTypeId: string };
  }
}

const MOST_RECENTS = 20;

const initialState: SearchState = { recentActivitySearch: [] };

export const reducer = createReducer(initialState, {
  'search/SET_RECENT_ACTIVITY_SEARCH': (state, { searchType, searchTypeId }) => {
    // A Set keeps the first of equal entries, so viewing "b" again in ["a", "b"] gives ["b", "a"].
    const recents = new Set([`${searchType}_${searchTypeId}`, ...state.recentActivitySearch]);
    // The oldest entries stand last, so a 21st one falls off here.
    return { recentActivitySearch: [...recents].slice(0, MOST_RECENTS) };
  },
});
