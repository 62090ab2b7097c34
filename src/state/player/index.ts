import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './keys';
export * from './operations/database';
export * from './operations/market';
export * from './operations/news';
export * from './operations/player_stats';
export * from './operations/players';
export * from './operations/position_lists';
export * from './operations/teams';
export * from './operations/weekly_stats';
export * from './selectors';
export type * from './types';

registerSelectors(selectors);
