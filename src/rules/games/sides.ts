import type { Score } from '@/core/services';

export type Side = 'home' | 'away';

export interface TeamOfGame {
  /** Missing in a tournament, until an earlier game has decided it. */
  team?: string;
  points?: number;
  score?: number;
  record?: string;
  /** Its place and its region in a tournament. */
  seed?: number;
  bracket?: string;
  starters?: readonly string[];
}

/** A game names a side by its team's letters, or by a record of the team in this game. */
export function readSide({ metadata }: Score, side: Side): TeamOfGame {
  const team = metadata?.[`${side}_team`];
  return typeof team === 'string' ? { team } : (team ?? {});
}

export const getSideTeam = (game: Score, side: Side) => readSide(game, side).team;

/** The home team and the away team, as far as they are known. */
export const getTeamsOfGame = (game: Score) =>
  [getSideTeam(game, 'home'), getSideTeam(game, 'away')].filter(
    (team): team is string => typeof team === 'string' && team !== '',
  );

export function getSidePoints(game: Score, side: Side): number {
  const { points, score } = readSide(game, side);
  return points ?? score ?? game.metadata?.[`${side}_score`] ?? 0;
}

/** Wins and losses, as "5-2" or "5-2-1". */
export const getSideRecord = (game: Score, side: Side): string | undefined =>
  readSide(game, side).record ?? game.metadata?.[`${side}_record`];
