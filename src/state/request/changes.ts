import { AnalyticsTracker } from '@/core/analytics';
import { type Operation, type Outcome, serverOperation } from '@/core/store';
import { getAllRequests, markRequestsStale } from './lists';
import { isFrom, isTo } from './matching';
import { acceptanceRequest, refusalRequest, sendingRequest, withdrawalRequest } from './requests';
import { TYPE_DATA_LOADERS } from './type_data';
import type { RequestKind } from './types';

/** The cached lists are old from the moment a change leaves, and again when it has been made. */
function asChange<Answer>(sending: Promise<Answer>): Promise<Answer> {
  markRequestsStale();
  return sending.finally(markRequestsStale);
}

export function sendRequest(requestType: RequestKind, requesteeId: string, typeId: string) {
  const sent = { requestType, requesteeId, typeId };
  const args = { request_type: requestType, requestee_id: requesteeId, type_id: typeId };
  return serverOperation({
    start: { type: 'request/SEND_REQUEST', ...sent },
    request: () => asChange(sendingRequest(args)),
    completed: (request) => ({ type: 'request/SEND_REQUEST_COMPLETED', ...sent, request }),
    failed: { type: 'request/SEND_REQUEST_ERRORS' },
    reload: getAllRequests(),
  });
}

export const cancelRequest =
  (
    requestType: RequestKind,
    requesteeId: string,
    typeId: string,
  ): Operation<Promise<Outcome<'request/CANCEL_REQUEST_COMPLETED'>>> =>
  (dispatch, getState) => {
    const sent = { requestType, requesteeId, typeId };
    const args = { request_type: requestType, requestee_id: requesteeId, type_id: typeId };
    const removed = getState().request[requestType]?.outbounds?.filter(isTo(sent)) ?? [];
    return dispatch(
      serverOperation({
        start: { type: 'request/CANCEL_REQUEST', ...sent },
        request: () => asChange(withdrawalRequest(args)),
        completed: () => ({ type: 'request/CANCEL_REQUEST_COMPLETED', ...sent }),
        failed: { type: 'request/CANCEL_REQUEST_ERRORS', requestType, removed },
        reload: getAllRequests(),
      }),
    );
  };

/** Resolves with the new friend, conversation or league as `typeData`, if that could be loaded. */
export function acceptRequest(requestType: RequestKind, requesterId: string, typeId: string) {
  const received = { requestType, requesterId, typeId };
  const args = { request_type: requestType, requester_id: requesterId, type_id: typeId };
  return serverOperation({
    start: { type: 'request/ACCEPT_REQUEST', ...received },
    request: async () => {
      const [answer, target] = await Promise.all([
        asChange(acceptanceRequest(args)),
        TYPE_DATA_LOADERS[requestType]?.(typeId, requesterId),
      ]);
      return { ...answer, data: target?.data };
    },
    completed: (typeData) => {
      AnalyticsTracker.trackAcceptRequest(requestType);
      AnalyticsTracker.branch_trackAcceptRequest(requestType);
      AnalyticsTracker.fb_trackAcceptRequest(requestType);
      return { type: 'request/ACCEPT_REQUEST_COMPLETED', ...received, typeData };
    },
    failed: { type: 'request/ACCEPT_REQUEST_ERRORS' },
    reload: getAllRequests(),
  });
}

export const declineRequest =
  (
    requestType: RequestKind,
    requesterId: string,
    typeId: string,
  ): Operation<Promise<Outcome<'request/DECLINE_REQUEST_COMPLETED'>>> =>
  (dispatch, getState) => {
    const received = { requestType, requesterId, typeId };
    const args = { request_type: requestType, requester_id: requesterId, type_id: typeId };
    const removed = getState().request[requestType]?.inbounds?.filter(isFrom(received)) ?? [];
    return dispatch(
      serverOperation({
        start: { type: 'request/DECLINE_REQUEST', ...received },
        request: () => asChange(refusalRequest(args)),
        completed: () => ({ type: 'request/DECLINE_REQUEST_COMPLETED', ...received }),
        failed: { type: 'request/DECLINE_REQUEST_ERRORS', requestType, removed },
        reload: getAllRequests(),
      }),
    );
  };
