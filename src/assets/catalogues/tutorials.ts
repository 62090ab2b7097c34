/*
 * Holds the art for tutorials and videos, all of it drawn at import. Gesture pictures and video
 * stills come from two local functions that fit a common layout to the size asked for; the rest
 * are ready-made scenes and tiles.
 */
import { creature } from '../art/creatures';
import { tile } from '../art/marks';
import { scene } from '../art/scenes';
import { area, box, drawing, group, line, oval, place, sparkle } from '../art/shapes';
import { type SymbolName, symbol } from '../art/symbols';
import { dark, light, main, type Tone, WHITE } from '../art/tones';

/** A hand between two arrows. */
const swipe = (width: number, height: number) => {
  // The arrows sit 30 above the middle to leave room for the hand below. At 200 by 160 this gives
  // x 100 and y 50, with the hand about y 102.
  const [x, y] = [width / 2, height / 2 - 30];
  // The arrows reach 84 to either side of the centre, so a width of 200 leaves 16 at each edge,
  // and one under 168 would cut them off.
  return drawing(width, height, [
    line(`M${x - 84} ${y}h168m-14-14 14 14-14 14M${x - 70} ${y - 14}l-14 14 14 14`, WHITE, 4),
    area(oval(x, y, 24), main('mint'), 0.35),
    area(oval(x, y, 13), main('mint')),
    symbol('hand-left', x + 4, y + 52, 88, WHITE),
  ]);
};

export const tutorialImages = {
  menu_light: scene('menu', 'mint', { mark: ['arrow-forward', 'purple'], shade: 'light' }),
  menu_dark: scene('menu', 'mint', { mark: ['arrow-forward', 'purple'] }),
  research_light: scene('analytics', 'purple', { mark: ['arrow-back', 'mint'], shade: 'light' }),
  research_dark: scene('analytics', 'purple', { mark: ['arrow-back', 'mint'] }),
  notifications: scene('notifications', 'mint', { mark: ['flash', 'yellow'] }),
  tab_swipe: swipe(240, 320),
  matchup_swipe: swipe(200, 160),
  edge_swipe: drawing(150, 500, [
    area('M0 0C0 130 56 170 56 250S0 370 0 500Z', main('mint'), 0.3),
    area(box(6, 215, 5, 70, 2.5), WHITE),
    symbol('chevron-forward', 32, 250, 28, WHITE),
  ]),
  mascot: creature('bear', 'mint', 160),
} as const;

/** For the list of videos. */
export const videoThumbnails = {
  fantasy_football: tile('american-football', 'mint', 48),
  auction_draft: tile('hammer', 'yellow', 48),
  dynasty: tile('trophy', 'purple', 48),
  nba_lock_in: tile('basketball', 'orange', 48),
  daily_draft: tile('cash', 'green', 48),
} as const;

/** A video's still: two things that it tells of, with room between them for the play sign. */
function still(left: SymbolName, right: SymbolName, tone: Tone, heightByWidth: number) {
  // The width is fixed and the height follows from the ratio, rounded to a whole number: 0.398
  // gives 127.36 and so 127.
  const [width, height] = [320, Math.round(320 * heightByWidth)];
  const middle = height / 2;
  // Later shapes cover earlier ones, so the background comes first. The tiles stand 102 to either
  // side of the centre at x 160, clear of the circle of radius 58, and tilt opposite ways.
  return drawing(width, height, [
    area(box(0, 0, width, height, 12), [dark('navy'), dark(tone)]),
    area(oval(160, middle, 58), main(tone), 0.14),
    area(oval(160, middle, 44), main(tone), 0.18),
    group(`translate(58 ${middle + 6}) rotate(-10)`, [place(tile(left, tone), 0, 0, 60)]),
    group(`translate(262 ${middle - 6}) rotate(10)`, [place(tile(right, tone), 0, 0, 60)]),
    sparkle(28, 22, 7, main('gold')),
    sparkle(292, height - 20, 6, light(tone)),
  ]);
}

/**
 * The last argument is height divided by width; 348 / 622 makes a still 179 high.
 */
export const videoStills = {
  bestball: still('american-football', 'star', 'green', 0.398),
  draft: still('draftboard', 'time', 'mint', 348 / 622),
  auction: still('hammer', 'cash', 'yellow', 0.5625),
  dynasty: still('trophy', 'calendar', 'purple', 199 / 354),
  lock_in: still('basketball', 'lock-closed', 'orange', 0.53375),
  game_pick: still('basketball', 'calendar', 'orange', 386 / 686),
} as const;
