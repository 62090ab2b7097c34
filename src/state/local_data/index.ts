import type { SocketEvents } from '@/core/realtime';
import { onDataUpdatedReceived } from './sync';

export { isAuthorHidden } from './selectors';
export { onDataUpdatedReceived, syncLocalData } from './sync';
export type * from './types';

export const localDataSocketEvents: SocketEvents = {
  user: { data_updated: onDataUpdatedReceived },
};
