/*
 * Gives a function that posts a topic and, after a lost answer, first looks for it among the
 * user's own in the channel. `makeAfterLoss` gets both ways as callbacks, and each leaves its
 * topic in the variable that is returned.
 */
import { useRef } from 'react';
import type { Failure } from '@/core/api';
import { useAppDispatch, useAppStore } from '@/core/store';
import { makeAfterLoss } from '@/state/make_after_loss';
import {
  createTopic,
  getTopicsData,
  loadTopics,
  type Topic,
  type TopicExtras,
} from '@/state/topic';
import { getTypedTitle } from './typed_title';

interface Post extends TopicExtras {
  channelId: string;
  title: string;
  /** `useSending` tells. */
  isAfterLoss: boolean;
}

/** Posts a topic that isn't in its channel already, because the answer to the last try was lost. */
export function usePostOnce() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  /** The user may have posted the same words before. */
  const earlierId = useRef<string>(undefined);

  return async ({ channelId, title, isAfterLoss, ...extras }: Post) => {
    const findOwn = () =>
      getTopicsData(getState(), channelId).latestTopics.find(
        (one) => one.author_id === getState().auth.user?.user_id && getTypedTitle(one) === title,
      );
    // Noted on a fresh try only. After a loss it must keep the id from before that try, or the
    // topic just posted would be taken for the old one.
    if (!isAfterLoss) earlierId.current = findOwn()?.topic_id;
    let topic: Topic | undefined;
    const failure: Partial<Failure> = await dispatch(
      makeAfterLoss({
        isAfterLoss,
        reload: loadTopics(channelId),
        isMade() {
          topic = findOwn();
          // The match of before is no proof that the lost try went through.
          if (topic?.topic_id === earlierId.current) topic = undefined;
          return !!topic;
        },
        async make() {
          const made = await dispatch(createTopic(channelId, title, extras));
          topic = made.topic;
          return made;
        },
      }),
    );
    return { ...failure, topic };
  };
}
