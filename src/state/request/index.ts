import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export { acceptRequest, cancelRequest, declineRequest, sendRequest } from './changes';
export {
  getAllRequested,
  getAllRequests,
  getInboundRequests,
  getOutboundRequests,
  markRequestsStale,
} from './lists';
export * from './selectors';
export {
  newRequestReceived,
  requestAcceptedReceived,
  requestDeletedReceived,
  requestSocketEvents,
} from './socket_events';
export {
  type FriendRequest,
  RequestFilter,
  type RequestKind,
  type RequestLists,
  RequestType,
  type TypeData,
} from './types';

registerSelectors(selectors);
