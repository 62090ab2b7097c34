/** One of a player's games of a week. */
export interface PlayerGame {
  gameId: string;
  status?: string;
  startTime?: number;
  /** He has been on the court in it. */
  hasPlayed: boolean;
}

export interface PlayerGames<Game extends PlayerGame = PlayerGame> {
  /** In the order of play; after a trade, those for his former team first. */
  games: readonly Game[];
  /** The one that his manager has chosen. */
  picked?: Game;
  isLockIn: boolean;
}

/** It won't be played in its week. */
export const isOff = ({ status }: Pick<PlayerGame, 'status'>) =>
  status === 'postponed' || status === 'canceled';

const isOver = (game: PlayerGame) => game.status === 'complete' || isOff(game);

/** A pick lapses when its game has ended without him. */
export const keepPick = <Game extends PlayerGame>(picked?: Game) =>
  picked && (!isOver(picked) || picked.hasPlayed) ? picked : undefined;

/** The manager's choice, if it holds. A lock does, whether he played or not. */
export const findStandingChoice = <Game extends PlayerGame>({
  picked,
  isLockIn,
}: PlayerGames<Game>) => (isLockIn ? picked : keepPick(picked));

/** No game of his is still to come, so that nothing can be picked any more. */
export const hasNoGameLeft = ({ games }: PlayerGames) =>
  games.every((game) => isOver(game) || game.status === 'in_game');

/**
 * Of a basketball player's games of a week only one counts: the chosen one, else his last. In Game
 * Pick a last game that ended without him gives way to the latest that he played.
 */
export function findCountedGame<Game extends PlayerGame>(week: PlayerGames<Game>) {
  const { games, isLockIn } = week;
  const fallsBack = !isLockIn && hasNoGameLeft(week);
  const latest = fallsBack ? games.findLast((game) => !!keepPick(game)) : undefined;
  return findStandingChoice(week) ?? latest ?? games.at(-1);
}
