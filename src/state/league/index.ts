import type { StateModule } from '@/core/store';
import { leagueActionTypes } from './action_types';
import * as events from './events';
import * as history from './operations/history';
import * as leagueDetail from './operations/league_detail';
import * as leagues from './operations/leagues';
import * as lineups from './operations/lineups';
import * as mascots from './operations/mascots';
import * as matchups from './operations/matchups';
import * as members from './operations/members';
import * as rosters from './operations/rosters';
import { reducer } from './reducer';
import * as selectors from './selectors';
import { initialState, type LeagueState } from './state';

export { leagueActionTypes } from './action_types';
export * from './events';
export * from './operations/history';
export * from './operations/league_detail';
export * from './operations/leagues';
export * from './operations/lineups';
export * from './operations/mascots';
export * from './operations/matchups';
export * from './operations/members';
export * from './operations/rosters';
export * from './selectors';
export type { LeagueState, TransactionCounts, TrendingPlayer } from './state';
export type * from './types';

export const leagueModule: StateModule<LeagueState> = {
  actions: {
    ...leagueDetail,
    ...leagues,
    ...history,
    ...members,
    ...mascots,
    ...rosters,
    ...lineups,
    ...matchups,
    ...events,
  },
  actionTypes: leagueActionTypes,
  initialState,
  reducer,
  selectors: { ...selectors },
};
