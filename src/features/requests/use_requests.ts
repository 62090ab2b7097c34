import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getAllRequests, getVisibleNotifications, RequestFilter } from '@/state/request';

const FILTERS = {
  league: RequestFilter.LEAGUE,
  inbox: RequestFilter.INBOX,
  squad: RequestFilter.SQUAD,
};

export type FilterName = keyof typeof FILTERS;

/** The newest requests to the user, the oldest of them first. Without a filter, those of all kinds. */
export const useRequests = (filter?: FilterName, most = Number.POSITIVE_INFINITY) =>
  useAppSelector((state) => getVisibleNotifications(state, most, filter && FILTERS[filter]));

/** Asks for the requests now, and whenever the app comes to the front. */
export function useRequestsLoad() {
  const dispatch = useAppDispatch();
  const isInFront = useAppSelector((state) => state.nativeUI.appState === 'active');
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const load = async () => {
    setStatus('loading');
    setStatus((await dispatch(getAllRequests())).errors ? 'failed' : 'loaded');
  };
  const onInFront = useEffectEvent(load);
  useEffect(() => {
    if (isInFront) onInFront();
  }, [isInFront]);

  return { status, load };
}
