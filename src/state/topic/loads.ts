import { ApiClient, ApiClientError, type CacheTimes, prepareQuery } from '@/core/api';
import {
  type ActionOf,
  buildFailedAction,
  keepingLiveChanges,
  type Operation,
  type Outcome,
  serverOperation,
} from '@/core/store';
import { _trackChannelJoin } from '@/state/channel/membership';
import * as requests from './requests';
import type { Topic, TopicPageOptions } from './types';

async function fetchPage(channelId: string, options: TopicPageOptions, times: CacheTimes) {
  const { before, orderBy, showHidden, showShadowed } = options;
  const firstPage = { pinned: requests.pinnedTopicsField(channelId) };
  const { text, variables, readAnswers } = prepareQuery('load_topics', {
    page: requests.topicsField(channelId, options),
    ...((before ? {} : firstPage) as typeof firstPage),
  });
  const queryKey = ['load_topics', channelId, before, orderBy, showHidden, showShadowed];
  const answer = await ApiClient.GraphQL.query(text, variables, { queryKey, ...times });
  const { page = [], pinned = [] } = readAnswers(answer.data);
  return { topics: [...pinned, ...page], canPaginate: page.length > 0, cached: answer.__cached };
}

/** A page of a channel's topics. One that comes from the cache is not dispatched again. */
export const loadTopics = (
  channelId: string,
  options: TopicPageOptions = {},
  times: CacheTimes = {},
  onResult?: (cached: boolean, topics: readonly Topic[]) => void,
): Operation<Promise<Outcome<'topic/LOAD_TOPICS_COMPLETED'>>> =>
  keepingLiveChanges(async (dispatch) => {
    const asked = { channelId, isPagination: !!options.before };
    dispatch({ type: 'topic/LOAD_TOPICS', ...asked, options });
    try {
      const page = await fetchPage(channelId, options, times);
      if (page.topics.length > 0) _trackChannelJoin(channelId);
      onResult?.(page.cached, page.topics);
      const action: ActionOf<'topic/LOAD_TOPICS_COMPLETED'> = {
        type: 'topic/LOAD_TOPICS_COMPLETED',
        ...asked,
        ...page,
        options,
      };
      return page.cached ? action : dispatch(action);
    } catch (failure) {
      const reasons = failure instanceof ApiClientError ? failure.error : {};
      return dispatch(buildFailedAction({ type: 'topic/LOAD_TOPICS_ERROR', ...asked }, reasons));
    }
  });

export const loadTrendingChannelTopics = (channelId: string, limit = 50) =>
  serverOperation({
    request: () => requests.trendingInChannelRequest({ channel_id: channelId, limit }),
    completed: (topics = []) => ({
      type: 'topic/LOAD_TRENDING_CHANNEL_TOPICS_COMPLETED',
      channelId,
      topics,
    }),
    failed: { type: 'topic/LOAD_TRENDING_CHANNEL_TOPICS_ERROR' },
  });

/** A deleted topic comes too, marked as such. */
export const getTopic = (channelId: string, topicId: string) =>
  serverOperation({
    start: { type: 'topic/LOAD_TOPIC', channelId, topicId },
    request: () => requests.getTopicRequest({ topic_id: topicId, channel_id: channelId }),
    completed: (topic) => topic && { type: 'topic/LOAD_TOPIC_COMPLETED', topic },
    failed: { type: 'topic/LOAD_TOPIC_ERROR' },
  });

export const loadTrendingTopics = (channelIds: readonly string[], limit: number) =>
  serverOperation({
    start: { type: 'topic/LOAD_TRENDING_TOPICS' },
    request: () => requests.trendingTopicsRequest({ channel_ids: channelIds, limit }),
    completed: (topics = []) => ({ type: 'topic/LOAD_TRENDING_TOPICS_COMPLETED', topics }),
    failed: { type: 'topic/LOAD_TRENDING_TOPICS_ERROR' },
  });

export const loadLatestTopics = (channelIds: readonly string[], limit: number) =>
  serverOperation({
    request: () => requests.latestTopicsRequest({ channel_ids: channelIds, limit }),
    completed: (topics = []) => ({ type: 'topic/LOAD_LATEST_TOPICS_COMPLETED', topics }),
    failed: { type: 'topic/LOAD_LATEST_TOPICS_ERROR' },
  });

/** Suggestions, from channels that the user has not joined. */
export const loadTopicFeed = (channelIds: readonly string[], limit: number) =>
  serverOperation({
    request: () => requests.feedTopicsRequest({ channel_ids: channelIds, limit }),
    completed: (topics = []) => ({ type: 'topic/LOAD_TOPIC_FEED_COMPLETED', topics }),
    failed: { type: 'topic/LOAD_TOPIC_FEED_COMPLETED_ERROR' },
  });

/** What a link will show as. Nothing when that can't be told now. */
export const previewLink = async (url: string) =>
  (await requests.linkPreviewRequest({ url })).data ?? null;
