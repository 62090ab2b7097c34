import { type ById, indexBy } from '@/utils/records';

/** Position 1 to 4 → the region's name in lower case, and the name in upper case → its position. */
export type BracketRegionMap = Readonly<
  Record<number, string> & Partial<Record<Uppercase<string>, number>>
>;

/** Top left, top right, bottom right, bottom left. */
const POSITIONS = [1, 2, 3, 4];

/** From the regions in the order of their positions. */
export const buildRegionMap = (regions: readonly string[]): BracketRegionMap =>
  Object.fromEntries(
    regions.flatMap((region, index) => [
      [index + 1, region.toLowerCase()],
      [region.toUpperCase(), index + 1],
    ]),
  );

export const DEFAULT_CBB_BRACKET_REGION_MAP = buildRegionMap(['east', 'south', 'midwest', 'west']);

/** Who meets in a region's first round, from the top of the bracket down; the home side first. */
export const FIRST_ROUND_SEEDS = [1, 8, 5, 4, 6, 3, 7, 2].map((seed) => [seed, 17 - seed]);

/** Whether a seed plays its game of a region's round from the upper place. */
export function isUpperSeed(seed: number, round: number): boolean {
  const game = FIRST_ROUND_SEEDS.findIndex((seeds) => seeds.includes(seed));
  if (round === 1) return FIRST_ROUND_SEEDS[game]?.[0] === seed;
  return Math.floor(game / 2 ** (round - 2)) % 2 === 0;
}

export const LEFT_SEMIFINAL_ID = 'RD5_FINALFOUR_1';
export const RIGHT_SEMIFINAL_ID = 'RD5_FINALFOUR_2';
export const CHAMPIONSHIP_ID = 'RD6_FINAL_1';

export const REGIONAL_ROUNDS = [1, 2, 3, 4];

export interface CollegeBracketGame {
  gameId: string;
  round: number;
  /** The region in upper case, "FINALFOUR" or "FINAL". */
  bracket: string;
  /** Its number within that and the round, from 1. */
  gameNum: number;
  /** The games whose winners meet in it, from the second round on. */
  feeders?: readonly [home: string, away: string];
}

const idOf = (round: number, bracket: string, gameNum: number) =>
  `RD${round}_${bracket}_${gameNum}`;

const gameOf = (
  round: number,
  bracket: string,
  gameNum: number,
  feeders?: CollegeBracketGame['feeders'],
): CollegeBracketGame => ({
  gameId: idOf(round, bracket, gameNum),
  round,
  bracket,
  gameNum,
  feeders,
});

/** The 63 games, round by round. */
export function listCollegeGames(regionMap = DEFAULT_CBB_BRACKET_REGION_MAP): CollegeBracketGame[] {
  const regions = POSITIONS.map((position) => regionMap[position].toUpperCase());
  const regional = REGIONAL_ROUNDS.flatMap((round) =>
    regions.flatMap((region) =>
      Array.from({ length: 16 / 2 ** round }, (_, index) => {
        const before = (gameNum: number) => idOf(round - 1, region, gameNum);
        const feeders = [before(2 * index + 1), before(2 * index + 2)] as const;
        return gameOf(round, region, index + 1, round > 1 ? feeders : undefined);
      }),
    ),
  );
  const [topLeft, topRight, bottomRight, bottomLeft] = regions.map((region) => idOf(4, region, 1));
  return [
    ...regional,
    gameOf(5, 'FINALFOUR', 1, [topLeft, bottomLeft]),
    gameOf(5, 'FINALFOUR', 2, [topRight, bottomRight]),
    gameOf(6, 'FINAL', 1, [LEFT_SEMIFINAL_ID, RIGHT_SEMIFINAL_ID]),
  ];
}

/** Each round leaves half of the 64 teams. */
export const countGamesOfRound = (round: number): number => 64 / 2 ** round;

/** The regions' positions in the order in which their games are picked. */
const PICKING_ORDER = [1, 4, 2, 3];

/** Which of its round's games it is, counted through all regions in the order of picking. */
export function getNumberInRound(
  { bracket, round, gameNum }: CollegeBracketGame,
  regionMap = DEFAULT_CBB_BRACKET_REGION_MAP,
): number {
  const position = regionMap[bracket as Uppercase<string>];
  const before = position === undefined ? 0 : PICKING_ORDER.indexOf(position);
  return (before * countGamesOfRound(round)) / PICKING_ORDER.length + gameNum;
}

/** The games in the order in which they are picked: the left half, the right half, the final. */
export function listGamesToPick(regionMap = DEFAULT_CBB_BRACKET_REGION_MAP): CollegeBracketGame[] {
  const games = listCollegeGames(regionMap);
  const half = (positions: readonly number[], semifinalId: string) => {
    const regions = positions.map((position) => regionMap[position].toUpperCase());
    return [
      ...REGIONAL_ROUNDS.flatMap((round) =>
        regions.flatMap((region) =>
          games.filter((game) => game.round === round && game.bracket === region),
        ),
      ),
      ...games.filter(({ gameId }) => gameId === semifinalId),
    ];
  };
  return [
    ...half([1, 4], LEFT_SEMIFINAL_ID),
    ...half([2, 3], RIGHT_SEMIFINAL_ID),
    ...games.filter(({ gameId }) => gameId === CHAMPIONSHIP_ID),
  ];
}

const BY_ID: ById<CollegeBracketGame> = indexBy(listCollegeGames(), ({ gameId }) => gameId);

/** The round of one of the 63 games. */
export const getBracketRound = (gameId: string): number | undefined => BY_ID[gameId]?.round;
