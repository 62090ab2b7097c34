import { useEffect, useState } from 'react';
import { logException } from '@/core/crash';
import { type AppDispatch, useAppStore } from '@/core/store';
import { findSteadyStretch } from '@/state/network';
import { Duration } from '@/utils/duration';
import { shareRuns } from '@/utils/take_turns';
import { useReportLoading } from './use_report_loading';
import { useSyncedRef } from './use_synced_ref';

/** Before a load that gets no answer, though others do, is repeated more than once. */
const REPEAT_AFTER = Duration.seconds(5);

const shared = shareRuns();

interface Ended<Result> {
  key: string;
  result?: Result;
  hasFailed: boolean;
  /** The connection took the answer with it. */
  isLost: boolean;
  repetitions: number;
  isRepeating?: boolean;
}

const hasErrors = (result: unknown): boolean =>
  Array.isArray(result) ? result.some(hasErrors) : Boolean(Object(result).errors);

/**
 * Asks for what a view needs, right after it has been drawn, and again when the key changes. Views
 * that ask under one key meanwhile share one request. A view that shows what is held while it asks
 * for the newest leaves `isMissing` out.
 *
 * What was lost with the connection is asked for again by itself, once that is back and the view is
 * in sight. Until the answer is there, the view shows what it showed.
 */
export function useLoadWhenMissing<Result>(
  /** Names the request with all its arguments. */
  key: string,
  load: (dispatch: AppDispatch) => Promise<Result>,
  isMissing = true,
) {
  const store = useAppStore();
  const latestLoadRef = useSyncedRef(load);
  const [lastEnded, setEnded] = useState<Ended<Result>>();
  const ended = lastEnded?.key === key ? lastEnded : undefined;
  const loading = isMissing && !ended;
  const repetitions = ended?.repetitions ?? 0;
  const isRepeating = isMissing && !!ended?.isRepeating;
  const isWaiting = isMissing && !!ended?.isLost && !isRepeating;
  useReportLoading(loading);

  useEffect(() => {
    if (!loading && !isRepeating) return;
    let isWanted = true;
    const timer = setTimeout(async () => {
      const stretch = findSteadyStretch(store.getState());
      const userId = store.getState().auth?.user?.user_id;
      const answer = await shared(`${userId} ${key}`, () =>
        latestLoadRef.current(store.dispatch),
      ).then(
        (result) => ({ result, hasFailed: hasErrors(result) }),
        (error) => {
          logException(error);
          return { result: undefined, hasFailed: true };
        },
      );
      if (!isWanted) return;
      const isSteady = stretch !== undefined && stretch === findSteadyStretch(store.getState());
      // Some loads keep to themselves what became of them.
      const isLost = !isSteady && (answer.hasFailed || answer.result === undefined);
      setEnded({ key, ...answer, isLost, repetitions: repetitions + Number(isRepeating) });
    });
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isRepeating, key, latestLoadRef, loading, repetitions, store]);

  useEffect(() => {
    if (!isWaiting) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const repeatWhenSteady = () => {
      if (timer || findSteadyStretch(store.getState()) === undefined) return;
      timer = setTimeout(
        () => setEnded((one) => one && { ...one, isRepeating: true }),
        repetitions && REPEAT_AFTER,
      );
    };
    repeatWhenSteady();
    const unsubscribe = store.subscribe(repeatWhenSteady);
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [isWaiting, repetitions, store]);

  return {
    loading,
    hasFailed: isMissing && Boolean(ended?.hasFailed),
    result: ended?.result,
    retry: () => setEnded(undefined),
  };
}
