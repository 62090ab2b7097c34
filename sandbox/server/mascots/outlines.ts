/*
 * Turns SVG paths into rows of points and works on those rows. `flatten` replaces curves with
 * short straight lines, `widen` gives such lines a thickness as closed outlines, and `moveLines`
 * places points by a matrix, which `multiply` can build from two. Each returns new arrays and
 * leaves its input alone.
 */
import svgpath from 'svgpath';
import type { Matrix } from './art';

/** A row of points, x and y by turns. */
export type Line = readonly number[];

/**
 * The same for each curve, however large, so a curve that is scaled up shows its corners sooner.
 */
const CURVE_STEPS = 10;

/** The lines that a path is made of. */
export function flatten(path: string): Line[] {
  const lines: number[][] = [];
  // After these steps only M, L, H, V, Z, Q and C are left, which is all that the branches below
  // handle.
  svgpath(path)
    .abs()
    .unshort()
    .unarc()
    .iterate(([command, ...values], _index, x, y) => {
      const n = values as number[];
      // Has to come before `line` is read, so that the new row is the one that grows.
      if (command === 'M') lines.push([n[0], n[1]]);
      const line = lines[lines.length - 1];
      if (command === 'L') line.push(n[0], n[1]);
      if (command === 'H') line.push(n[0], y);
      if (command === 'V') line.push(x, n[0]);
      // Repeats the first point, so that `widen` also draws the closing side.
      if (command === 'Z') line.push(line[0], line[1]);
      if (command === 'Q') {
        const [qx, qy, ex, ey] = n;
        // Rewrites the curve as a cubic one in place, for the code below: from 0 by 6 to 12, the
        // control points become 4 and 8.
        n.splice(
          0,
          4,
          (x + 2 * qx) / 3,
          (y + 2 * qy) / 3,
          (ex + 2 * qx) / 3,
          (ey + 2 * qy) / 3,
          ex,
          ey,
        );
      }
      if (command !== 'C' && command !== 'Q') return;
      const [x1, y1, x2, y2, ex, ey] = n;
      // Starts at 1, as the row already holds the curve's first point.
      for (let step = 1; step <= CURVE_STEPS; step++) {
        const t = step / CURVE_STEPS;
        const [s0, s1, s2, s3] = [(1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t * t * (1 - t), t ** 3];
        line.push(s0 * x + s1 * x1 + s2 * x2 + s3 * ex, s0 * y + s1 * y1 + s2 * y2 + s3 * ey);
      }
    });
  return lines;
}

/** A disc around 0, clockwise. */
const DISC = Array.from({ length: 12 }, (_, corner) => {
  const angle = (corner * Math.PI) / 6;
  return [Math.cos(angle), Math.sin(angle)];
});

/** The outlines of drawn lines: a disc at each corner, and a box between two. All go clockwise, and so add up. */
export function widen(lines: readonly Line[], width: number): Line[] {
  const radius = width / 2;
  const outlines: Line[] = [];
  for (const line of lines) {
    for (let at = 0; at < line.length; at += 2) {
      const [x, y] = [line[at], line[at + 1]];
      outlines.push(DISC.flatMap(([across, down]) => [x + radius * across, y + radius * down]));
      if (at === 0) continue;
      const [lastX, lastY] = [line[at - 2], line[at - 1]];
      const length = Math.hypot(x - lastX, y - lastY);
      // Equal points, as when a path returns to its start before Z, would divide by 0.
      if (!length) continue;
      const [dx, dy] = [((x - lastX) * radius) / length, ((y - lastY) * radius) / length];
      // From 0, 0 to 10, 0 at width 4, the corners are 0, 2, then 0, -2, then 10, -2 and 10, 2.
      const start = [lastX - dy, lastY + dx, lastX + dy, lastY - dx];
      outlines.push([...start, x + dy, y - dx, x - dy, y + dx]);
    }
  }
  return outlines;
}

/** How much larger a matrix makes things. */
export const scaleOf = ([a, b, c, d]: Matrix): number => Math.sqrt(Math.abs(a * d - b * c));

/**
 * The second matrix acts first: doubling times a shift by 3 shifts by 6.
 */
export const multiply = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

export function moveLines(lines: readonly Line[], [a, b, c, d, e, f]: Matrix): Line[] {
  return lines.map((line) => {
    const moved = line.slice();
    for (let at = 0; at < line.length; at += 2) {
      // Reads from `line`, not `moved`, because y still needs the old x.
      moved[at] = a * line[at] + c * line[at + 1] + e;
      moved[at + 1] = b * line[at] + d * line[at + 1] + f;
    }
    return moved;
  });
}
