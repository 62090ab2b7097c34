import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './operations/live_stats';
export * from './operations/players';
export * from './operations/position_lists';
export * from './selectors';
export { getStatKey } from './stat_lines';
export type { PlayerState } from './state';
export type * from './types';

registerSelectors(selectors);
