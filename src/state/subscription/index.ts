import { type Operation, type Outcome, serverOperation } from '@/core/store';
import { isSubscribedRequest, subscribeRequest, unsubscribeRequest } from './requests';

/** Whether the user is notified of a topic's new messages. */
export const isSubscribed =
  (typeId: string): Operation<Promise<Outcome<'subscription/IS_SUBSCRIBED_COMPLETED'>>> =>
  (dispatch, getState) => {
    const asked = { userId: getState().auth.user?.user_id, typeId };
    return dispatch(
      serverOperation({
        request: () => isSubscribedRequest({ type_id: typeId }),
        completed: (answer) => ({
          type: 'subscription/IS_SUBSCRIBED_COMPLETED',
          ...asked,
          isSubscribed: !!answer,
        }),
        failed: { type: 'subscription/IS_SUBSCRIBED_ERROR', ...asked },
      }),
    );
  };

export const subscribeToTopic = (channelId: string, topicId: string, userIds: readonly string[]) =>
  serverOperation({
    request: () =>
      subscribeRequest({ channel_id: channelId, topic_id: topicId, user_ids: userIds }),
    completed: (answer) => ({
      type: 'subscription/SUBSCRIBE_TO_TOPIC_COMPLETED',
      topicId,
      userIds,
      isSubscribed: !!answer,
    }),
    failed: { type: 'subscription/SUBSCRIBE_TO_TOPIC_ERROR', topicId, userIds },
    reload: isSubscribed(topicId),
  });

export const unsubscribeFromTopic =
  (topicId: string): Operation<Promise<Outcome<'subscription/UNSUBSCRIBE_FROM_TOPIC_COMPLETED'>>> =>
  (dispatch, getState) => {
    const leaving = { userId: getState().auth.user?.user_id, topicId };
    return dispatch(
      serverOperation({
        request: () => unsubscribeRequest({ topic_id: topicId }),
        completed: (answer) => ({
          type: 'subscription/UNSUBSCRIBE_FROM_TOPIC_COMPLETED',
          ...leaving,
          isUnsubscribed: !!answer,
        }),
        failed: { type: 'subscription/UNSUBSCRIBE_FROM_TOPIC_ERROR', ...leaving },
        reload: isSubscribed(topicId),
      }),
    );
  };
