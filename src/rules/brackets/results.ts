import { sumOf } from '@/utils/numbers';
import { getSidePoints, readSide } from '../games/sides';
import { DEFAULT_CBB_BRACKET_REGION_MAP, getBracketRound } from './college';
import type { BracketSide, CollegeTournament, PickedSide } from './types';

/** Before any of its games is known. */
export const NO_TOURNAMENT: CollegeTournament = {
  games: {},
  firstFour: {},
  eliminated: {},
  regionMap: DEFAULT_CBB_BRACKET_REGION_MAP,
};

/** The side that has won a game that is over; equal points give no winner. */
export function findBracketWinner(
  gameId: string,
  { games }: CollegeTournament,
): BracketSide | undefined {
  const game = games[gameId];
  if (game?.status !== 'complete') return undefined;
  const lead = getSidePoints(game, 'home') - getSidePoints(game, 'away');
  return lead === 0 ? undefined : readSide(game, lead > 0 ? 'home' : 'away');
}

/** Seeds count only for a pick made before its play-in game: elsewhere two teams can share one. */
export const isSidePicked = (pick: PickedSide | undefined, side: BracketSide): boolean => {
  if (!pick) return false;
  if (pick.team) return pick.team === side.team;
  return !!pick.team_seed && pick.team_seed === side.seed && pick.team_bracket === side.bracket;
};

/** The team that a pick stands for, once that is decided. */
export const findPickedTeam = (
  { team, team_seed: seed, team_bracket: bracket }: PickedSide,
  { firstFour }: CollegeTournament,
): string | undefined => team ?? firstFour[bracket ?? '']?.[seed ?? '']?.winner;

export type PickResult = 'right' | 'wrong' | 'out' | 'open';

/** How a pick has turned out. "out": the game is still to come, and its team has lost before. */
export function judgePick(
  gameId: string,
  pick: PickedSide,
  tournament: CollegeTournament,
): PickResult {
  const winner = findBracketWinner(gameId, tournament);
  if (winner) return isSidePicked(pick, winner) ? 'right' : 'wrong';
  const team = findPickedTeam(pick, tournament);
  const lostIn = tournament.eliminated[team ?? ''];
  return lostIn !== undefined && lostIn <= (getBracketRound(gameId) ?? 0) ? 'out' : 'open';
}

/** How many of a round's brackets picked each side, in whole per cent; nothing while nobody has. */
export function getPickShares(
  sides: readonly [BracketSide, BracketSide],
  counts: Readonly<Record<string, number>> = {},
): [number, number] | undefined {
  const [first, second] = sides.map(
    ({ team, seed, bracket }) => counts[team ?? ''] ?? counts[`${bracket}_${seed}`] ?? 0,
  );
  const sum = first + second;
  if (sum === 0) return undefined;
  const share = Math.round((100 * first) / sum);
  return [share, 100 - share];
}

/**
 * The most that a bracket can still be worth: every pick counts but those of games that its team
 * can't win any more. `worth` tells what a round's right pick earns.
 */
export const getMaxPoints = (
  teams: Readonly<Record<string, string | null>>,
  { eliminated }: CollegeTournament,
  worth: (round: number) => number,
): number =>
  sumOf(
    Object.entries(teams).map(([gameId, team]) => {
      const round = getBracketRound(gameId) ?? 0;
      const lostIn = eliminated[team ?? ''];
      return lostIn && lostIn <= round ? 0 : worth(round);
    }),
  );
