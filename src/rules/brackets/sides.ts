import { readSide, SIDES, type TeamOfGame } from '../games/sides';
import { isUpperSeed, REGIONAL_ROUNDS } from './college';
import type { BracketSide, CollegeTournament, PickedSide } from './types';

interface GameOfBracket {
  gameId: string;
  round: number;
  feeders?: readonly [home: string, away: string];
}

type Sides = [upper: BracketSide, lower: BracketSide];

const hasSide = ({ team, seed }: BracketSide) => team !== undefined || seed !== undefined;

/** Semifinals bring the regions at the top and at the foot together, the final those of left and right. */
const UPPER_POSITIONS: Partial<Record<number, readonly number[]>> = { 5: [1, 2], 6: [1, 4] };

function isUpper(
  { seed, bracket }: TeamOfGame,
  round: number,
  { regionMap }: CollegeTournament,
): boolean | undefined {
  if (REGIONAL_ROUNDS.includes(round)) {
    return seed === undefined ? undefined : isUpperSeed(seed, round);
  }
  const position = regionMap[(bracket ?? '').toUpperCase() as Uppercase<string>];
  return position === undefined ? undefined : UPPER_POSITIONS[round]?.includes(position);
}

/** Who really plays, each in the place that he comes from; a record may name them the other way round. */
function findRealSides({ gameId, round }: GameOfBracket, tournament: CollegeTournament): Sides {
  const record = tournament.games[gameId];
  const sides: Sides = [{}, {}];
  if (!record) return sides;
  for (const [index, name] of SIDES.entries()) {
    const { team, seed, bracket, points } = readSide(record, name);
    if (!team && seed === undefined) continue;
    const place = (isUpper({ seed, bracket }, round, tournament) ?? index === 0) ? 0 : 1;
    // A team that is named on both sides stands once.
    if (hasSide(sides[place]) && sides[place].team === team) continue;
    sides[hasSide(sides[place]) ? 1 - place : place] = { team, seed, bracket, points };
  }
  return sides;
}

function readPick(pick: PickedSide | undefined): BracketSide {
  if (!pick) return {};
  const { team, team_seed: seed, team_bracket: bracket } = pick;
  return {
    team: team ?? undefined,
    seed: seed ?? undefined,
    bracket: bracket ?? undefined,
    isPredicted: true,
  };
}

/** A place without a team is its play-in game's winner, or waits for him. */
function fillSlot(side: BracketSide, { firstFour }: CollegeTournament): BracketSide {
  if (side.team || side.seed === undefined || !side.bracket) return side;
  const slot = firstFour[side.bracket]?.[side.seed];
  if (!slot) return side;
  return slot.winner ? { ...side, team: slot.winner } : { ...side, slot };
}

/**
 * The two sides of a game in an entry's bracket, the upper one first, as they are drawn. "real" shows
 * who plays, and the entry's own expectation only where that is open; "predicted" the other way round.
 */
export function findSides(
  game: GameOfBracket,
  tournament: CollegeTournament,
  picks: Readonly<Record<string, PickedSide | undefined>>,
  prefer: 'real' | 'predicted',
): Sides {
  const real = findRealSides(game, tournament);
  return real.map((side, place) => {
    const predicted = readPick(picks[game.feeders?.[place] ?? '']);
    const [first, second] = prefer === 'real' ? [side, predicted] : [predicted, side];
    return fillSlot(hasSide(first) ? first : second, tournament);
  }) as Sides;
}
