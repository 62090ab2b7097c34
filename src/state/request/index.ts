import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './changes';
export * from './lists';
export * from './selectors';
export * from './socket_events';
export * from './types';

registerSelectors(selectors);
