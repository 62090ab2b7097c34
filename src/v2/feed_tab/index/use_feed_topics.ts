import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppDispatch, useAppStore } from '@/core/store';
import { CHANNEL_ID, clearJustJoinedChannelsMap, getMetadataForChannels } from '@/state/channel';
import {
  getMyFeedTopicsData,
  loadLatestTopics,
  loadTopicFeed,
  loadTrendingTopics,
} from '@/state/topic';
import { useAppState } from '@/ui/hooks';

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

/** Fetches the feed: at first, by hand, and when the app comes back to it. It has no second page. */
export function useFeedTopics() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isFocused = useIsFocused();
  const appState = useAppState();
  const lastAppState = useRef(appState);
  // When the feed is built anew, what the reader had stays in sight meanwhile.
  const [loading, setLoading] = useState(
    () => getMyFeedTopicsData(store.getState()).trendingTopics.length === 0,
  );
  const [hasFailed, setHasFailed] = useState(false);
  const [isPullingToRefresh, setIsPullingToRefresh] = useState(false);

  async function load() {
    const { channels, justJoinedChannelsMap } = store.getState().channel;
    if (Object.keys(justJoinedChannelsMap).length > 0) dispatch(clearJustJoinedChannelsMap());
    const others = USUAL_CHANNELS.filter((id) => !channels.includes(id));
    const outcomes = await Promise.all([
      dispatch(loadTrendingTopics(channels, LONGEST_LIST)),
      dispatch(loadLatestTopics(channels, LONGEST_LIST)),
      channels.length < ENOUGH_CHANNELS
        ? dispatch(loadTopicFeed(others, MOST_SUGGESTIONS))
        : undefined,
      // For the topics' tags, and what the user may do about them.
      dispatch(getMetadataForChannels()),
    ]);
    setHasFailed(outcomes.slice(0, 3).some((outcome) => outcome?.errors));
    setLoading(false);
  }

  async function pull() {
    setIsPullingToRefresh(true);
    await load();
    setIsPullingToRefresh(false);
  }

  function retry() {
    setLoading(true);
    load();
  }

  const start = useEffectEvent(load);
  useEffect(() => {
    start();
  }, []);

  const comeBack = useEffectEvent(() => {
    if (isFocused) load();
  });
  useEffect(() => {
    if (appState === 'active' && lastAppState.current !== 'active') comeBack();
    lastAppState.current = appState;
  }, [appState]);

  return { loading, hasFailed, isPullingToRefresh, pull, retry };
}
