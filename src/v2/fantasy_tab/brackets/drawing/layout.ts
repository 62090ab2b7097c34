import {
  type BracketRegionMap,
  CHAMPIONSHIP_ID,
  type CollegeBracketGame,
  DEFAULT_CBB_BRACKET_REGION_MAP,
  LEFT_SEMIFINAL_ID,
  listGamesToPick,
  REGIONAL_ROUNDS,
} from '@/rules/brackets';

interface Size {
  width: number;
  height: number;
}

export interface Place extends Size {
  left: number;
  top: number;
}

/** What a whole bracket's drawing goes by. All of it is mirrored on the right side. */
export interface BracketSizes extends Size {
  /** Left free at the sides, and above. */
  margin: { side: number; top: number };
  regionWidth: number;
  game: Size;
  /** The room of a game of the first round; that of the next round's is twice as high. */
  slot: number;
  /** Where the rounds begin, from the region's outer edge. */
  columns: readonly number[];
  /** How far a line runs before it turns. */
  elbow: number;
  /** From the region's outer edge to the line that leads from its last game to the semifinal. */
  stem: number;
  /** The height in which the last three games stand, by their middle, and what lies between them. */
  middle: number;
  gap: number;
  final: Size;
}

export interface GamePlace extends Place {
  game: CollegeBracketGame;
  /** Its lines run to the left. */
  isMirrored: boolean;
}

/** The line from a game to the one that its winner plays next. */
export interface Elbow {
  gameId: string;
  path: string;
  /** Where it leaves the game. */
  x: number;
  y: number;
  isMirrored: boolean;
}

export interface BracketLayout {
  /** In the order in which they are picked. */
  games: readonly GamePlace[];
  elbows: readonly Elbow[];
  /** The four regions by their positions, from 1. */
  regions: readonly (Place & { position: number; name: string })[];
}

const ROUNDING = 4;
const POSITIONS = [1, 2, 3, 4];

/** Along the line, then up or down, with a rounded corner between. */
function drawElbow([x, y]: [number, number], turnAt: number, end: number): string {
  if (turnAt === x) return `M${x} ${y}V${end}`;
  if (end === y) return `M${x} ${y}H${turnAt}`;
  const radius = Math.min(ROUNDING, Math.abs(end - y), Math.abs(turnAt - x));
  const before = turnAt - Math.sign(turnAt - x) * radius;
  const after = y + Math.sign(end - y) * radius;
  return `M${x} ${y}H${before}Q${turnAt} ${y} ${turnAt} ${after}V${end}`;
}

/** Where everything stands in a drawing of the whole bracket, be it a canvas or a thumbnail. */
export function layoutBracket(
  sizes: BracketSizes,
  regionMap: BracketRegionMap = DEFAULT_CBB_BRACKET_REGION_MAP,
): BracketLayout {
  const { width, margin, game: cell, slot, columns, elbow, stem, middle, gap, final } = sizes;
  const regionHeight = 8 * slot;
  const isRight = (position: number) => position === 2 || position === 3;
  const isTop = (position: number) => position <= 2;

  /** Turns a distance from the outer edge of its side into one from the left. */
  const place = (isMirrored: boolean, from: number, ofWidth = 0) =>
    isMirrored ? width - from - ofWidth : from;

  const places: GamePlace[] = [];
  const elbows: Elbow[] = [];

  for (const game of listGamesToPick(regionMap)) {
    const { gameId, round, bracket, gameNum } = game;
    if (REGIONAL_ROUNDS.includes(round)) {
      const position = regionMap[bracket as Uppercase<string>] ?? 1;
      const isMirrored = isRight(position);
      const room = slot * 2 ** (round - 1);
      const top = margin.top + (isTop(position) ? 0 : regionHeight) + room * (gameNum - 1);
      const centre = top + room / 2;
      const from = margin.side + columns[round - 1];
      places.push({
        ...cell,
        game,
        isMirrored,
        left: place(isMirrored, from, cell.width),
        top: centre - cell.height / 2,
      });

      const isLast = round === REGIONAL_ROUNDS.length;
      const edge = from + cell.width;
      const turnAt = isLast ? margin.side + stem : edge + elbow;
      const x = place(isMirrored, Math.min(edge, turnAt));
      const isDown = isLast ? isTop(position) : gameNum % 2 === 1;
      const end = isLast ? middle : isDown ? top + room : top;
      const path = drawElbow([x, centre], place(isMirrored, turnAt), end);
      elbows.push({ gameId, path, x: place(isMirrored, edge), y: centre, isMirrored });
    } else if (gameId === CHAMPIONSHIP_ID) {
      const [left, top] = [(width - final.width) / 2, middle - final.height / 2];
      places.push({ ...final, game, isMirrored: false, left, top });
    } else {
      const isMirrored = gameId !== LEFT_SEMIFINAL_ID;
      const edge = (width - final.width) / 2 - gap;
      const left = place(isMirrored, edge - cell.width, cell.width);
      places.push({ ...cell, game, isMirrored, left, top: middle - cell.height / 2 });
      const x = place(isMirrored, edge);
      const path = drawElbow([x, middle], place(isMirrored, edge + gap), middle);
      elbows.push({ gameId, path, x, y: middle, isMirrored });
    }
  }

  const regions = POSITIONS.map((position) => ({
    position,
    name: regionMap[position],
    left: place(isRight(position), margin.side, sizes.regionWidth),
    top: margin.top + (isTop(position) ? 0 : regionHeight),
    width: sizes.regionWidth,
    height: regionHeight,
  }));
  return { games: places, elbows, regions };
}
