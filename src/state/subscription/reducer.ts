import type { Failure } from '@/core/api';
import { createReducer } from '@/core/store';
import { type ById, mergeRecord } from '@/utils/records';

export interface SubscriptionState {
  /** The user's id, "_" and the topic's → whether it is followed, as far as that is known. */
  subscribed: ById<boolean>;
}

type Asked = { userId?: string | null; typeId: string };
type Joining = { topicId: string; userIds: readonly string[] };
type Leaving = { topicId: string; userId?: string | null };

declare module '@/core/store/types' {
  interface RootState {
    subscription: SubscriptionState;
  }
  interface ActionPayloads {
    'subscription/IS_SUBSCRIBED_COMPLETED': Asked & { isSubscribed: boolean };
    'subscription/IS_SUBSCRIBED_ERROR': Failure & Asked;
    'subscription/SUBSCRIBE_TO_TOPIC_COMPLETED': Joining & { isSubscribed: boolean };
    'subscription/SUBSCRIBE_TO_TOPIC_ERROR': Failure & Joining;
    'subscription/UNSUBSCRIBE_FROM_TOPIC_COMPLETED': Leaving & { isUnsubscribed: boolean };
    'subscription/UNSUBSCRIBE_FROM_TOPIC_ERROR': Failure & Leaving;
  }
}

const initialState: SubscriptionState = { subscribed: {} };

function note(
  { subscribed }: SubscriptionState,
  userIds: readonly Asked['userId'][],
  typeId: string,
  isSubscribed: boolean,
) {
  const entries = userIds.filter(Boolean).map((userId) => [`${userId}_${typeId}`, isSubscribed]);
  return { subscribed: mergeRecord(subscribed, Object.fromEntries(entries)) };
}

export const reducer = createReducer(initialState, {
  'subscription/IS_SUBSCRIBED_COMPLETED': (state, { userId, typeId, isSubscribed }) =>
    note(state, [userId], typeId, isSubscribed),
  'subscription/SUBSCRIBE_TO_TOPIC_COMPLETED': (state, { userIds, topicId, isSubscribed }) =>
    isSubscribed ? note(state, userIds, topicId, true) : undefined,
  'subscription/UNSUBSCRIBE_FROM_TOPIC_COMPLETED': (state, { userId, topicId, isUnsubscribed }) =>
    isUnsubscribed ? note(state, [userId], topicId, false) : undefined,
});
