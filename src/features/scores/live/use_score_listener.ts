import { useEffect, useState } from 'react';
import { PlayService, ScoreService, StatService } from '@/core/services';
import { useAppDispatch } from '@/core/store';
import { useAppState } from '@/ui/hooks';
import { gather } from '@/utils/time_windows';
import { followScores } from './score_channel';
import { createStoreHandlers } from './store_handlers';

interface ScoreListenerOptions {
  enabled?: boolean;
  /** The fantasy screens read games from the store; the score lists read the query cache. */
  dispatchToStore?: boolean;
}

/** The windows differ a little, so that the three lists are seldom drawn in the same frame. */
function createCacheBuffers() {
  const fixed = { isFixed: true };
  const plays = gather(1036, PlayService.Cache.update, fixed);
  return {
    onScore: gather(1000, ScoreService.Cache.update, fixed),
    onNewPlay: plays,
    onUpdatedPlay: plays,
    onStat: gather(1067, StatService.Cache.update, fixed),
  };
}

/** Keeps a sport's cached scores, plays and statistics live while the app is active. */
export function useScoreListener(
  sport: string | undefined,
  { enabled = true, dispatchToStore = false }: ScoreListenerOptions = {},
): void {
  const dispatch = useAppDispatch();
  // An app that has only just started may not know its state yet.
  const isActive = !['background', 'inactive'].includes(useAppState());
  const [buffers] = useState(createCacheBuffers);

  useEffect(
    () => () => {
      for (const buffer of Object.values(buffers)) buffer.cancel();
    },
    [buffers],
  );

  useEffect(() => {
    if (!sport || !enabled || !isActive) return;
    const toStore = dispatchToStore ? [createStoreHandlers(dispatch, sport)] : [];
    return followScores(sport, buffers, ...toStore);
  }, [buffers, dispatch, dispatchToStore, enabled, isActive, sport]);
}
