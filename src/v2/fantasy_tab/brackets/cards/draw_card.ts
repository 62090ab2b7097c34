/*
 * Works out a miniature bracket as plain data, without rendering anything. The sizes from
 * measureCard go through drawCard into layoutBracket, whose places are then walked once, game by
 * game. Along the way outlines, fills and crosses are gathered into SVG path strings, and logos
 * into a list of positions. The result also carries hasScored, so that the lines can be coloured
 * by the same judgement as the frames.
 */
import {
  CHAMPIONSHIP_ID,
  type CollegeTournament,
  findBracketWinner,
  findSides,
  judgePick,
  type PickedSide,
} from '@/rules/brackets';
import { hasStarted } from '@/rules/games';
import type { ById } from '@/utils/records';
import { type BracketSizes, type GamePlace, layoutBracket } from '../drawing/layout';

const GAME = { width: 34, height: 14 };
const FINAL = { width: 34, height: 20 };
const SLOT = 16;
const GAP = 8;
/**
 * Two regions stand above each other, each with eight games in its first round, which makes 16
 * slots or 256.
 */
export const CARD_HEIGHT = 16 * SLOT;

/** A whole bracket in the width of a phone. */
export function measureCard(width: number, gameWidth = GAME.width): BracketSizes {
  const step = gameWidth + 1;
  // Must agree with where layoutBracket puts the left semifinal. For a width of 360: 180 - 17 - 8
  // - 34 = 121.
  const semifinalLeft = width / 2 - FINAL.width / 2 - GAP - gameWidth;
  // By default 3 * 35 + 34 = 139. With a width of 360 the stem is then (139 + 121) / 2 = 130,
  // inside the region's last game, so layoutBracket draws that line straight up or down without a
  // corner.
  const regionWidth = 3 * step + gameWidth;
  return {
    width,
    height: CARD_HEIGHT,
    margin: { side: 0, top: 0 },
    regionWidth,
    game: { width: gameWidth, height: GAME.height },
    slot: SLOT,
    columns: [0, step, 2 * step, 3 * step],
    elbow: gameWidth / 2,
    stem: (regionWidth + semifinalLeft) / 2,
    middle: CARD_HEIGHT / 2,
    gap: GAP,
    final: FINAL,
  };
}

interface Logo {
  key: string;
  team: string;
  x: number;
  y: number;
  isFaded: boolean;
}

export const LOGO_SIZE = 10;
const FADED = 0.2;

/** Half a pill, its round end at the outer side. */
function drawHalf(x: number, y: number, width: number, height: number, isFirst: boolean): string {
  const radius = 4;
  // For a pill 34 wide at x 0, the first half runs from flat 17 to round 0 and the second from
  // flat 17 to round 34, so they meet in the middle.
  const [flat, round] = isFirst ? [x + width, x] : [x, x + width];
  const inner = isFirst ? round + radius : round - radius;
  return `M${flat} ${y}H${inner}Q${round} ${y} ${round} ${y + radius}V${y + height - radius}Q${round} ${y + height} ${inner} ${y + height}H${flat}Z`;
}

const drawPill = ({ left, top, width, height }: GamePlace) =>
  drawHalf(left, top, width / 2, height, true) +
  drawHalf(left + width / 2, top, width / 2, height, false);

const drawCross = (x: number, y: number) => `M${x - 4} ${y - 4}l8 8m0 -8l-8 8`;

/**
 * A miniature as a handful of paths: what has one colour is one path, for dozens of miniatures can be
 * in a list.
 */
export function drawCard(
  sizes: BracketSizes,
  tournament: CollegeTournament,
  picks: ById<PickedSide | undefined>,
  colorOf: (team: string | undefined) => string,
) {
  const { games, elbows, regions } = layoutBracket(sizes, tournament.regionMap);
  const frames = { usual: '', right: '' };
  // Keyed by colour and opacity together, as one path can have only one of each.
  const fills = new Map<string, { color: string; opacity: number; path: string }>();
  const logos: Logo[] = [];
  let crosses = '';
  let isFinalOpen = false;

  const hasScored = (gameId: string) => {
    const pick = picks[gameId];
    return !!pick && judgePick(gameId, pick, tournament) === 'right';
  };

  for (const place of games) {
    const { game, left, top, width, height } = place;
    const { gameId } = game;
    const isRight = hasScored(gameId);
    // Fades a decided game that brought no point, be the pick wrong or missing.
    const isFaded = !isRight && !!findBracketWinner(gameId, tournament);
    const record = tournament.games[gameId];
    frames[isRight ? 'right' : 'usual'] += drawPill(place);

    const sides = findSides(game, tournament, picks, 'real');
    if (gameId === CHAMPIONSHIP_ID) isFinalOpen = sides.every(({ team, seed }) => !team && !seed);
    for (const [index, side] of sides.entries()) {
      // A side with a seed but no team yet still gets its fill; only the logo is left out further
      // down.
      if (!side.team && side.seed === undefined) continue;
      const color = colorOf(side.team);
      const opacity = isFaded ? FADED : 1;
      // In a game 34 wide each half is 15.5: from 1 to 16.5 and from 17.5 to 33. That leaves 1
      // free at the ends and in the middle for the frame.
      const halfWidth = width / 2 - 1.5;
      const x = index === 0 ? left + 1 : left + width / 2 + 0.5;
      const fill = fills.get(`${color}${opacity}`) ?? { color, opacity, path: '' };
      fill.path += drawHalf(x, top + 1, halfWidth, height - 2, index === 0);
      fills.set(`${color}${opacity}`, fill);
      const centre = { x: x + halfWidth / 2, y: top + height / 2 };
      if (!side.team) continue;
      logos.push({
        key: `${gameId}/${index}`,
        team: side.team,
        x: centre.x - LOGO_SIZE / 2,
        y: centre.y - LOGO_SIZE / 2,
        isFaded,
      });
      const isOut = tournament.eliminated[side.team] !== undefined;
      // Marks a team that is already out in a game that has yet to start; a game without a record
      // gets no cross.
      if (isOut && record && !hasStarted(record)) crosses += drawCross(centre.x, centre.y);
    }
  }
  return {
    elbows,
    regions,
    frames,
    fills: [...fills.values()],
    logos,
    crosses,
    hasScored,
    isFinalOpen,
  };
}
