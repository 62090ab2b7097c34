import { toChannels } from '@/utils/colors';
import type { Art, Matrix } from './art';
import { flatten, type Line, moveLines, multiply, scaleOf, widen } from './outlines';

/** How much of each pixel a shape covers, from 0 to 1, within a box of pixels. */
interface Cover {
  left: number;
  top: number;
  right: number;
  bottom: number;
  shares: Float32Array;
}

/** A square picture of flat shapes. */
export function createCanvas(size: number) {
  const outlines = new Map<string, readonly Line[]>();
  const colors = new Uint8ClampedArray(size * size * 4);
  /** How much of each pixel anything covers. */
  const solid = new Float32Array(size * size);
  const slopes = new Float32Array(size * size + 2);

  /** Adds what an edge changes in each row; the sum from the left is then what is covered. */
  function addEdge(x0: number, y0: number, x1: number, y1: number) {
    if (y0 === y1) return;
    const direction = y0 < y1 ? 1 : -1;
    const [topX, topY, endX, endY] = y0 < y1 ? [x0, y0, x1, y1] : [x1, y1, x0, y0];
    const slope = (endX - topX) / (endY - topY);
    for (let row = Math.floor(topY); row < endY; row++) {
      const from = Math.max(row, topY);
      const to = Math.min(row + 1, endY);
      const height = (to - from) * direction;
      const [a, b] = [topX + (from - topY) * slope, topX + (to - topY) * slope];
      const [left, right] = a < b ? [a, b] : [b, a];
      const first = Math.floor(left);
      const start = row * size + first;
      if (right <= first + 1) {
        const beyond = height * ((a + b) / 2 - first);
        slopes[start] += height - beyond;
        slopes[start + 1] += beyond;
        continue;
      }
      // What lies right of the edge, pixel by pixel; each adds what it covers more than the one before.
      let covered = 0;
      for (let x = first; covered < 1 && x <= right; x++) {
        const share = sharePassed(left, right, x + 1) - sharePassed(left, right, x);
        slopes[row * size + x] += height * (share - covered);
        covered = share;
      }
      slopes[row * size + Math.floor(right) + 1] += height * (1 - covered);
    }
  }

  const limit = (value: number) => Math.min(Math.max(value, 0), size - 2);

  function cover(lines: readonly Line[], within?: Cover): Cover | undefined {
    let [left, top, right, bottom] = [size, size, 0, 0];
    for (const line of lines) {
      let x = limit(line[line.length - 2]);
      let y = limit(line[line.length - 1]);
      for (let at = 0; at < line.length; at += 2) {
        const [fromX, fromY] = [x, y];
        x = limit(line[at]);
        y = limit(line[at + 1]);
        addEdge(fromX, fromY, x, y);
        left = Math.min(left, Math.floor(x));
        right = Math.max(right, Math.floor(x) + 2);
        top = Math.min(top, Math.floor(y));
        bottom = Math.max(bottom, Math.floor(y) + 1);
      }
    }
    if (right <= left) return undefined;
    const shares = new Float32Array((right - left) * (bottom - top));
    let index = 0;
    for (let y = top; y < bottom; y++) {
      let sum = 0;
      for (let at = y * size + left; at < y * size + right; at++) {
        sum += slopes[at];
        slopes[at] = 0;
        shares[index++] = Math.min(Math.abs(sum), 1);
      }
    }
    const covered = { left, top, right, bottom, shares };
    if (within) keepWithin(covered, within);
    return covered;
  }

  function paint({ left, top, right, bottom, shares }: Cover, color: string) {
    const parts = toChannels(color);
    let index = 0;
    for (let y = top; y < bottom; y++) {
      for (let x = left; x < right; x++) {
        const pixel = y * size + x;
        const share = roughen(shares[index++], colors, pixel * 4, parts);
        if (!share) continue;
        for (let part = 0; part < 3; part++) {
          colors[pixel * 4 + part] += (parts[part] - colors[pixel * 4 + part]) * share;
        }
        solid[pixel] = Math.max(solid[pixel], share);
      }
    }
  }

  /** A path is read once, however often it is drawn. */
  function linesOf(path: string, matrix: Matrix): Line[] {
    let lines = outlines.get(path);
    if (!lines) {
      lines = flatten(path);
      outlines.set(path, lines);
    }
    return moveLines(lines, matrix);
  }

  function draw(art: readonly Art[], matrix: Matrix, within?: Cover) {
    for (const piece of art) {
      if ('matrix' in piece) {
        draw(piece.art, multiply(matrix, piece.matrix), within);
      } else if ('inside' in piece) {
        const room = cover(linesOf(piece.inside, matrix), within);
        if (room) draw(piece.art, matrix, room);
      } else {
        const lines = linesOf(piece.path, matrix);
        const covered = cover(
          'width' in piece ? widen(lines, piece.width * scaleOf(matrix)) : lines,
          within,
        );
        if (covered) paint(covered, piece.color);
      }
    }
  }

  /**
   * Draws on an empty canvas, with a white edge around everything. The result has a number for each
   * pixel: red in its lowest byte, then green, blue and 255, or 0 where it is clear.
   */
  return (art: readonly Art[], scale: number, edge: number): Uint32Array => {
    colors.fill(255);
    solid.fill(0);
    draw(art, [scale, 0, 0, scale, 0, 0]);
    const isInside = spread(solid, size, edge);
    const pixels = new Uint32Array(colors.buffer.slice(0));
    for (let at = 0; at < pixels.length; at++) if (!isInside[at]) pixels[at] = 0;
    return pixels;
  };
}

/** From here on, colours differ so much that a hard edge between them would show. */
const CONTRAST = 200;

/** Edges take up most of a loop's bytes, so they have at most one tone between two colours. */
function roughen(share: number, colors: Uint8ClampedArray, at: number, parts: number[]): number {
  if (share === 0 || share === 1) return share;
  const contrast =
    Math.abs(parts[0] - colors[at]) +
    Math.abs(parts[1] - colors[at + 1]) +
    Math.abs(parts[2] - colors[at + 2]);
  return contrast < CONTRAST ? Math.round(share) : Math.round(share * 2) / 2;
}

/** How much of a row lies between an edge, which crosses it from `left` to `right`, and a column. */
function sharePassed(left: number, right: number, to: number): number {
  const crossed = Math.min(Math.max((to - left) / (right - left), 0), 1);
  return ((right - left) * crossed ** 2) / 2 + Math.max(to - right, 0);
}

/** Leaves only what another shape covers too. */
function keepWithin({ left, top, right, bottom, shares }: Cover, room: Cover) {
  let index = 0;
  for (let y = top; y < bottom; y++) {
    const row = (y - room.top) * (room.right - room.left) - room.left;
    const isInRows = y >= room.top && y < room.bottom;
    for (let x = left; x < right; x++) {
      const isIn = isInRows && x >= room.left && x < room.right;
      shares[index++] *= isIn ? room.shares[row + x] : 0;
    }
  }
}

/** Where something is at most so many pixels away. */
function spread(solid: Float32Array, size: number, distance: number): Uint8Array {
  const near = new Uint8Array(size * size);
  const reach = Math.floor(distance);
  const widths = Array.from({ length: 2 * reach + 1 }, (_, index) =>
    Math.round(Math.sqrt(distance ** 2 - (index - reach) ** 2)),
  );
  for (let y = 0; y < size; y++) {
    for (let x = 0; x < size; x++) {
      if (solid[y * size + x] < 0.5) continue;
      const start = x;
      while (x < size && solid[y * size + x] >= 0.5) x++;
      for (let down = -reach; down <= reach; down++) {
        const row = y + down;
        if (row < 0 || row >= size) continue;
        const width = widths[down + reach];
        near.fill(
          1,
          row * size + Math.max(0, start - width),
          row * size + Math.min(size, x + width),
        );
      }
    }
  }
  return near;
}
