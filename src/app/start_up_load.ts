import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logException } from '@/core/crash';
import { StopWatch } from '@/core/stopwatch';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { logout } from '@/state/auth';
import { initializeApp, type StartUpData } from '@/state/bootstrap';
import { syncLocalData } from '@/state/local_data';
import { isAppInFront, showSplashScreen } from '@/state/native_ui';
import { updateBadgeNumber } from '@/state/notification';
import { useSyncedRef } from '@/ui/hooks';
import { Duration } from '@/utils/duration';
import { withinTime } from '@/utils/within_time';
import { useIsOnline } from './use_is_online';

/** After this a load may be tried again. Should its answer come all the same, it is welcome. */
const LONGEST_LOAD = Duration.seconds(15);

/** After this a load that has failed is tried again by itself. */
const RETRY_AFTER = Duration.seconds(5);

/** After a break the live connections ask for a refresh, as soon as they are back themselves. */
const LIVE_FIRST = Duration.seconds(2);

type LoadStatus = 'loading' | 'ready' | 'failed';

interface StartUpLoad {
  status: LoadStatus;
  retry: () => void;
  /** Also while a load is under way: its answer may lack what has happened since. */
  refresh: () => void;
}

/**
 * Loads what the signed-in screens need, and loads it again each time the connection or the
 * foreground returns, and while nothing has come. Once there is something to show, the status stays
 * "ready".
 */
export function useStartUpLoad(): StartUpLoad {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<LoadStatus>('loading');
  const underWay = useRef<object>(undefined);
  /** Since the connection was last lost. */
  const hasAnswered = useRef(false);
  const mayUseCopy = useAppSelector((state) => state.debug.bootAppWithCache);
  const isOnline = useIsOnline();
  const isInFront = useAppSelector(isAppInFront);

  /** What is there once stays: a load that fails later takes nothing away. */
  const show = (next: LoadStatus) => {
    setStatus((current) => (current === 'ready' ? current : next));
    if (next !== 'loading') dispatch(showSplashScreen(false));
  };

  const showData = (source: 'Cache' | 'Server') => {
    dispatch(syncLocalData());
    if (status === 'ready') return;
    StopWatch.track('app_boot', `BaseAuthView ${source} Complete`);
    show('ready');
  };

  const takeAnswer = ({ user }: StartUpData) => {
    hasAnswered.current = true;
    if (user?.deleted) return void dispatch(logout());
    showData('Server');
    // What was read elsewhere while the app was away came with no event.
    if (user) dispatch(updateBadgeNumber(user.notifications));
  };

  const load = async (isByItself = false) => {
    if (underWay.current) return;
    const thisLoad = {};
    underWay.current = thisLoad;
    const isRefresh = status === 'ready';
    const takeCopy = isRefresh || !mayUseCopy ? undefined : () => showData('Cache');
    if (!isRefresh && !isByItself) show('loading');
    const task = dispatch(initializeApp(isRefresh, undefined, takeCopy, takeAnswer));
    await withinTime(task.catch(logException), LONGEST_LOAD);
    if (underWay.current === thisLoad) underWay.current = undefined;
    if (!isRefresh && !underWay.current) show('failed');
  };
  const startLoad = useEffectEvent(load);

  // Also without a connection: the device's own copy may do.
  useEffect(() => {
    startLoad();
  }, []);

  const loadInFront = useEffectEvent(() => {
    if (isOnline && isInFront) load();
  });
  useEffect(() => {
    if (isInFront) loadInFront();
  }, [isInFront]);

  const loadUnlessRefreshed = useEffectEvent(() => {
    if (!hasAnswered.current) loadInFront();
  });
  const hasDataRef = useSyncedRef(status === 'ready');
  useEffect(() => {
    if (!isOnline) {
      // A request that the connection took with it may never end: the next load doesn't wait for it.
      underWay.current = undefined;
      hasAnswered.current = false;
      return;
    }
    if (!hasDataRef.current) return loadInFront();
    const timer = setTimeout(() => loadUnlessRefreshed(), LIVE_FIRST);
    return () => clearTimeout(timer);
  }, [hasDataRef, isOnline]);

  const mayRetry = status === 'failed' && isOnline && isInFront;
  useEffect(() => {
    if (!mayRetry) return;
    const timer = setInterval(() => startLoad(true), RETRY_AFTER);
    return () => clearInterval(timer);
  }, [mayRetry]);

  const refresh = () => {
    underWay.current = undefined;
    load();
  };

  return { status, retry: () => load(), refresh };
}
