import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppDispatch, useAppStore } from '@/core/store';
import { getChannel, getChannelMeta } from '@/state/channel';
import { getPermissions } from '@/state/role';
import {
  getTopicsData,
  loadTopics,
  loadTrendingChannelTopics,
  type TopicPageOptions,
} from '@/state/topic';
import { useAppState, useMessageBus, useSyncedRef } from '@/ui/hooks';

/** So long the sign of a pull stays, or it would only flash. */
const PULL_END = 500;

type Status = 'loading' | 'failed' | 'ready';

/** Fetches a channel's topics: at first, by hand, after the app was away, and page by page. */
export function useChannelTopics(channelId: string) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const appState = useAppState();
  const lastAppState = useRef(appState);
  const [status, setStatus] = useState<Status>('loading');
  const [isPullingToRefresh, setIsPullingToRefresh] = useState(false);
  const [pageStatus, setPageStatus] = useState<Status>('ready');
  // The list may ask again before the first question has been drawn.
  const isPaging = useRef(false);

  const getOrder = (): TopicPageOptions => {
    const orderBy = getChannel(getState(), channelId)?.sort_order;
    return orderBy ? { orderBy } : {};
  };

  async function load({ isRefresh = false } = {}) {
    const metadata = dispatch(getChannelMeta(channelId));
    // What the user may see is part of it.
    if (!isRefresh) await metadata;
    const permissions = getPermissions(getState(), channelId);
    const order = getOrder();
    const pages: TopicPageOptions[] = [{ showHidden: false, ...order }];
    if (permissions.topic_view_hidden) pages.push({ showHidden: true, ...order });
    if (isRefresh && permissions.topic_edit) pages.push({ showShadowed: true });
    const [open] = await Promise.all([
      ...pages.map((options) => dispatch(loadTopics(channelId, options))),
      dispatch(loadTrendingChannelTopics(channelId)),
      metadata,
    ]);
    setStatus(open && 'errors' in open && open.errors ? 'failed' : 'ready');
  }

  async function pull() {
    setIsPullingToRefresh(true);
    await load({ isRefresh: true });
    setTimeout(() => setIsPullingToRefresh(false), PULL_END);
  }

  function retry() {
    setStatus('loading');
    load();
  }

  const countLatest = () => getTopicsData(getState(), channelId).latestTopics.length;

  async function loadMore() {
    if (isPaging.current || !getState().topic.paginationStatus[channelId]) return;
    isPaging.current = true;
    setPageStatus('loading');
    const before = countLatest();
    let hasFailed = false;
    // A page of topics that have been deleted meanwhile would leave the list as it is, and it would
    // not ask again.
    while (!hasFailed && countLatest() === before && getState().topic.paginationStatus[channelId]) {
      // Not after the last one shown: where that was deleted, the same page would come for ever.
      const last = getState().topic.topics[channelId]?.at(-1);
      const page = { showHidden: false, before: last, ...getOrder() };
      hasFailed = !!(await dispatch(loadTopics(channelId, page))).errors;
    }
    isPaging.current = false;
    setPageStatus(hasFailed ? 'failed' : 'ready');
  }

  const start = useEffectEvent(load);
  useEffect(() => {
    start();
  }, []);

  const comeBack = useEffectEvent(() => load({ isRefresh: true }));
  useEffect(() => {
    if (appState === 'active' && lastAppState.current === 'background') comeBack();
    lastAppState.current = appState;
  }, [appState]);

  const latestRefreshRef = useSyncedRef(() => status !== 'loading' && load({ isRefresh: true }));
  useMessageBus(
    (stream) =>
      stream
        .filter((event) => event.type === 'channel' && event.action === 'joined')
        .filter((event) => event.channelId === channelId)
        .subscribe(() => latestRefreshRef.current()),
    [channelId],
  );

  return { status, retry, isPullingToRefresh, pull, pageStatus, loadMore };
}
