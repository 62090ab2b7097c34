import type { StateModule } from '@/core/store';
import { playerActionTypes } from './action_types';
import * as liveStats from './operations/live_stats';
import * as players from './operations/players';
import * as positionLists from './operations/position_lists';
import { reducer } from './reducer';
import * as selectors from './selectors';
import { initialState, type PlayerState } from './state';

export { playerActionTypes } from './action_types';
export * from './operations/live_stats';
export * from './operations/players';
export * from './operations/position_lists';
export * from './selectors';
export { getStatKey } from './stat_lines';
export type { PlayerState } from './state';
export type * from './types';

const { TRENDING_PLAYERS_SIZE, ...playerOperations } = players;

export const playerModule: StateModule<PlayerState> = {
  actions: { ...playerOperations, ...positionLists, ...liveStats },
  actionTypes: playerActionTypes,
  constants: { TRENDING_PLAYERS_SIZE },
  initialState,
  reducer,
  selectors: { ...selectors },
};
