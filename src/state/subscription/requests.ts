import { mutation, query } from '@/core/api';

export const isSubscribedRequest = query<{ type_id: string }, boolean>('is_subscribed', {
  type_id: 'String!',
});

export const subscribeRequest = mutation<
  { channel_id: string; topic_id: string; user_ids: readonly string[] },
  boolean
>('create_topic_subscriptions', {
  channel_id: 'String!',
  topic_id: 'String!',
  user_ids: '[String!]!',
});

export const unsubscribeRequest = mutation<{ topic_id: string }, boolean>(
  'unsubscribe_from_topic',
  { topic_id: 'String!' },
);
