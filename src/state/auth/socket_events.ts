/*
 * Routes the realtime events of the `user` group to the account's handlers. The cookies event is
 * unwrapped first, because its handler takes the bare number, not the payload.
 */
import type { SocketEvents } from '@/core/realtime';
import { noted } from '@/core/store';
import * as events from './account_events';

export const authSocketEvents: SocketEvents = {
  user: {
    account_verified: events.accountVerifiedReceived,
    notifications: events.accountNotificationUpdateReceived,
    cookies_updated: noted(({ cookies }: { cookies: number }) =>
      events.onCookiesUpdatedReceived(cookies),
    ),
    user_updated: noted(events.onUserUpdated),
    user_metadata_updated: noted(events.onUserMetadataUpdated),
  },
};
