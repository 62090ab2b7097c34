import { REQUEST_TYPES } from '@/constants/request_types';
import { type Answered, ApiClient, getQueryErrors } from '@/core/api';
import { type AllRequests, RequestService } from '@/core/services';
import { type Operation, type Outcome, serverOperation } from '@/core/store';
import { Duration } from '@/utils/duration';
import { inboundsRequest, ofTargetRequest, outboundsRequest } from './requests';
import type { RequestKind, RequestState } from './types';

const FRESH_WHILE_UNREAD = Duration.seconds(15);

let changeCount = 0;

/** For every change, own or heard of: the cached answer must not undo it. */
export function markRequestsStale(): void {
  changeCount += 1;
  ApiClient.Client.invalidateQueries({ queryKey: RequestService.Cache.Keys.getAllRequestsKey() });
}

async function fetchAll(overrides: { staleTime?: number }): Promise<Answered<AllRequests>> {
  const changesBefore = changeCount;
  try {
    const query = RequestService.QueryGenerators.getAllRequestsQuery();
    const { data } = await ApiClient.query(query, overrides);
    // An answer that was on its way during a change may know nothing of it.
    return changeCount === changesBefore ? { data } : fetchAll({ staleTime: 0 });
  } catch (failure) {
    const errors = getQueryErrors(failure);
    return { errors: errors.length > 0 ? errors : ['Unknown Error'] };
  }
}

const sortIntoLists = (answer: AllRequests = {}) =>
  Object.fromEntries(
    REQUEST_TYPES.map((kind) => [
      kind,
      { inbounds: answer[`${kind}_inbound`] ?? [], outbounds: answer[`${kind}_outbound`] ?? [] },
    ]),
  ) as Record<string, RequestState[RequestKind]> as RequestState;

/** Cheap to call whenever a screen shows: all callers share one answer while it is fresh. */
export const getAllRequests =
  (): Operation<Promise<Outcome<'request/GET_REQUESTS_COMPLETED'>>> => (dispatch, getState) => {
    const counters = getState().auth.user?.notifications ?? {};
    const hasUnread = REQUEST_TYPES.some((kind) => counters[`${kind}_requests`] > 0);
    return dispatch(
      serverOperation({
        start: { type: 'request/GET_REQUESTS' },
        request: () => fetchAll(hasUnread ? { staleTime: FRESH_WHILE_UNREAD } : {}),
        completed: (answer) => ({
          type: 'request/GET_REQUESTS_COMPLETED',
          requestTypes: REQUEST_TYPES,
          requests: sortIntoLists(answer),
        }),
        failed: { type: 'request/GET_REQUESTS_ERRORS', requestTypes: REQUEST_TYPES },
      }),
    );
  };

/** Who has been asked into one league or conversation. */
export const getAllRequested =
  (
    requestType: RequestKind,
    typeId: string,
  ): Operation<Promise<Outcome<'request/GET_All_REQUESTED_COMPLETED'>>> =>
  (dispatch, getState) => {
    const userId = getState().auth.user?.user_id;
    return dispatch(
      serverOperation({
        start: { type: 'request/GET_All_REQUESTED' },
        request: () => ofTargetRequest({ request_type: requestType, type_id: typeId }),
        completed: (requests = []) => ({
          type: 'request/GET_All_REQUESTED_COMPLETED',
          requests,
          typeId,
          requestType,
          userId,
        }),
        failed: { type: 'request/GET_All_REQUESTED_ERRORS' },
      }),
    );
  };

/** For the caller alone: the store does not keep the answer. */
export const getInboundRequests = (requestType: RequestKind) =>
  serverOperation({
    request: () => inboundsRequest({ request_type: requestType }),
    completed: (requests = []) => ({
      type: 'request/GET_INBOUND_REQUEST_COMPLETED',
      requestType,
      requests,
    }),
    failed: { type: 'request/GET_INBOUND_REQUEST_ERRORS' },
  });

/** For the caller alone: the store does not keep the answer. */
export const getOutboundRequests = (requestType: RequestKind) =>
  serverOperation({
    request: () => outboundsRequest({ request_type: requestType }),
    completed: (requests = []) => ({
      type: 'request/GET_OUTBOUND_REQUEST_COMPLETED',
      requestType,
      requests,
    }),
    failed: { type: 'request/GET_OUTBOUND_REQUEST_ERRORS' },
  });
