import type { RootState } from '@/core/store';
import { getTeamScoreKey } from './index_games';
import type { Game, GameWeek } from './types';

export * from './latest_score';
export * from './operations';
export type { ScoreState } from './state';
export type * from './types';

/** The game that a team plays in a week; none in its free week. */
export function getTeamGame(
  { score }: RootState,
  gameWeek: GameWeek,
  team: string,
): Game | undefined {
  const gameId = score.teamScoreMap[gameWeek.sport]?.[getTeamScoreKey(gameWeek, team)];
  return gameId === undefined ? undefined : score.scoresMap[gameId];
}
