import type { Score } from '@/core/services';

export type Side = 'home' | 'away';

export const SIDES = ['home', 'away'] as const;

export const getOtherSide = (side: Side): Side => (side === 'home' ? 'away' : 'home');

export interface TeamOfGame {
  /** Missing in a tournament, until an earlier game has decided it. */
  team?: string;
  points?: number;
  score?: number;
  record?: string;
  /** Its place and its region in a tournament. */
  seed?: number;
  bracket?: string;
  /** In the playoffs. */
  series_record?: string;
  /** Period by period; baseball counts runs. */
  scoring?: readonly { points?: number; runs?: number }[];
  /** A basketball team's first five, and the five who play now. */
  starters?: readonly string[];
  on_court?: readonly string[];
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

/** None before the game has a score. */
export function findSidePoints(game: Score, side: Side): number | undefined {
  const { points, score } = readSide(game, side);
  return points ?? score ?? game.metadata?.[`${side}_score`] ?? undefined;
}

export const getSidePoints = (game: Score, side: Side) => findSidePoints(game, side) ?? 0;

/** A college team's place in the poll, if it has one. */
export const getSideRank = ({ metadata }: Score, side: Side): number | undefined =>
  metadata?.[`${side}_rank`] || undefined;

/** Wins and losses, as "5-2" or "5-2-1". */
export const getSideRecord = (game: Score, side: Side): string | undefined =>
  readSide(game, side).record ?? game.metadata?.[`${side}_record`];
