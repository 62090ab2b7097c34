import { createContext, use } from 'react';
import { ScoreService } from '@/core/services';
import type { Game } from '@/state/score';
import { getNow } from '@/utils/dates';
import type { GameParams } from '../open_game';

const { useScoreForGame } = ScoreService.Hooks;

/** What the page around was opened with. Its tabs read it from here, so that they outlive a turn to another game. */
export const ShownGame = createContext<GameParams | undefined>(undefined);

export function useShownGame(): GameParams {
  const params = use(ShownGame);
  if (!params) throw new Error('Only the page of a game has a shown game');
  return params;
}

/** Whoever names neither week nor day means a game of today. */
export const getPeriodOf = ({ week, date }: Pick<GameParams, 'week' | 'date'>) =>
  date || week !== undefined ? { week, date } : { date: getNow().format('YYYY-MM-DD') };

export function useScoreOf(params: GameParams) {
  const { sport, seasonType, season, gameId } = params;
  const request = useScoreForGame(sport, seasonType, season, gameId, getPeriodOf(params));
  return { ...request, score: request.data as Game | undefined };
}

/** The record of the shown game, once it is there. */
export const useShownScore = () => useScoreOf(useShownGame()).score;
