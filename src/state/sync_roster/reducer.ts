import type { Failure } from '@/core/api';
import { createReducer } from '@/core/store';
import type { Roster } from '@/state/league';
import { type ById, indexBy, keepEqual } from '@/utils/records';

/** A team that the user has in another app, and keeps here outside any league. */
export interface SyncRoster extends Partial<Pick<Roster, 'starters' | 'players' | 'player_map'>> {
  roster_id: string;
  user_id?: string;
  sport?: string;
  season?: string;
  season_type?: string;
  roster_positions?: readonly string[];
  metadata?: Readonly<Record<string, string>>;
}

export interface SyncRosterState {
  /** In the server's order. */
  syncRosters: readonly string[];
  syncRostersMap: ById<SyncRoster>;
}

declare module '@/core/store/types' {
  interface RootState {
    syncRoster: SyncRosterState;
  }
  interface ActionPayloads {
    'syncRoster/SET_ROSTER_SEARCH_TEXT': { searchTerm: string };
    'syncRoster/ROSTER_SEARCH_ERROR': Failure;
    'syncRoster/GET_SYNC_ROSTERS_COMPLETED': { rosters: SyncRoster[] };
    'syncRoster/CREATE_SYNC_ROSTER_COMPLETED': { roster: SyncRoster };
    'syncRoster/DELETE_SYNC_ROSTER_COMPLETED': { league: SyncRoster };
    'syncRoster/UPDATE_SYNC_ROSTER_PLAYERS_COMPLETED': { league: SyncRoster };
  }
}

const initialState: SyncRosterState = { syncRosters: [], syncRostersMap: {} };

export const reducer = createReducer(initialState, {
  'syncRoster/GET_SYNC_ROSTERS_COMPLETED': (state, { rosters }) =>
    keepEqual(state, {
      syncRosters: rosters.map((roster) => roster.roster_id),
      syncRostersMap: indexBy(rosters, (roster) => roster.roster_id),
    }),
});
