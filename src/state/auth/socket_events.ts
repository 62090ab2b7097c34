import type { SocketEvents } from '@/core/realtime';
import * as events from './account_events';

export const authSocketEvents: SocketEvents = {
  user: {
    account_verified: events.accountVerifiedReceived,
    notifications: events.accountNotificationUpdateReceived,
    cookies_updated: ({ cookies }: { cookies: number }) => events.onCookiesUpdatedReceived(cookies),
    user_updated: events.onUserUpdated,
    user_metadata_updated: events.onUserMetadataUpdated,
  },
};
