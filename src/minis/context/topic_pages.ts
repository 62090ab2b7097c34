/*
 * Topics of a channel are cut into pages for minis to read, and a page is loaded by naming the
 * topic it follows. Both podcasts and videos come from the same factory and differ in their
 * channel and in the event they track.
 */
import { createSelector } from 'reselect';
import { AnalyticsTracker } from '@/core/analytics';
import type { Operation, RootState } from '@/core/store';
import { getTopicSource, loadTopics, TOPIC_CONSTANTS, type Topic } from '@/state/topic';
import { Duration } from '@/utils/duration';
import { sliceIntoChunks } from '@/utils/shorten_lists';

const { lastTopicId, numTopicsPerPage, podcastChannelId, videoChannelId } = TOPIC_CONSTANTS;
const TIMES = { cacheTime: Duration.minutes(5), staleTime: Duration.minutes(5) };

type Pages = readonly (readonly Topic[])[];

const createPagesSelector = (channelId: string) =>
  createSelector(
    (state: RootState) => state.topic.topics[channelId],
    (state: RootState) => state.topic.topicsMap,
    (ids = [], topicsMap): Pages => {
      // Takes the ids up to and including the marker. With the marker at index 2 of 5 the end is
      // 3; without it, -1 + 1 = 0 falls back to all 5.
      const end = ids.indexOf(lastTopicId) + 1 || ids.length;
      // An id whose topic isn't in the map adds nothing, so pages hold no gaps.
      const topics = ids.slice(0, end).flatMap((id) => topicsMap[id] ?? []);
      return sliceIntoChunks(topics, numTopicsPerPage);
    },
  );

/** How many topics there are of each podcast or video channel. */
function countSources(topics: readonly Topic[]): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const topic of topics) {
    const source = getTopicSource(topic);
    if (source) counts[source] = (counts[source] ?? 0) + 1;
  }
  return counts;
}

type Track = (page: number, topicsBySource: Record<string, number>) => void;

function topicPages(channelId: string, track: Track) {
  const select = createPagesSelector(channelId);
  /** The topics that follow the page before; without one, the newest. */
  const load =
    (page: number): Operation<Promise<unknown>> =>
    (dispatch, getState) => {
      // Page 2 follows the last topic of page 1. Page 0 looks at index -1, finds nothing and so
      // names no topic.
      const before = select(getState())[page - 1]?.[numTopicsPerPage - 1]?.topic_id;
      return dispatch(
        loadTopics(channelId, { before }, TIMES, (isCached, topics) => {
          // Answers from the cache are not tracked as another view.
          if (!isCached) track(page, countSources(topics));
        }),
      );
    };
  return { select, load };
}

export const podcasts = topicPages(podcastChannelId, (...event) =>
  AnalyticsTracker.mini_trackViewPodcastPage(...event),
);
export const videos = topicPages(videoChannelId, (...event) =>
  AnalyticsTracker.mini_trackViewVideoPage(...event),
);
