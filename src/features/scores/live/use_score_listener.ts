import { useEffect, useRef, useState } from 'react';
import { ApiClient } from '@/core/api';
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

/** What views in sight show of a sport's games. Plays are loaded every few seconds anyway. */
function loadAnew(sport: string) {
  for (const queryKey of [
    ['scores', sport],
    ['stats', 'game', sport, 'stats'],
  ]) {
    ApiClient.Client.invalidateQueries({ queryKey });
  }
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
  const heardSport = useRef<string>(undefined);

  useEffect(
    () => () => {
      for (const buffer of Object.values(buffers)) buffer.cancel();
    },
    [buffers],
  );

  useEffect(() => {
    if (!sport || !enabled || !isActive) return;
    const toStore = dispatchToStore ? [createStoreHandlers(dispatch, sport)] : [];
    return followScores(sport, [buffers, ...toStore], () => {
      // After a break: what happened in it was never heard.
      if (heardSport.current === sport) loadAnew(sport);
      heardSport.current = sport;
    });
  }, [buffers, dispatch, dispatchToStore, enabled, isActive, sport]);
}
