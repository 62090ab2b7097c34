import { toChannels } from '@/utils/colors';
import { toHex } from '@/utils/text';

// What the mascots are drawn with: flat shapes that move, bend and cover one another.

/** Moves points as an SVG matrix does. */
export type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

export type Art =
  | { path: string; color: string }
  | { path: string; color: string; width: number }
  /** All of it moved. */
  | { matrix: Matrix; art: readonly Art[] }
  /** What lies inside a shape, and nothing beyond its edge. */
  | { inside: string; art: readonly Art[] };

export type Point = readonly [x: number, y: number];

export const fill = (path: string, color: string): Art => ({ path, color });
export const stroke = (path: string, color: string, width: number): Art => ({ path, color, width });
export const inside = (path: string, ...art: Art[]): Art => ({ inside: path, art });

/** A shape with markings that end where it does. */
export const marked = (path: string, color: string, ...markings: Art[]): Art[] => [
  fill(path, color),
  inside(path, ...markings),
];

/** What is left of red, green and blue in the shade. */
const SHADE = [0.89, 0.92, 0.96];

export const darker = (color: string): string => {
  const parts = toChannels(color);
  return `#${toHex(parts.map((part, index) => Math.round(part * SHADE[index])))}`;
};

const RADIANS = Math.PI / 180;

interface Move {
  x?: number;
  y?: number;
  /** In degrees, clockwise. */
  turn?: number;
  scaleX?: number;
  scaleY?: number;
  /** How far each point goes to the right for every point that it lies higher. */
  lean?: number;
  /** What stays in place while the rest is turned and scaled. */
  around?: Point;
}

export function move(by: Move, ...art: Art[]): Art {
  const { x = 0, y = 0, turn = 0, scaleX = 1, scaleY = 1, lean = 0, around = [0, 0] } = by;
  const cos = Math.cos(turn * RADIANS);
  const sin = Math.sin(turn * RADIANS);
  const a = cos * scaleX;
  const b = sin * scaleX;
  const c = -sin * scaleY - lean * a;
  const d = cos * scaleY - lean * b;
  const [px, py] = around;
  return { matrix: [a, b, c, d, x + px - a * px - c * py, y + py - b * px - d * py], art };
}

const mirror = (...art: Art[]): Art => move({ scaleX: -1 }, ...art);

/** The same on the left and on the right of 0. */
export const twice = (...art: Art[]): Art[] => [...art, mirror(...art)];

const at = ([x, y]: Point) => `${x.toFixed(2)} ${y.toFixed(2)}`;

/**
 * A limb from its first point to its last, bent towards the middle one. Its width goes through the
 * given ones, and its ends are round.
 */
export function limb(
  [from, bend, to]: readonly [Point, Point, Point],
  ...widths: number[]
): string {
  const steps = 10;
  const right: string[] = [];
  const left: string[] = [];
  const radii: number[] = [];
  for (let step = 0; step <= steps; step++) {
    const t = step / steps;
    const along = (axis: 0 | 1) =>
      (1 - t) ** 2 * from[axis] + 2 * t * (1 - t) * bend[axis] + t ** 2 * to[axis];
    const slope = (axis: 0 | 1) =>
      (1 - t) * (bend[axis] - from[axis]) + t * (to[axis] - bend[axis]);
    const [dx, dy] = [slope(0), slope(1)];
    const length = Math.hypot(dx, dy) || 1;
    const place = t * (widths.length - 1);
    const before = Math.min(Math.floor(place), widths.length - 2);
    const width = widths[before] + (widths[before + 1] - widths[before]) * (place - before);
    const side = (sign: number): Point => [
      along(0) - (sign * dy * width) / 2 / length,
      along(1) + (sign * dx * width) / 2 / length,
    ];
    right.push(at(side(1)));
    left.unshift(at(side(-1)));
    radii.push(width / 2);
  }
  const cap = (radius: number, end: string) => `A${radius} ${radius} 0 0 0 ${end}`;
  return `M${right.join('L')}${cap(radii[steps], left[0])}L${left.join('L')}${cap(radii[0], right[0])}Z`;
}
