import type { RootState } from '@/core/store';
import type { Game } from '../types';

export interface GameReference {
  sport: string;
  gameId: string;
  /** A record of the game that the caller holds, which may be newer than the store's. */
  lineScore?: Game;
}

const STAGES = ['pre_game', 'in_game', 'complete'];

/**
 * The record of the game's latest stage, and of several the one that was updated last; of equals,
 * the first. Not every source says when its record is from.
 */
export function getLatestScore(scores: readonly (Game | undefined)[]): Game | undefined {
  const isLater = (score: Game, latest: Game) => {
    const progress = STAGES.indexOf(score.status) - STAGES.indexOf(latest.status);
    return progress > 0 || (!progress && (score.last_updated ?? 0) > (latest.last_updated ?? 0));
  };
  return scores.reduce(
    (latest, score) => (score && (!latest || isLater(score, latest)) ? score : latest),
    undefined,
  );
}

/** Sports number their games independently, so an id alone may lead to another sport's game. */
export function getLatestScoreSelector(
  state: RootState,
  { sport, gameId, lineScore }: GameReference,
) {
  const held: Game | undefined = state.score.scoresMap[gameId];
  const ofPicks = state.dfs.scoresForDfs[sport]?.[gameId];
  return getLatestScore([held?.sport === sport ? held : undefined, ofPicks, lineScore]);
}
