import { useEffect, useEffectEvent } from 'react';
import type { Play, PlayerStatLine } from '@/core/services';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { onStatUpdatedReceived } from '@/state/score';
import { useAppState } from '@/ui/hooks';
import { followScores } from './score_channel';
import { createStoreHandlers } from './store_handlers';

interface ScoreChannelListenerProps {
  sport: string;
  onStatUpdated?: (...update: Parameters<typeof onStatUpdatedReceived>) => void;
}

/** Draws nothing. Passes a sport's live events to the store unless the app is in the background. */
export function ScoreChannelListener({ sport, onStatUpdated }: ScoreChannelListenerProps) {
  const dispatch = useAppDispatch();
  const calendar = useAppSelector((state) => state.sportInfo[sport]);
  const isInFront = useAppState() !== 'background';

  // Plays count for the leagues' present week; a correction of statistics may be of an earlier one.
  const getWeek = useEffectEvent((record: Play | PlayerStatLine): [string, number, string] => {
    const { season = '2020', leg = 1, season_type = 'regular' } = calendar ?? {};
    return 'play_id' in record
      ? [season, leg, season_type]
      : [record.season || season, Number(record.week), season_type];
  });
  const tellOwner = useEffectEvent((line: PlayerStatLine) =>
    onStatUpdated?.(line, sport, ...getWeek(line)),
  );

  useEffect(() => {
    if (!sport || !isInFront) return;
    const toStore = createStoreHandlers(dispatch, sport, (record) => getWeek(record));
    const onStat = (line: PlayerStatLine) => {
      toStore.onStat(line);
      tellOwner(line);
    };
    return followScores(sport, [{ ...toStore, onStat }]);
  }, [dispatch, isInFront, sport]);
  return null;
}
