import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './conversations';
export * from './members';
export * from './selectors';
export * from './socket_events';
export * from './types';

registerSelectors(selectors);
