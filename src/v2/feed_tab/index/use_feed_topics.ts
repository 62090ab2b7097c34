import { useState } from 'react';
import { type Operation, useAppDispatch } from '@/core/store';
import { CHANNEL_ID, clearJustJoinedChannelsMap, getMetadataForChannels } from '@/state/channel';
import { loadLatestTopics, loadTopicFeed, loadTrendingTopics } from '@/state/topic';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';

const LONGEST_LIST = 100;
const MOST_SUGGESTIONS = 50;
/** Whoever has joined fewer also gets topics of the usual channels. */
const ENOUGH_CHANNELS = 5;
const USUAL_CHANNELS = [
  CHANNEL_ID.ALERT,
  CHANNEL_ID.NFL,
  CHANNEL_ID.NBA,
  CHANNEL_ID.NHL,
  CHANNEL_ID.MLB,
];

const loadFeed = (): Operation<Promise<unknown[]>> => (dispatch, getState) => {
  const { channels, justJoinedChannelsMap } = getState().channel;
  if (Object.keys(justJoinedChannelsMap).length > 0) dispatch(clearJustJoinedChannelsMap());
  const others = USUAL_CHANNELS.filter((id) => !channels.includes(id));
  return Promise.all([
    dispatch(loadTrendingTopics(channels, LONGEST_LIST)),
    dispatch(loadLatestTopics(channels, LONGEST_LIST)),
    channels.length < ENOUGH_CHANNELS
      ? dispatch(loadTopicFeed(others, MOST_SUGGESTIONS))
      : undefined,
    // For the topics' tags, and what the user may do about them.
    dispatch(getMetadataForChannels()),
  ]);
};

/** Fetches the feed: at first, by hand, and when the app or the network comes back. It has no second page. */
export function useFeedTopics() {
  const dispatch = useAppDispatch();
  const [isPullingToRefresh, setIsPullingToRefresh] = useState(false);
  const { loading, hasFailed, retry } = useLoadWhenMissing(`feed ${useReturns()}`, (send) =>
    send(loadFeed()),
  );

  async function pull() {
    setIsPullingToRefresh(true);
    await dispatch(loadFeed());
    setIsPullingToRefresh(false);
  }

  return { loading, hasFailed, isPullingToRefresh, pull, retry };
}
