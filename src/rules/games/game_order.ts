const PLACE_OF_STATUS: Record<string, number> = {
  in_game: 0,
  pre_game: 1,
  complete: 2,
  canceled: 3,
  postponed: 3,
};

interface ListedGame {
  status: string;
  start_time?: number | null;
  game_id?: string | null;
}

/** Ascending, and what is missing last. */
function compare<Value>(first?: Value | null, second?: Value | null): number {
  if (first == null || second == null) return Number(first == null) - Number(second == null);
  return Number(first > second) - Number(first < second);
}

/** Running games, those to come, those over, those called off; any other status is left out. */
export const sortGames = <Game extends ListedGame>(games: readonly Game[]): Game[] =>
  games
    .filter(({ status }) => Object.hasOwn(PLACE_OF_STATUS, status))
    .sort(
      (first, second) =>
        PLACE_OF_STATUS[first.status] - PLACE_OF_STATUS[second.status] ||
        compare(first.start_time, second.start_time) ||
        compare(first.game_id, second.game_id),
    );

export const byStartTime = (first: ListedGame, second: ListedGame) =>
  compare(first.start_time, second.start_time);
