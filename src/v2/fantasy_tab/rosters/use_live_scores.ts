import { useEffect } from 'react';
import { mainSocket } from '@/core/realtime';
import { useAppDispatch } from '@/core/store';
import { onStatsUpdatedReceived, type PlayerStatLine } from '@/state/player';
import { type Game, onScoreUpdated } from '@/state/score';
import { useAppState } from '@/ui/hooks';

/** Follows a sport's running games while the app is in front. */
export function useLiveScores(sport: string | undefined): void {
  const dispatch = useAppDispatch();
  const isInFront = useAppState() !== 'background';

  useEffect(() => {
    if (!sport || !isInFront) return;
    const channel = mainSocket.openChannel(`score:${sport}`);
    channel.on('score_updated', ({ scores }: { scores: Game[] }) => {
      for (const score of scores) dispatch(onScoreUpdated(sport, score));
    });
    channel.on('stats_updated', (message: { stats: PlayerStatLine[] }) =>
      dispatch(onStatsUpdatedReceived(message)),
    );
    channel.join();
    return () => channel.leave();
  }, [dispatch, isInFront, sport]);
}
