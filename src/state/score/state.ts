import type { ById } from '@/utils/records';
import type { Game } from './types';

export interface ScoreState {
  scoresMap: ById<Game>;
  /** Sport → "<season>_<season type>_<week>_<team>" → the team's game. */
  teamScoreMap: ById<ById<string>>;
}

export const initialState: ScoreState = { scoresMap: {}, teamScoreMap: {} };

declare module '@/core/store/types' {
  interface RootState {
    score: ScoreState;
  }
}
