import type { Drawing, Paint, Shape } from './types';

export const area = (path: string, paint: Paint, opacity?: number): Shape => ({
  kind: 'area',
  path,
  paint,
  opacity,
});

export const line = (path: string, color: string, width: number, opacity?: number): Shape => ({
  kind: 'line',
  path,
  color,
  width,
  opacity,
});

/** The path of an oval around a centre. */
export const oval = (x: number, y: number, rx: number, ry = rx): string =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

/** The path of a rectangle with round corners. */
export function box(x: number, y: number, width: number, height: number, radius: number): string {
  const turn = (dx: number, dy: number) =>
    `a${radius} ${radius} 0 0 1 ${dx * radius} ${dy * radius}`;
  const across = width - 2 * radius;
  const down = height - 2 * radius;
  return `M${x + radius} ${y}h${across}${turn(1, 1)}v${down}${turn(-1, 1)}h${-across}${turn(-1, -1)}v${-down}${turn(1, -1)}Z`;
}

/** The path of a star whose corners lie on two circles by turns, the first at the top. */
export function star(x: number, y: number, outer: number, inner: number, points: number): string {
  const corners = Array.from({ length: 2 * points }, (_, index) => {
    const angle = (Math.PI * index) / points;
    const radius = index % 2 ? inner : outer;
    return `${(x + radius * Math.sin(angle)).toFixed(1)} ${(y - radius * Math.cos(angle)).toFixed(1)}`;
  });
  return `M${corners.join('L')}Z`;
}

export const sparkle = (x: number, y: number, size: number, color: string): Shape =>
  area(star(x, y, size, size * 0.32, 4), color);

/** How far the middle of a capital letter lies above its foot. */
const HALF_A_CAPITAL = 0.35;

/** Bold letters around a centre. */
export function letters(text: string, x: number, y: number, size: number, color: string): Shape {
  return { kind: 'text', text, isIcon: false, x, y: y + size * HALF_A_CAPITAL, size, color };
}

export const group = (transform: string, shapes: readonly Shape[], opacity?: number): Shape => ({
  kind: 'group',
  transform,
  shapes,
  opacity,
});

/** Shapes of a grid of 100, and their mirror image. */
export const bothSides = (...shapes: Shape[]): Shape[] => [
  ...shapes,
  group('matrix(-1 0 0 1 100 0)', shapes),
];

/** Puts a drawing into another, around a centre and at a width. */
export function place(
  { grid, shapes }: Drawing,
  x: number,
  y: number,
  width: number,
  turn = 0,
): Shape {
  return group(
    `translate(${x} ${y}) rotate(${turn}) scale(${width / grid[0]}) translate(${-grid[0] / 2} ${-grid[1] / 2})`,
    shapes,
  );
}

/** A drawing that is measured in points. */
export const drawing = (width: number, height: number, shapes: readonly Shape[]): Drawing => ({
  width,
  height,
  grid: [width, height],
  shapes,
});

/** A square drawing on a grid of 100. */
export const square = (size: number, shapes: readonly Shape[]): Drawing => ({
  width: size,
  height: size,
  grid: [100, 100],
  shapes,
});
