import type { FriendRequest, RequestKind } from '@/state/request';

declare module '@/core/store/types' {
  interface ActionPayloads {
    'matchmaking/SEND_MATCHMAKING_REQUEST_COMPLETED': {
      requestType: RequestKind;
      request?: FriendRequest;
    };
  }
}
