import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getInjuryStatuses, keepPlayerDatabase, loadPlayerDatabase } from '@/state/player';
import { useDidUpdateEffect, useOnReturn, useSyncedRef } from '@/ui/hooks';

const RETRY_DELAYS = [0, 1000, 2000];

interface PlayerInfoBySportLoaderProps {
  sport?: string;
  /** A database that is held already isn't checked against the server. */
  onlyFetchIfMissing?: boolean;
}

/** Draws nothing. Keeps all players of a sport in the store, and gives up after three retries until the connection is back. */
export function PlayerInfoBySportLoader({
  sport = 'nfl',
  onlyFetchIfMissing = false,
}: PlayerInfoBySportLoaderProps) {
  const dispatch = useAppDispatch();
  const isLoaded = useAppSelector(({ player }) => sport in player.playerInfoMap);
  const isContentRef = useSyncedRef(onlyFetchIfMissing && isLoaded);
  const [losses, setLosses] = useState(0);
  const loadAgain = () => setLosses((count) => count + 1);
  const hasFailed = useRef(false);
  useDidUpdateEffect(() => {
    if (!isLoaded) loadAgain();
  }, [isLoaded]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: again when the store has lost them
  useEffect(() => {
    if (isContentRef.current) return;
    let isShown = true;
    let timer: ReturnType<typeof setTimeout>;
    const load = async (retries: number) => {
      const { errors } = await dispatch(loadPlayerDatabase(sport, { ignoreTag: retries > 0 }));
      hasFailed.current = !!errors;
      if (errors && isShown && retries < RETRY_DELAYS.length) {
        timer = setTimeout(() => load(retries + 1), RETRY_DELAYS[retries]);
      }
    };
    load(0);
    // Football's database comes without them.
    if (sport === 'nfl') dispatch(getInjuryStatuses(sport));
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [dispatch, isContentRef, losses, sport]);

  // An app stays open for days, and who is out changes until the kick-off.
  useOnReturn((kind) => {
    if (kind === 'network' && hasFailed.current) return loadAgain();
    if (kind === 'focus' || !isLoaded) return;
    dispatch(getInjuryStatuses(sport));
    dispatch(keepPlayerDatabase(sport));
  });
  return null;
}
