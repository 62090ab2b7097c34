import { AnalyticsTracker } from '@/core/analytics';
import { type Operation, serverOperation } from '@/core/store';
import { encodeAttachment } from '@/state/comment/sending';
import type { OutgoingAttachment } from '@/state/comment/types';
import { type Made, makeOnce } from '@/state/make_once';
import { getTopic, loadTopics } from './loads';
import * as requests from './requests';
import { getTopicsData } from './selectors';
import { getTypedTitle } from './typed_title';
import type { Topic } from './types';

export interface TopicExtras {
  channelTags?: readonly string[] | null;
  attachment?: Omit<OutgoingAttachment, 'id'> | null;
}

const at = (topicId: string, channelId: string) => ({ topic_id: topicId, channel_id: channelId });

const sendTopic = (channelId: string, title: string, extras: TopicExtras) =>
  serverOperation({
    start: { type: 'topic/CREATE_TOPIC', channelId },
    async request() {
      const answer = await requests.createTopicRequest({
        channel_id: channelId,
        title,
        channel_tags: extras.channelTags ?? [],
        ...encodeAttachment({ type: extras.attachment?.type, data: extras.attachment?.data }),
      });
      AnalyticsTracker.trackTopicCreate();
      return answer;
    },
    completed: (topic) => topic && { type: 'topic/CREATE_TOPIC_COMPLETED', channelId, topic },
    failed: { type: 'topic/CREATE_TOPIC_ERROR', channelId },
    reload: loadTopics(channelId),
  });

export const createTopic =
  (
    channelId: string,
    title: string,
    extras: TopicExtras = {},
  ): Operation<Promise<Made<{ topic: Topic }>>> =>
  (dispatch, getState) =>
    dispatch(
      makeOnce({
        name: `topic in ${channelId}`,
        details: JSON.stringify([title, extras]),
        question: 'Your last topic may still be on its way. Post another?',
        makes: 'topic',
        id: 'topic_id',
        list: () =>
          getTopicsData(getState(), channelId).latestTopics.filter(
            (one) =>
              one.author_id === getState().auth.user?.user_id && getTypedTitle(one) === title,
          ),
        reload: loadTopics(channelId),
        make: () => dispatch(sendTopic(channelId, title, extras)),
      }),
    );

export const changeTopicTitle = (topicId: string, channelId: string, title: string) =>
  serverOperation({
    start: { type: 'topic/UPDATE_TOPIC', channelId },
    request: () => requests.changeTitleRequest({ ...at(topicId, channelId), title }),
    completed: (topic) => topic && { type: 'topic/UPDATE_TOPIC_COMPLETED', channelId, topic },
    failed: { type: 'topic/UPDATE_TOPIC_ERROR', channelId },
    reload: getTopic(channelId, topicId),
  });

const changeChannelTag =
  (
    type: 'topic/ADD_CHANNEL_TAG' | 'topic/REMOVE_CHANNEL_TAG',
    send: typeof requests.addChannelTagRequest,
  ) =>
  (topicId: string, channelId: string, tag: string) =>
    serverOperation({
      start: { type, channelId },
      request: () => send({ ...at(topicId, channelId), channel_tag: tag }),
      completed: (topic) =>
        topic && { type: `${type}_COMPLETED` as const, channelId, topic, topicId, tag },
      failed: { type: `${type}_ERROR` as const, channelId },
      reload: getTopic(channelId, topicId),
    });

export const addChannelTag = changeChannelTag(
  'topic/ADD_CHANNEL_TAG',
  requests.addChannelTagRequest,
);

export const removeChannelTag = changeChannelTag(
  'topic/REMOVE_CHANNEL_TAG',
  requests.removeChannelTagRequest,
);

export const updateChannelTags = (
  topicId: string,
  channelId: string,
  tags: readonly string[] = [],
) =>
  serverOperation({
    start: { type: 'topic/UPDATE_CHANNEL_TAGS', channelId },
    request: () =>
      requests.updateChannelTagsRequest({ ...at(topicId, channelId), channel_tags: tags }),
    completed: (topic) =>
      topic && { type: 'topic/UPDATE_CHANNEL_TAGS_COMPLETED', channelId, topic, topicId, tags },
    failed: { type: 'topic/UPDATE_CHANNEL_TAGS_ERROR', channelId },
    reload: getTopic(channelId, topicId),
  });

const changePlayerTag =
  (
    type: 'topic/ADD_PLAYER_TAG' | 'topic/REMOVE_PLAYER_TAG',
    send: typeof requests.addPlayerTagRequest,
  ) =>
  (playerId: string, sport: string, topicId: string, channelId: string) => {
    const tag = { playerId, sport, topicId, channelId };
    return serverOperation({
      start: { type, ...tag },
      request: () => send({ ...at(topicId, channelId), player_id: playerId, sport }),
      completed: () => ({ type: `${type}_COMPLETED` as const, ...tag }),
      failed: { type: `${type}_ERROR` as const },
      reload: getTopic(channelId, topicId),
    });
  };

export const addPlayerTag = changePlayerTag('topic/ADD_PLAYER_TAG', requests.addPlayerTagRequest);

export const removePlayerTag = changePlayerTag(
  'topic/REMOVE_PLAYER_TAG',
  requests.removePlayerTagRequest,
);

const moderate =
  (
    type: 'topic/DELETE_TOPIC' | 'topic/PIN_TOPIC' | 'topic/UNPIN_TOPIC',
    send: typeof requests.pinTopicRequest,
  ) =>
  (topicId: string, channelId: string) =>
    serverOperation({
      start: { type, channelId, topicId },
      request: () => send(at(topicId, channelId)),
      completed: () => ({ type: `${type}_COMPLETED` as const, channelId, topicId }),
      failed: { type: `${type}_ERROR` as const, channelId, topicId },
      reload: getTopic(channelId, topicId),
    });

export const deleteTopic = moderate('topic/DELETE_TOPIC', requests.deleteTopicRequest);
export const pinTopic = moderate('topic/PIN_TOPIC', requests.pinTopicRequest);
export const unpinTopic = moderate('topic/UNPIN_TOPIC', requests.unpinTopicRequest);

/** Takes a topic out of everybody's lists but its author's. */
export const shadowTopic = (topicId: string, channelId: string) =>
  serverOperation({
    start: { type: 'topic/SHADOW_TOPIC', channelId, topicId },
    request: () => requests.shadowTopicRequest(at(topicId, channelId)),
    completed: (isSuccess) =>
      isSuccess
        ? { type: 'topic/SHADOW_TOPIC_COMPLETED', channelId, topicId, isSuccess }
        : undefined,
    failed: { type: 'topic/SHADOW_TOPIC_ERROR', channelId, topicId },
    reload: loadTopics(channelId),
  });

/** Sends a topic to the channel's members, as a notification of that tag. */
export const pushTopic = (topicId: string, channelId: string, tag?: string) =>
  serverOperation({
    request: () =>
      requests.pushTopicRequest({ ...at(topicId, channelId), channel_tag: tag || undefined }),
    completed: (topic) => topic && { type: 'topic/PUSH_TOPIC_COMPLETED', channelId, topic },
    failed: { type: 'topic/PUSH_TOPIC_ERROR' },
    reload: getTopic(channelId, topicId),
  });
