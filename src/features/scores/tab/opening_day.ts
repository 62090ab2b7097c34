import { ScoreService } from '@/core/services';
import { findNightBefore, getToday, isYetToEnd } from '@/rules/games';
import { useIsFirstLoad } from './first_load';

const { useScoresOfSports } = ScoreService.Hooks;

/**
 * The day on which scores open: today, or the one before while not all of its games are over. East
 * of the Atlantic those of an American evening begin in the night or the next morning.
 */
export function useOpeningDay(sports: readonly string[], options: { enabled: boolean }) {
  'use no memo'; // The day would stay the one on which the view was first drawn.
  const today = getToday();
  const night = findNightBefore();
  const enabled = options.enabled && night !== undefined;
  const { games, isPending } = useScoresOfSports(sports, night ?? today, { enabled });
  const isFirstLoad = useIsFirstLoad(isPending, { enabled });
  const isOpen = enabled && games.some((game) => isYetToEnd(game));
  return { today, openingDay: isOpen ? night : today, isPending: enabled && isFirstLoad };
}
