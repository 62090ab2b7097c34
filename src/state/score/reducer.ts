import { createReducer } from '@/core/store';
import { indexGames } from './index_games';
import { initialState } from './state';
import type { Game } from './types';

declare module '@/core/store/types' {
  interface ActionPayloads {
    'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED': { scores: Game[] };
    'score/ON_SCORES_UPDATED': { scores: { score: Game }[] };
  }
}

export const reducer = createReducer(initialState, {
  'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED': (state, { scores }) => indexGames(state, scores),
  'score/ON_SCORES_UPDATED': (state, { scores }) =>
    indexGames(
      state,
      scores.map(({ score }) => score),
    ),
});
