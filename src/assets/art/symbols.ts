/*
 * Turns a symbol's name into a shape that fits a square of a given size around a given centre. A
 * name found in the table of outlines here becomes a group of up to three paths, scaled from a
 * grid of 24; any other is set as a letter of the icon font. The table also yields the type of its
 * own names, so a new entry can be used at once wherever a symbol is asked for. Callers needn't
 * know which source a name has, unless they treat font icons differently and ask `isOwnSymbol`
 * first.
 */
import { type IconName, letterOf } from './icon_font';
import { area, box, group, line, oval } from './shapes';
import type { Shape } from './types';

/**
 * Paths on a grid of 24. A part left out is simply not drawn.
 */
interface Outline {
  solid?: string;
  /** Drawn with a pen of width 2. */
  lines?: string;
  /** Filled, but to be seen through. */
  faint?: string;
}

/**
 * Columns and rows count from 0 to 2. Steps of 7 and 6 leave a gap of 1 between cells of 6 by 5:
 * column 2 starts at 2 + 14 = 16 and ends at 22. The paths can be joined without a separator
 * because each box opens with its own M and closes with Z.
 */
const cells = (...places: [column: number, row: number][]) =>
  places.map(([column, row]) => box(2 + column * 7, 3.5 + row * 6, 6, 5, 1.2)).join('');

/** A way across the map, from base to base. */
const lane = (way: string): Outline => ({
  faint: box(3, 3, 18, 18, 4),
  solid: oval(4, 20, 3) + oval(20, 4, 3),
  lines: way,
});

/** What the icon font lacks, on the same grid of 24. */
const own = {
  auction: { solid: 'M13 2l8 8-4.5 4.5-8-8Z', lines: 'M12 11l-8.5 8.5M13 21h8' },
  baron: {
    solid:
      'M3 3l5 4 4-5 4 5 5-4-1.5 10L15 17l-1 5-2-3-2 3-1-5-4.5-4ZM7 10l1 3 3 .5ZM17 10l-4 3.5 3-.5Z',
  },
  bomb: { solid: oval(10.5, 14, 7.5), lines: 'M15 9l2.5-2.5c1-2.5 2.5-3 4-2.5' },
  bracket: { lines: 'M3 4h5v6H3M3 14h5v6H3M8 7h6v10H8M14 12h7' },
  crown: { solid: `M2 7l5.5 4.5L12 4l4.5 7.5L22 7l-2 10H4Z${box(4, 18.5, 16, 2.5, 1)}` },
  draftboard: {
    solid: cells([0, 0], [1, 0], [2, 0], [2, 1], [1, 1]),
    faint: cells([0, 1], [0, 2], [1, 2], [2, 2]),
  },
  drake: {
    solid:
      'M3 3l8 3.5L10 2l6 5 3 4 3.5 3-2 3-5-1.5-2 1.5 1 5H5c-1-4 0-8 2.5-11ZM13.5 9.5l.5 2.5h2.5Z',
  },
  helmet: {
    solid: `M11 3.5c5.5 0 9 3 9.5 7.5h-7.5l.5 6c0 2-1.5 3-3.5 3l-6-2.5C2.7 16 2 14.3 2 12.5c0-5 4-9 9-9Z${oval(9.5, 15, 1.4)}`,
    lines: 'M14 14.5h8v3l-2 2.5h-2.5l-3.5-4',
  },
  hockey: {
    solid: box(2.5, 17.5, 6.5, 3.5, 1.2),
    lines: 'M5 3l6.5 14.5c.4 1 1.2 1.5 2.2 1.5H20M13 20.5h7',
  },
  hoop: { lines: 'M5 16H3V4h18v12h-2M9 10V8h6v2M7 13h10M8.5 13l1.5 8 2-3 2 3 1.5-8' },
  jersey: { solid: 'M7 2h2.5c.5 4 4.5 4 5 0H17c0 4 .5 6 2.5 7.5V22h-15V9.5C6.5 8 7 6 7 2Z' },
  laneBottom: lane('M4 20h13a3 3 0 0 0 3-3V4'),
  laneJungle: {
    solid:
      'M12 22C10 14 11 7 14 2c0 6 2 12-2 20ZM10 20C5 17 5 11 2 7c5 2 7.5 7 8 13ZM14.5 19c1-5 3-9 7.5-11-2.5 4-2.5 8-7.5 11Z',
  },
  laneMiddle: lane('M4 20 20 4'),
  laneSupport: {
    solid: 'M9.5 2h5v5.5H20v5h-5.5V18h-5v-5.5H4v-5h5.5Z',
    faint: box(6, 19.5, 12, 2.5, 1.2),
  },
  laneTop: lane('M4 20V7a3 3 0 0 1 3-3h13'),
  median: { solid: 'M12 3l6 8H6Z', lines: 'M3 15h3M10.5 15h3M18 15h3M7 20h10' },
  quote: {
    solid:
      'M3 13c0-4.5 2-7 7-8v3c-2 .5-3 2-3 4h3.5v7H3ZM13.5 13c0-4.5 2-7 7-8v3c-2 .5-3 2-3 4H21v7h-7.5Z',
  },
  rift: {
    solid: 'M12 7l3.5 5-3.5 5-3.5-5Z',
    lines: 'M12 2.5l8 3v6c0 5-3.4 8.3-8 10-4.6-1.7-8-5-8-10v-6Z',
  },
  robot: {
    solid: `${box(3, 7, 18, 14, 5)}${oval(8.5, 13.5, 1.9)}${oval(15.5, 13.5, 1.9)}${oval(12, 3, 1.8)}`,
    lines: 'M12 4v3',
  },
  snake: { lines: 'M3 5h14a3.5 3.5 0 0 1 0 7H7a3.5 3.5 0 0 0 0 7h14M18.5 16.5 21 19l-2.5 2.5' },
  straight: {
    lines:
      'M3 5h18M18.5 2.5 21 5l-2.5 2.5M3 12h18M18.5 9.5 21 12l-2.5 2.5M3 19h18M18.5 16.5 21 19l-2.5 2.5',
  },
  swords: { lines: 'M4 4l15.5 15.5M20 4 4.5 19.5M14 19l5-5M5 14l5 5M4 7V4h3M17 4h3v3' },
  target: { solid: oval(12, 12, 2), lines: oval(12, 12, 9.5) + oval(12, 12, 5.5) },
  turret: { solid: 'M5 2h3v3h2.5V2h3v3H16V2h3v6l-3 2.5 1 8.5h2v3H5v-3h2l1-8.5L5 8Z' },
  whistle: {
    solid: `M8.5 8H22v4.5l-7 1.5a6.5 6.5 0 1 1-6.5-6Z${oval(8.5, 14.5, 2.2)}`,
    lines: 'M13 5V3M17 5l1.5-1.5M9 5 7.5 3.5',
  },
} satisfies Record<string, Outline>;

/**
 * Works because the table is checked with `satisfies`: a plain annotation as a Record would widen
 * its keys to string, and misspelt names would pass.
 */
type OwnSymbol = keyof typeof own;

/** An icon of the font, or one of our own. */
export type SymbolName = IconName | OwnSymbol;

/**
 * Our own table goes first: a name that is in the font as well is drawn from here.
 */
export const isOwnSymbol = (name: SymbolName): name is OwnSymbol => name in own;

/** How far the middle of an icon lies above the foot of its letter. */
const HALF_AN_ICON = 0.375;

/** A symbol around a centre. */
export function symbol(name: SymbolName, x: number, y: number, size: number, color: string): Shape {
  if (!isOwnSymbol(name)) {
    // Text is placed by its foot, so the letter moves down by 0.375 of its size: at size 24 around
    // y 12 the foot is at 21.
    return {
      kind: 'text',
      text: letterOf(name),
      isIcon: true,
      x,
      y: y + size * HALF_AN_ICON,
      size,
      color,
    };
  }
  // The type is widened to Outline since most entries lack some part, and the narrow types
  // wouldn't let it be read.
  const { solid, lines, faint }: Outline = own[name];
  // The shift is written before the scale and so counts in outer units: size 60 around 50 50 gives
  // a shift of 20 and a scale of 2.5, which makes the pen 5 wide. The faint part goes first,
  // beneath the others.
  return group(`translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})`, [
    ...(faint ? [area(faint, color, 0.4)] : []),
    ...(solid ? [area(solid, color)] : []),
    ...(lines ? [line(lines, color, 2)] : []),
  ]);
}
