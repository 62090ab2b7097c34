import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './account';
export * from './account_events';
export * from './password';
export * from './selectors';
export * from './sign_in';
export type * from './types';

registerSelectors(selectors);

export { authSocketEvents } from './socket_events';
