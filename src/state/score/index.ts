import { createReducer, type RootState, type StateModule } from '@/core/store';
import { scoreActionTypes as types } from './action_types';
import { getTeamScoreKey, indexGames } from './index_games';
import * as operations from './operations';
import { initialState, type ScoreState } from './state';
import type { Game, GameWeek } from './types';

export { scoreActionTypes } from './action_types';
export { getSidePoints, getSideTeam } from './index_games';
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

export const scoreModule: StateModule<ScoreState> = {
  actions: operations,
  actionTypes: types,
  initialState,
  reducer: createReducer(initialState, {
    [types.BATCH_GET_SCORES_BY_WEEK_COMPLETED]: (state, { scores }) => indexGames(state, scores),
    [types.ON_SCORES_UPDATED]: (state, { scores }) =>
      indexGames(
        state,
        scores.map(({ score }: { score: Game }) => score),
      ),
  }),
  selectors: { getTeamGame },
};
