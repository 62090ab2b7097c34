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

const isOver = ({ status }: PlayerGame) => status === 'complete' || status === 'postponed';

export const findLastPlayed = <Game extends PlayerGame>(games: readonly Game[]) =>
  games.findLast((game) => isOver(game) && game.hasPlayed);

/** A choice lapses when its game has ended without him. */
export const keepPick = <Game extends PlayerGame>(picked?: Game) =>
  picked && (!isOver(picked) || picked.hasPlayed) ? picked : undefined;

function findForPoints({ games, picked, isLockIn }: PlayerGames) {
  const last = games.at(-1);
  return (
    keepPick(picked) ?? (last?.status === 'complete' && !isLockIn ? findLastPlayed(games) : last)
  );
}

const RULES = {
  points: findForPoints,
  /** A game that was locked in stands, whether he played or not. */
  chances: (week: PlayerGames) =>
    (week.isLockIn && week.picked) || (findForPoints(week) ?? week.games.at(-1)),
  yetToPlay: ({ games, picked }: PlayerGames) => keepPick(picked) ?? games.at(-1),
  /** In the other week of a playoff round that lasts two. */
  otherWeek: ({ games, picked, isLockIn }: PlayerGames) =>
    keepPick(picked) ??
    (isLockIn ? games.findLast(({ status }) => status !== 'postponed') : findLastPlayed(games)),
};

export type CountedFor = keyof typeof RULES;

/** Of a basketball player's games of a week only one counts, if any. */
export const findCountedGameId = (week: PlayerGames, purpose: CountedFor = 'points') =>
  RULES[purpose](week)?.gameId;
