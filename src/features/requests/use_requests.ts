import { useAppSelector } from '@/core/store';
import { isAppInFront } from '@/state/native_ui';
import { getAllRequests, getVisibleNotifications, RequestFilter } from '@/state/request';
import { useDidUpdateEffect, useLoadWhenMissing } from '@/ui/hooks';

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
  const isInFront = useAppSelector(isAppInFront);
  const { loading, hasFailed, retry } = useLoadWhenMissing('requests', (dispatch) =>
    dispatch(getAllRequests()),
  );
  useDidUpdateEffect(() => isInFront && retry(), [isInFront]);
  const ended = hasFailed ? 'failed' : 'loaded';
  return { status: loading ? 'loading' : ended, load: retry } as const;
}
