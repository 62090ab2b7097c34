// The League of Legends bonus for the fastest, in letters that lean forward.
import { area, box, drawing, group, line, square } from './shapes';
import { deep, main, WHITE } from './tones';
import type { Drawing } from './types';

/** Strokes on a grid of 18 by 20, and how wide each letter is. */
const LETTERS: Record<string, [strokes: string, width: number]> = {
  A: ['M2 18L10 2l8 16M5 12.5h10', 20],
  E: ['M16 2H2v16h14M2 10h11', 18],
  F: ['M16 2H2v16M2 10h11', 18],
  I: ['M2 2v16', 4],
  S: ['M16 2H6a4 4 0 0 0 0 8h6a4 4 0 0 1 0 8H2', 18],
  T: ['M2 2h16M10 2v16', 20],
  V: ['M2 2l8 16 8-16', 20],
  ' ': ['', 8],
};

const GAP = 5;

function lean(text: string) {
  let x = 0;
  const strokes = [...text].map((letter) => {
    const [path, width] = LETTERS[letter];
    const shape = group(`translate(${x} 0)`, [line(path, WHITE, 3.6)]);
    x += width + GAP;
    return shape;
  });
  return group('matrix(1 0 -0.2 1 5 0)', strokes);
}

export const fastFiveName: Drawing = drawing(208, 20, [lean('FAST FIVE')]);

/** A five that has left its trail behind. */
export const fastFiveLogo: Drawing = square(24, [
  area(box(0, 0, 100, 100, 26), deep('blue')),
  line('M14 34h18M10 52h16M14 70h14', main('aqua'), 7),
  line('M80 24H50l-5 25c22-8 34 0 31 13c-3 14-20 18-36 11', WHITE, 11),
]);
