import type { Failure } from '@/core/api';
import type { FriendRequest, RequestKind, RequestState, TypeData } from './types';

interface Target {
  requestType: RequestKind;
  typeId: string;
}

type Received = Target & { requesterId: string };
type Sent = Target & { requesteeId: string };

/** Brings back what had left the lists in advance. */
type RemovalFailure = Failure & { requestType: RequestKind; removed: readonly FriendRequest[] };

interface Listed {
  requestType: RequestKind;
  requests: readonly FriendRequest[];
}

declare module '@/core/store/types' {
  interface RootState {
    request: RequestState;
  }
  interface ActionPayloads {
    'request/GET_REQUESTS': object;
    'request/GET_REQUESTS_COMPLETED': {
      requestTypes: readonly RequestKind[];
      requests: RequestState;
    };
    'request/GET_REQUESTS_ERRORS': Failure & { requestTypes: readonly RequestKind[] };
    'request/GET_All_REQUESTED': object;
    'request/GET_All_REQUESTED_COMPLETED': Listed & { typeId: string; userId: string | undefined };
    'request/GET_INBOUND_REQUEST_COMPLETED': Listed;
    'request/GET_OUTBOUND_REQUEST_COMPLETED': Listed;

    'request/SEND_REQUEST': Sent;
    'request/SEND_REQUEST_COMPLETED': Sent & { request?: FriendRequest };
    'request/CANCEL_REQUEST': Sent;
    'request/CANCEL_REQUEST_COMPLETED': Sent;
    'request/CANCEL_REQUEST_ERRORS': RemovalFailure;
    'request/ACCEPT_REQUEST': Received;
    'request/ACCEPT_REQUEST_COMPLETED': Received & { typeData?: TypeData };
    'request/DECLINE_REQUEST': Received;
    'request/DECLINE_REQUEST_COMPLETED': Received;
    'request/DECLINE_REQUEST_ERRORS': RemovalFailure;

    'request/NEW_REQUEST_RECEIVED': { request: FriendRequest };
    'request/REQUEST_ACCEPTED_RECEIVED': { request: FriendRequest; typeData?: TypeData };
    'request/REQUEST_DELETED_RECEIVED': { request: FriendRequest };
  }
}
