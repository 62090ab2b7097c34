import type { Score, Team } from '@/core/services';
import { getSideRank, getTeamsOfGame } from './sides';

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

/** The game of a series that was decided before it. */
export const getIsUnnecessaryPlayoffGame = ({ status, metadata }: Score): boolean =>
  status === 'canceled' && ['if-necessary', 'unnecessary'].includes(metadata?.status);

/** Whether a team plays in a game. */
export const isGameOf = (game: Score, { sport, team }: Pick<Team, 'sport' | 'team'>): boolean =>
  sport === game.sport && getTeamsOfGame(game).includes(team);

const UNRANKED = 250;

const placeOf = ({ status }: Score) => PLACE_OF_STATUS[status] ?? PLACE_OF_STATUS.canceled;

const rankSumOf = (game: Score) =>
  (getSideRank(game, 'home') ?? UNRANKED) + (getSideRank(game, 'away') ?? UNRANKED);

/** The order of the score lists. With a date (YYYY-MM-DD), only games from then on, day by day. */
export function sortScores(
  games: readonly Score[],
  favorites: readonly Pick<Team, 'sport' | 'team'>[],
  fromDate?: string,
): Score[] {
  const isFavorite = (game: Score) => favorites.some((favorite) => isGameOf(game, favorite));
  const ordered = games
    .filter((game) => !getIsUnnecessaryPlayoffGame(game) && !(fromDate && game.date < fromDate))
    .sort(
      (first, second) =>
        (fromDate && compare(first.date, second.date)) ||
        placeOf(first) - placeOf(second) ||
        byStartTime(first, second) ||
        rankSumOf(first) - rankSumOf(second) ||
        compare(first.game_id, second.game_id),
    );
  return [...ordered.filter(isFavorite), ...ordered.filter((game) => !isFavorite(game))];
}
