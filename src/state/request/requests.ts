import { field, mutation, query } from '@/core/api';
import { REQUEST_FIELDS } from '@/core/services';
import type { FriendRequest, RequestKind } from './types';

const KIND = { request_type: 'String!' } as const;
interface KindArgs {
  request_type: RequestKind;
}

const TARGET = { ...KIND, type_id: 'String!' } as const;
type TargetArgs = KindArgs & { type_id: string };

const SENT = { ...TARGET, requestee_id: 'String!' } as const;
type SentArgs = TargetArgs & { requestee_id: string };

const RECEIVED = { ...TARGET, requester_id: 'String!' } as const;
type ReceivedArgs = TargetArgs & { requester_id: string };

export const inboundRequestsField = (kind: RequestKind) =>
  field<FriendRequest[]>('inbound_requests', { request_type: ['String!', kind] }, REQUEST_FIELDS);

export const inboundsRequest = query<KindArgs, FriendRequest[]>(
  'inbound_requests',
  KIND,
  REQUEST_FIELDS,
);

export const outboundsRequest = query<KindArgs, FriendRequest[]>(
  'outbound_requests',
  KIND,
  REQUEST_FIELDS,
);

export const ofTargetRequest = query<TargetArgs, FriendRequest[]>(
  'requests',
  TARGET,
  REQUEST_FIELDS,
);

export const sendingRequest = mutation<SentArgs, FriendRequest>(
  'send_request',
  SENT,
  REQUEST_FIELDS,
);

export const withdrawalRequest = mutation<SentArgs, boolean>('cancel_request', SENT);

const answer = (name: string) =>
  mutation<ReceivedArgs, boolean>(name, RECEIVED, undefined, { isShared: true });

export const acceptanceRequest = answer('accept_request');
export const refusalRequest = answer('decline_request');
