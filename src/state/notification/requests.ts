/*
 * Declares the server mutations for the push token, the badge and the counters; each lists its
 * variables both as a TypeScript type and as server type names, so the two must change together.
 */
import { mutation } from '@/core/api';

export const syncPushTokenRequest = mutation<
  { has_permission: boolean; token_type: string; token: string; device_id?: string },
  boolean
>('sync_push_token', {
  has_permission: 'Boolean',
  token_type: 'String',
  token: 'String',
  device_id: 'String',
});

export const syncBadgeCountRequest = mutation<{ count: number }, boolean>('sync_badge_count', {
  count: 'Int',
});

export const clearNotificationsRequest = mutation<{ notification_types: string[] }, boolean>(
  'clear_notifications',
  { notification_types: '[String]' },
);
