import type { Operation } from '@/core/store';
import { Duration } from '@/utils/duration';
import { gatherFor } from '@/utils/time_windows';
import type { PlayerStatLine } from '../types';

const gatherLines = gatherFor<readonly PlayerStatLine[]>(Duration.seconds(3));

/** On a busy Sunday lines change a hundred times a second; the store hears of them together. */
export function onStatsUpdatedReceived(message: {
  stats: readonly PlayerStatLine[];
}): Operation<void> {
  return (dispatch) =>
    gatherLines(message.stats, (messages) =>
      dispatch({ type: 'player/ON_STATS_UPDATED', stats: messages.flat() }),
    );
}
