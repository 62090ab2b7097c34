import { type Operation, useAppSelector } from '@/core/store';
import { batchGetScoresByWeek, getCollegeTournament } from '@/state/score';
import { useLoadWhenMissing } from '@/ui/hooks';

/** From the play-in games to the final. */
const WEEKS = [0, 1, 2, 3, 4, 5, 6];

/**
 * A season's tournament, whatever the calendar says: before the start the seeds stand there, and after
 * the end the results.
 */
export const loadTournament =
  (season: string): Operation<Promise<{ errors?: string[] }[]>> =>
  (dispatch) =>
    Promise.all(WEEKS.map((week) => dispatch(batchGetScoresByWeek('cbb', 'post', season, week))));

/** Asks for it where none of its games is held. */
export function useTournamentLoad(season: string) {
  const isMissing = useAppSelector(
    (state) => Object.keys(getCollegeTournament(state, season).games).length === 0,
  );
  return useLoadWhenMissing(
    `tournament/${season}`,
    (dispatch) => dispatch(loadTournament(season)),
    !!season && isMissing,
  );
}
