import { REQUEST_TYPES } from '@/constants/request_types';
import { type Change, createReducer } from '@/core/store';
import { keepEqual } from '@/utils/records';
import { isFrom, isSameAs, isTo } from './matching';
import type { FriendRequest, RequestKind, RequestLists, RequestState } from './types';

type Requests = readonly FriendRequest[];
type Edit = (held: Requests) => Requests;

export const initialState = Object.fromEntries(
  REQUEST_TYPES.map((kind) => [kind, {}]),
) as RequestState;

function edit(
  state: RequestState,
  kind: RequestKind,
  edits: Partial<Record<keyof RequestLists, Edit>>,
): Partial<RequestState> {
  const lists = { ...state[kind] };
  for (const side of ['inbounds', 'outbounds'] as const) {
    const change = edits[side];
    if (change) lists[side] = change(lists[side] ?? []);
  }
  return { [kind]: keepEqual(state[kind], lists) };
}

const without =
  (matches: (request: FriendRequest) => boolean): Edit =>
  (held) =>
    held.filter((request) => !matches(request));

/** A fetch may have brought them already. */
const putFirst =
  (added: Requests): Edit =>
  (held) => [...added, ...held.filter((request) => !added.some(isSameAs(request)))];

const removeAnswered: Change<RequestState, 'request/DECLINE_REQUEST'> = (state, answered) =>
  edit(state, answered.requestType, { inbounds: without(isFrom(answered)) });

const removeEnded: Change<RequestState, 'request/REQUEST_DELETED_RECEIVED'> = (
  state,
  { request },
) => {
  const remove = without(isSameAs(request));
  return edit(state, request.request_type, { inbounds: remove, outbounds: remove });
};

const addSent = (
  state: RequestState,
  { requestType, request }: { requestType?: RequestKind; request?: FriendRequest },
) => requestType && request && edit(state, requestType, { outbounds: putFirst([request]) });

export const reducer = createReducer(initialState, {
  'request/GET_REQUESTS_COMPLETED': (state, { requests }) =>
    keepEqual(state, { ...state, ...requests }),
  'request/GET_All_REQUESTED_COMPLETED': (state, { requests, requestType, typeId, userId }) =>
    edit(state, requestType, {
      outbounds: (held) => [
        ...held.filter((request) => request.type_id !== typeId),
        ...requests.filter((request) => request.requester_id === userId),
      ],
    }),
  'dm/GET_MY_DMS_COMPLETED': (state, { requests }) =>
    requests && {
      ...edit(state, 'dm_single', { inbounds: () => requests.dm_single.inbounds }),
      ...edit(state, 'dm_group', { inbounds: () => requests.dm_group.inbounds }),
    },

  'request/SEND_REQUEST_COMPLETED': addSent,
  'matchmaking/SEND_MATCHMAKING_REQUEST_COMPLETED': addSent,
  'request/CANCEL_REQUEST': (state, sent) =>
    edit(state, sent.requestType, { outbounds: without(isTo(sent)) }),
  'request/CANCEL_REQUEST_ERRORS': (state, { requestType, removed }) =>
    edit(state, requestType, { outbounds: putFirst(removed) }),

  'request/ACCEPT_REQUEST_COMPLETED': removeAnswered,
  'request/DECLINE_REQUEST': removeAnswered,
  'request/DECLINE_REQUEST_ERRORS': (state, { requestType, removed }) =>
    edit(state, requestType, { inbounds: putFirst(removed) }),

  'request/NEW_REQUEST_RECEIVED': (state, { request }) =>
    edit(state, request.request_type, { inbounds: putFirst([request]) }),
  'request/REQUEST_ACCEPTED_RECEIVED': removeEnded,
  'request/REQUEST_DELETED_RECEIVED': removeEnded,
});
