/*
 * Checks the college bracket from its layout to its scoring: where seeds stand, the order of
 * picking, who is drawn on each side of a game, how a pick is judged, and what a bracket can still
 * earn. Small builders make sides, picks and a tournament with a single game on top of
 * `NO_TOURNAMENT`, so a case states only what matters to it. The layout itself comes from the real
 * list of games, whose feeders link a game to the picks of the round before.
 */
import {
  type CollegeTournament,
  findSides,
  getMaxPoints,
  getPickShares,
  isUpperSeed,
  judgePick,
  listCollegeGames,
  listGamesToPick,
  NO_TOURNAMENT,
  type PickedSide,
} from '.';

const side = (team: string | undefined, seed: number, bracket = 'EAST', points = 0) => ({
  team,
  seed,
  bracket,
  points,
});

/**
 * A null team stands for a pick of the place itself, made before its play-in game was decided;
 * seed and region then identify it.
 */
const pick = (team: string | null, team_seed: number, team_bracket = 'EAST'): PickedSide => ({
  team,
  team_seed,
  team_bracket,
});

/**
 * `more` is spread last, so a case can add play-in games or eliminated teams, or even replace
 * `games`.
 */
const tournament = (
  gameId: string,
  home: object | undefined,
  away: object | undefined,
  more: Partial<CollegeTournament> = {},
  status = 'pre_game',
): CollegeTournament => ({
  ...NO_TOURNAMENT,
  games: { [gameId]: { status, metadata: { home_team: home, away_team: away } } as never },
  ...more,
});

const gameOf = (gameId: string) => listCollegeGames().find((game) => game.gameId === gameId)!;

it('lets two seeds fight for a place until their rounds part them', () => {
  const upper = (round: number) =>
    Array.from({ length: 16 }, (_, index) => index + 1).filter((seed) => isUpperSeed(seed, round));
  // Seed 5 is in the third pairing, index 2: upper in round 2 (2 % 2 = 0), lower in round 3
  // (floor(2 / 2) = 1), upper again in round 4 (floor(2 / 4) = 0).
  expect([1, 2, 3, 4].map(upper)).toEqual([
    [1, 2, 3, 4, 5, 6, 7, 8],
    [1, 5, 6, 7, 10, 11, 12, 16],
    [1, 3, 6, 8, 9, 11, 14, 16],
    [1, 4, 5, 8, 9, 12, 13, 16],
  ]);
});

it('goes through the left half, the right half, and the final', () => {
  const ids = listGamesToPick().map(({ gameId }) => gameId);
  expect(new Set(ids).size).toBe(63);
  // Each half has two regions of 15 games and a semifinal, 31 in all. So the left half takes
  // indexes 0 to 30, the right one 31 to 61, and the final is 62.
  expect([0, 8, 16, 29, 30, 31, 61, 62].map((index) => ids[index])).toEqual([
    'RD1_EAST_1',
    'RD1_WEST_1',
    'RD2_EAST_1',
    'RD4_WEST_1',
    'RD5_FINALFOUR_1',
    'RD1_SOUTH_1',
    'RD5_FINALFOUR_2',
    'RD6_FINAL_1',
  ]);
});

describe('the sides of a game', () => {
  const playIn = { homeTeam: 'P', awayTeam: 'Q' };
  // The first case lists seed 9 as home, yet seed 1 is drawn on top. Where only one side is known,
  // the other is filled from the pick of the feeding game: with NINE recorded and EIGHT picked,
  // "real" keeps NINE and "predicted" shows EIGHT. In the semifinal both seeds are 1, so the
  // regions' positions decide instead.
  const CASES: [
    what: string,
    gameId: string,
    tournament: CollegeTournament,
    picks: Record<string, PickedSide>,
    real: (string | undefined)[],
    predicted: (string | undefined)[],
  ][] = [
    [
      'stand where their seeds put them, whichever the record calls home',
      'RD2_EAST_1',
      tournament('RD2_EAST_1', side('NINE', 9), side('ONE', 1)),
      {},
      ['ONE', 'NINE'],
      ['ONE', 'NINE'],
    ],
    [
      'hold a team once that the record names twice',
      'RD2_EAST_1',
      tournament('RD2_EAST_1', side('NINE', 9), side('NINE', 9)),
      { RD1_EAST_1: pick('ONE', 1) },
      ['ONE', 'NINE'],
      ['ONE', 'NINE'],
    ],
    [
      'are the entry’s own where the tournament is open',
      'RD2_EAST_1',
      tournament('RD2_EAST_1', undefined, side('NINE', 9)),
      { RD1_EAST_1: pick('ONE', 1), RD1_EAST_2: pick('EIGHT', 8) },
      ['ONE', 'NINE'],
      ['ONE', 'EIGHT'],
    ],
    [
      'may be two first seeds in a semifinal',
      'RD5_FINALFOUR_1',
      tournament('RD5_FINALFOUR_1', side('W', 1, 'WEST'), side('E', 1, 'EAST')),
      {},
      ['E', 'W'],
      ['E', 'W'],
    ],
    [
      'wait for a play-in game',
      'RD1_EAST_1',
      tournament('RD1_EAST_1', side('ONE', 1), side(undefined, 16), {
        firstFour: { EAST: { 16: playIn } },
      }),
      {},
      ['ONE', 'P or Q'],
      ['ONE', 'P or Q'],
    ],
    [
      'are a play-in game’s winner, also where only its place was picked',
      'RD2_EAST_1',
      { ...NO_TOURNAMENT, firstFour: { EAST: { 16: { ...playIn, winner: 'Q' } } } },
      { RD1_EAST_1: pick(null, 16) },
      ['Q', undefined],
      ['Q', undefined],
    ],
  ];

  it.each(CASES)('%s', (_what, gameId, of, picks, real, predicted) => {
    // An undecided play-in game has no team but a `slot`, which is written here as "P or Q"; a
    // side with neither stays undefined.
    const name = (prefer: 'real' | 'predicted') =>
      findSides(gameOf(gameId), of, picks, prefer).map(
        ({ team, slot }) => team ?? (slot && `${slot.homeTeam} or ${slot.awayTeam}`),
      );
    expect(name('real')).toEqual(real);
    expect(name('predicted')).toEqual(predicted);
  });
});

// A wins 70 to 60 once the game is complete. Both finalists are first seeds, so the pick without a
// team is right only because its region is A's too. C lost in round 2, before the final in round
// 6, and is out; D has not lost, so that pick stays open.
it.each([
  ['right', pick('A', 1, 'EAST'), 'complete', {}],
  ['wrong', pick('B', 1, 'WEST'), 'complete', {}],
  ['right', pick(null, 1, 'EAST'), 'complete', {}],
  ['open', pick('B', 1, 'WEST'), 'in_game', {}],
  ['out', pick('C', 3), 'pre_game', { C: 2 }],
  ['open', pick('D', 4), 'pre_game', {}],
] as const)('judges as %s: %j while the final is "%s"', (result, picked, status, eliminated) => {
  const sides = [side('A', 1, 'EAST', 70), side('B', 1, 'WEST', 60)] as const;
  const final = tournament('RD6_FINAL_1', ...sides, { eliminated }, status);
  expect(judgePick('RD6_FINAL_1', picked, final)).toBe(result);
});

// One vote in three rounds to 33, and the other side gets the rest, 67, so the two add up to 100.
// Votes for an undecided place are kept under its region and seed, as in `EAST_16`.
it.each([
  [{}, undefined],
  [{ A: 3, B: 1 }, [75, 25]],
  [{ A: 1, EAST_16: 2 }, [33, 67]],
])('shares %j', (counts, shares) => {
  const slot = { seed: 16, bracket: 'EAST' };
  expect(getPickShares([{ team: 'A' }, 'B' in counts ? { team: 'B' } : slot], counts)).toEqual(
    shares,
  );
});

it('counts as reachable what a lost team had won before, and nothing of it from then on', () => {
  const games = listCollegeGames();
  const picks = Object.fromEntries(games.map(({ gameId, round }) => [gameId, `T${round}`]));
  const worth = (round: number) => 2 ** (round - 1);
  // A round has half the games of the one before, each worth twice as much, so all six rounds
  // yield 32 points: 6 * 32 = 192.
  expect(getMaxPoints(picks, NO_TOURNAMENT, worth)).toBe(192);
  const champion = { RD1_EAST_1: 'A', RD2_EAST_1: 'A', RD6_FINAL_1: 'A', RD1_EAST_2: 'B' };
  const lost = { ...NO_TOURNAMENT, eliminated: { A: 2 } };
  // A lost in round 2, so its picks for rounds 2 and 6 earn nothing. Its first-round win and B's
  // are left, one point each.
  expect(getMaxPoints(champion, lost, worth)).toBe(2);
});
