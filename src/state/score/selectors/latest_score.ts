import type { RootState } from '@/core/store';
import type { Game } from '../types';

export interface GameReference {
  sport: string;
  gameId: string;
  /** A record of the game that the caller holds, which may be newer than the store's. */
  lineScore?: Game;
}

/** The record that was updated last; of equals, the first. */
export function getLatestScore(scores: readonly (Game | undefined)[]): Game | undefined {
  const age = (score?: Game) => (score ? (score.last_updated ?? 0) : -1);
  return scores.reduce((latest, score) => (age(score) > age(latest) ? score : latest), undefined);
}

/** Sports number their games independently, so an id alone may lead to another sport's game. */
export function getLatestScoreSelector(
  state: RootState,
  { sport, gameId, lineScore }: GameReference,
) {
  const held: Game | undefined = state.score.scoresMap[gameId];
  return getLatestScore([held?.sport === sport ? held : undefined, lineScore]);
}
