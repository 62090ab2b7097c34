import { ScoreService } from '@/core/services';
import { findNightBefore, getToday } from '@/rules/games';
import { useIsFirstLoad } from './first_load';

const { useScoresOfSports } = ScoreService.Hooks;

/** The day on which scores open: today, or last night while one of its games is still running. */
export function useOpeningDay(sports: readonly string[], options: { enabled: boolean }) {
  'use no memo'; // The day would stay the one on which the view was first drawn.
  const today = getToday();
  const night = findNightBefore();
  const enabled = options.enabled && night !== undefined;
  const { games, isPending } = useScoresOfSports(sports, night ?? today, { enabled });
  const isFirstLoad = useIsFirstLoad(isPending, { enabled });
  const isRunning = enabled && games.some(({ status }) => status === 'in_game');
  return { today, openingDay: isRunning ? night : today, isPending: enabled && isFirstLoad };
}
