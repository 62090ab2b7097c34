import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelectorShallowEqual } from '@/core/store';
import { batchGetScoresByWeek, type GameWeek, getTeamGame } from '@/state/score';
import { getByeWeek } from '@/state/team';
import { useOnReturn } from '@/ui/hooks';

/** A football team's game of a week, as far as the store holds it. */
export const useClubGame = (gameWeek: GameWeek, team: string) =>
  useAppSelectorShallowEqual((state) => ({
    game: getTeamGame(state, gameWeek, team),
    isBye:
      gameWeek.seasonType !== 'post' &&
      getByeWeek(state, gameWeek.sport, gameWeek.season, team) === gameWeek.week,
  }));

/** The same, loaded when it is missing or running. The rows of a list share one request. */
export function useLoadedClubGame(gameWeek: GameWeek, team: string) {
  const { sport, seasonType, season, week } = gameWeek;
  const dispatch = useAppDispatch();
  const { game, isBye } = useClubGame(gameWeek, team);
  const isRunning = game?.status === 'in_game';
  const load = () => dispatch(batchGetScoresByWeek(sport, seasonType, season, week));

  const loadIfNeeded = useEffectEvent(() => !isBye && (!game || isRunning) && load());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each game that a row shows
  useEffect(() => void loadIfNeeded(), [sport, seasonType, season, week, team]);
  useOnReturn((kind) => (kind !== 'focus' || isRunning) && load());
  return { game, isBye };
}
