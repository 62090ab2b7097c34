import { useAppSelector } from '@/core/store';
import { scoresForDFS } from '@/state/dfs';
import { getLatestScoreSelector } from '@/state/score';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Asks for a sport's games, where nobody has or the answer was a failure. */
export const useMissingGames = (sport: string, isMissing: boolean) =>
  useLoadWhenMissing(
    `picks games ${sport}`,
    (dispatch) => dispatch(scoresForDFS({ sports: [sport] })),
    isMissing,
  );

/** The game in which a line is decided. A card or a banner may open before the board has loaded it. */
export function useGameOfLine(sport: string, gameId = '') {
  const game = useAppSelector((state) => getLatestScoreSelector(state, { sport, gameId }));
  useMissingGames(sport, !!gameId && !game);
  return game;
}
