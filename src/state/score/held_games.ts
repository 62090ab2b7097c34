import { getWeekKey } from './keys';
import { getWeekLists, type ScoreState } from './state';
import type { Game, GameWeek } from './types';

/** An id stays in its list when the game is moved to another week, or another season takes it. */
export function findGamesOfWeek(state: ScoreState, gameWeek: GameWeek): Game[] {
  const { sport, season, week } = gameWeek;
  return (getWeekLists(state, sport)[getWeekKey(gameWeek)] ?? [])
    .map((gameId) => state.scoresMap[gameId])
    .filter((game) => game.sport === sport && game.season === season && game.week === week);
}

/** Of one part of a season, or of all. */
export function findGamesOfSeason(
  state: ScoreState,
  sport: string,
  season: string,
  seasonType?: string,
): Game[] {
  const prefix = seasonType ? `${season}_${seasonType}_` : `${season}_`;
  const gameIds = Object.entries(getWeekLists(state, sport)).flatMap(([key, ids]) =>
    key.startsWith(prefix) ? ids : [],
  );
  return [...new Set(gameIds)]
    .map((gameId) => state.scoresMap[gameId])
    .filter((game) => game.sport === sport && game.season === season);
}
