/*
 * Collects for a short window the game requests that rows put on the message bus, drops the
 * repeats and dispatches one fetch for each different request. Statistics and projections of the
 * same game count as different.
 */
import type { MessageBusEvent } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { getGameStatsRest } from '@/state/score';
import { useMessageBus } from '@/ui/hooks';
import { indexBy } from '@/utils/records';
import { gather } from '@/utils/time_windows';

type Question = Parameters<typeof getGameStatsRest>;

const questionOf = ({ data }: MessageBusEvent): Question => [
  data.sport,
  data.seasonType,
  data.season,
  data.category,
  data.gameId,
];

/** Draws nothing. Gathers what rows ask with `getGameStatsRestBatch`, and fetches each game once. */
export function StatsByGameDataManager() {
  const dispatch = useAppDispatch();
  const fetchEachOnce = (events: MessageBusEvent[]) => {
    // The joined values are the key, so two asks become one only if sport, season type, season,
    // category and game all agree.
    const different = indexBy(events.map(questionOf), (question) => question.join());
    for (const question of Object.values(different)) dispatch(getGameStatsRest(...question));
  };
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type }) => type === 'stats_by_game_data_manager')
        .subscribe(gather(500, fetchEachOnce, { isFixed: true })),
    [],
  );
  return null;
}
