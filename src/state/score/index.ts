import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './keys';
export * from './operations/game_details';
export * from './operations/games';
export * from './operations/live';
export * from './operations/tournaments';
export * from './operations/week_batch';
export * from './selectors';
export type * from './types';

registerSelectors(selectors);
