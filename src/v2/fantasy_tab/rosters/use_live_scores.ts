/*
 * Feeds live scores and stat lines from a sport's socket channel into the store. The channel is
 * left when the sport changes, the app goes to the background or the component unmounts.
 */
import { useEffect } from 'react';
import { mainSocket } from '@/core/realtime';
import { useAppDispatch } from '@/core/store';
import type { PlayerStatLine } from '@/state/player';
import { type Game, onScoreUpdated, onStatUpdatedReceived } from '@/state/score';
import { useAppState } from '@/ui/hooks';

/** Follows a sport's running games while the app is in front. */
export function useLiveScores(sport: string | undefined): void {
  const dispatch = useAppDispatch();
  // Any state other than background counts as in front.
  const isInFront = useAppState() !== 'background';

  useEffect(() => {
    if (!sport || !isInFront) return;
    const channel = mainSocket.openChannel(`score:${sport}`);
    channel.on('score_updated', (score: Game) => dispatch(onScoreUpdated(sport, score)));
    // A line that names no week is stored under week 0.
    channel.on('stat_updated', (line: PlayerStatLine) =>
      dispatch(onStatUpdatedReceived(line, sport, line.season, line.week ?? 0, line.season_type)),
    );
    // Joined last, so that both handlers are in place before events arrive.
    channel.join();
    return () => channel.leave();
  }, [dispatch, isInFront, sport]);
}
