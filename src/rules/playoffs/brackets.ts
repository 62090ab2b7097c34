import { clamp, getOrdinalFromNumber } from '@/utils/numbers';
import { type FirstRoundMatch, getPlayoffBracketConfiguration } from './first_round';
import { PLAYOFF_TYPE, type PlayoffBracketMatch, type PlayoffSettings } from './types';

/** A seed, or the winner or the loser of a match; nobody where the other side has a bye. */
type Entrant = { seed?: number; from?: PlayoffBracketMatch['t1_from'] } | undefined;

/** Those who still play each other, neighbours first, and the best place they can reach. */
interface Field {
  entrants: Entrant[];
  place: number;
}

const LAST_PLACE_PLAYED_FOR = 7;

/** Adds a field's matches of a round, and gives the fields of its winners and of its losers. */
function playRound({ entrants, place }: Field, round: number, matches: PlayoffBracketMatch[]) {
  const present = entrants.filter(Boolean);
  if (present.length < 2 || place > LAST_PLACE_PLAYED_FOR) return [];
  const isDeciding = present.length === 2;
  const sides = isDeciding ? present : entrants;
  const winners: Entrant[] = [];
  const losers: Entrant[] = [];
  for (let index = 0; index < sides.length; index += 2) {
    const [first, second] = [sides[index], sides[index + 1]];
    if (!first || !second) {
      winners.push(first ?? second);
      losers.push(undefined);
      continue;
    }
    const m = matches.length + 1;
    matches.push({
      r: round,
      m,
      t1: first.seed,
      t2: second.seed,
      t1_from: first.from,
      t2_from: second.from,
      p: isDeciding ? place : undefined,
    });
    winners.push({ from: { w: m } });
    losers.push({ from: { l: m } });
  }
  return [
    { entrants: winners, place },
    { entrants: losers, place: place + winners.filter(Boolean).length },
  ];
}

function drawBracket(firstRound: readonly FirstRoundMatch[] = []): PlayoffBracketMatch[] {
  const seeds = firstRound.flatMap(({ topRank, bottomRank }) => [topRank, bottomRank]);
  const matches: PlayoffBracketMatch[] = [];
  let fields: Field[] = [
    { entrants: seeds.map((seed) => (seed ? { seed } : undefined)), place: 1 },
  ];
  for (let round = 1; fields.length > 0; round += 1) {
    fields = fields.flatMap((field) => playRound(field, round, matches));
  }
  return matches;
}

/**
 * Both brackets before a game is played, with seeds in place of roster ids. The lower one holds no
 * more teams than the upper, so it is never over later. In a toilet bowl `w` is who moves on.
 */
export function drawPlayoffBrackets(settings: PlayoffSettings) {
  const { playoff_teams: upperCount = 0, num_teams: teamCount = 0 } = settings;
  const lowerCount = clamp(teamCount - upperCount, 0, upperCount);
  const firstRound = getPlayoffBracketConfiguration(settings, lowerCount);
  return { bracket: drawBracket(firstRound?.upper), loserBracket: drawBracket(firstRound?.lower) };
}

/** A game for a lesser place, or on the way to one. */
export const isPlacementMatch = ({ p, t1_from, t2_from }: PlayoffBracketMatch) =>
  (p ?? 1) > 1 || !!(t1_from?.l && t2_from?.l);

/** The heading of a match by its `p`: what it decides in the whole league. */
export function getPlaceLabel(
  place: PlayoffBracketMatch['p'],
  isLoserBracket: boolean,
  { playoff_type, playoff_teams = 0, num_teams = 0 }: PlayoffSettings,
): string | undefined {
  if (!place || place % 2 === 0 || place > LAST_PLACE_PLAYED_FOR) return undefined;
  const name = (overall: number) => `${getOrdinalFromNumber(overall)} Place`;
  if (!isLoserBracket) return place === 1 ? '🏆 Championship' : name(place);
  if (playoff_type === PLAYOFF_TYPE.CONSOLATION) return name(playoff_teams + place);
  return place === 1 ? '💩 King (Last Place)' : name(num_teams - place);
}
