/*
 * Joins a sport's channel on the main socket and passes each record to the method that EVENTS
 * names for its event.
 */
import { mainSocket } from '@/core/realtime';
import type { Play, PlayerStatLine } from '@/core/services';
import type { Game } from '@/state/score';

export interface ScoreHandlers {
  onScore(score: Game): void;
  onNewPlay(play: Play): void;
  onUpdatedPlay(play: Play): void;
  onStat(line: PlayerStatLine): void;
}

/**
 * Two events share onScore, so a change of lineup arrives as a whole score.
 */
const EVENTS = {
  score_updated: 'onScore',
  lineup_updated: 'onScore',
  new_play: 'onNewPlay',
  updated_play: 'onUpdatedPlay',
  stat_updated: 'onStat',
} as const;

/** Hands what happens in a sport's games to each of the handlers. Returns the way to stop. */
export function followScores(
  sport: string,
  handlers: readonly ScoreHandlers[],
  onJoined?: () => void,
): () => void {
  const channel = mainSocket.openChannel(`score:${sport}`);
  if (onJoined) channel.on('topic_joined', onJoined);
  for (const [event, name] of Object.entries(EVENTS)) {
    channel.on(event, (record) => {
      // An event without a record is dropped.
      if (record) for (const handler of handlers) handler[name](record);
    });
  }
  // Joins after all listeners are set, so that none misses an early event.
  channel.join();
  return () => channel.leave();
}
