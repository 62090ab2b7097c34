/*
 * Ties the socket events about entries to their handlers, for the user himself and within a
 * league.
 */
import type { SocketEvents } from '@/core/realtime';
import { onLeagueParlayCreated, onMyParlayCreated, onMyParlayStatusUpdated } from './entries';
import type { ParlayChange } from './entries_state';

export const dfsSocketEvents: SocketEvents = {
  user: {
    parlay_created: onMyParlayCreated,
    // The handler wants the league id first, so here it is taken from the change itself.
    parlay_status_changed: (change: ParlayChange) =>
      onMyParlayStatusUpdated(change.league_id, change),
  },
  inLeague: {
    parlay_created: onLeagueParlayCreated,
    parlay_status_changed: onMyParlayStatusUpdated,
  },
};
