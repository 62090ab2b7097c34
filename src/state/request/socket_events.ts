/*
 * Turns the socket's messages about requests into store operations. Each of the three handlers
 * first marks the request lists stale. Those for a new and a deleted request then store it at once
 * as a live change, while the one for an accepted request may have to load a record first.
 */
import type { SocketEvents } from '@/core/realtime';
import { awaitAnswer, noteLiveChange, type Operation, storeAction } from '@/core/store';
import { markRequestsStale } from './lists';
import { TYPE_DATA_LOADERS } from './type_data';
import type { FriendRequest, RequestKind } from './types';

/** A league that is joined announces itself. */
const BRINGING_A_RECORD: readonly RequestKind[] = ['friend', 'dm_single', 'dm_group'];

export function newRequestReceived(request: FriendRequest) {
  markRequestsStale();
  return noteLiveChange(storeAction({ type: 'request/NEW_REQUEST_RECEIVED', request }));
}

export function requestDeletedReceived(request: FriendRequest) {
  markRequestsStale();
  return noteLiveChange(storeAction({ type: 'request/REQUEST_DELETED_RECEIVED', request }));
}

export const requestAcceptedReceived =
  (request: FriendRequest): Operation<Promise<void>> =>
  async (dispatch, getState) => {
    // Comes before the check of the kind, so that an accepted "league" request, which goes no
    // further, still leaves the lists stale.
    markRequestsStale();
    const { request_type: kind, requester_id: requesterId, requestee_id: requesteeId } = request;
    if (!BRINGING_A_RECORD.includes(kind)) return;
    // The user may be on either side. If he is the requester, the other is the requestee;
    // otherwise the requester is taken.
    const otherId = requesterId === getState().auth.user?.user_id ? requesteeId : requesterId;
    // The friendship may end again before its record is here.
    const waiting = awaitAnswer(dispatch, getState);
    try {
      const target = await TYPE_DATA_LOADERS[kind]?.(request.type_id, otherId);
      if (target?.errors) return;
      const typeData = target?.data;
      waiting.take(storeAction({ type: 'request/REQUEST_ACCEPTED_RECEIVED', request, typeData }));
    } finally {
      // Reached on the early return and on a throw too, so that the wait begun above is closed.
      waiting.end();
    }
  };

export const requestSocketEvents: SocketEvents = {
  user: {
    request_received: newRequestReceived,
    request_accepted: requestAcceptedReceived,
    request_deleted: requestDeletedReceived,
  },
};
