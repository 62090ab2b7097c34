import { useEffect, useState } from 'react';
import { logException } from '@/core/crash';
import { type AppDispatch, useAppDispatch } from '@/core/store';
import { useSyncedRef } from './use_synced_ref';

/** The requests under way by their keys, for each user: one that sign-out gave up is not joined. */
const underWay = new WeakMap<object, Map<string, Promise<unknown>>>();

function joinOrStart<Result>(dispatch: AppDispatch, key: string, start: () => Promise<Result>) {
  const asker = dispatch((_, getState) => getState().auth?.user) ?? dispatch;
  const requests = underWay.get(asker) ?? new Map<string, Promise<unknown>>();
  underWay.set(asker, requests);
  const request = requests.get(key) ?? start().finally(() => requests.delete(key));
  requests.set(key, request);
  return request as Promise<Result>;
}

interface Ended<Result> {
  key: string;
  result?: Result;
  hasFailed: boolean;
}

const hasErrors = (result: unknown): boolean =>
  Array.isArray(result) ? result.some(hasErrors) : Boolean(Object(result).errors);

/**
 * Asks for what a view needs, right after it has been drawn, and again when the key changes. Views
 * that ask under one key meanwhile share one request. A view that shows what is held while it asks
 * for the newest leaves `isMissing` out.
 */
export function useLoadWhenMissing<Result>(
  /** Names the request with all its arguments. */
  key: string,
  load: (dispatch: AppDispatch) => Promise<Result>,
  isMissing = true,
) {
  const dispatch = useAppDispatch();
  const latestLoad = useSyncedRef(load);
  const [lastEnded, setEnded] = useState<Ended<Result>>();
  const ended = lastEnded?.key === key ? lastEnded : undefined;
  const loading = isMissing && !ended;

  useEffect(() => {
    if (!loading) return;
    let isWanted = true;
    const timer = setTimeout(async () => {
      const answer = await joinOrStart(dispatch, key, () => latestLoad.current(dispatch)).then(
        (result) => ({ result, hasFailed: hasErrors(result) }),
        (error) => {
          logException(error);
          return { hasFailed: true };
        },
      );
      if (isWanted) setEnded({ key, ...answer });
    });
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [dispatch, key, latestLoad, loading]);

  return {
    loading,
    hasFailed: isMissing && Boolean(ended?.hasFailed),
    result: ended?.result,
    retry: () => setEnded(undefined),
  };
}
