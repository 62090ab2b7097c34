/*
 * Turns the socket's presence events into store actions: a full state replaces what is held, while
 * a diff is merged into it.
 */
import type { SocketEvents } from '@/core/realtime';
import { storeAction } from '@/core/store';
import type { PresenceDiff, Presences } from './merge';

export { mergePresences, type PresenceDiff, type Presences } from './merge';

export const presenceSocketEvents: SocketEvents = {
  presence: {
    presence_state: (presences: Presences) =>
      storeAction({ type: 'presence/SET_PRESENCE', presences }),
    presence_diff: (diff: PresenceDiff) => storeAction({ type: 'presence/UPDATE_PRESENCE', diff }),
  },
};
