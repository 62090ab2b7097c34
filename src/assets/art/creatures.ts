// The animals and the robot that serve as avatars and mascots: one head, and what tells them apart.
import { area, bothSides, box, group, line, oval, square } from './shapes';
import { dark, deep, INK, light, lit, main, type Tone, WHITE } from './tones';
import type { Drawing, Shape } from './types';

interface Features {
  behind: Shape[];
  /** Under the eyes. */
  face: Shape[];
}

const CREAM = '#fff6e8';
const snout = [area(oval(50, 63, 4.5, 3.2), INK), line('M43 69q3.5 4 7 0 3.5 4 7 0', INK, 2)];
const muzzle = [area(oval(50, 67, 14, 10.5), CREAM), ...snout];
const beak = area('M43 60h14l-7 12Z', dark('gold'));

const species = {
  robot: (tone) => ({
    behind: [
      line('M50 28V15', dark(tone), 4),
      area(oval(50, 13, 5.5), main('gold')),
      area(box(13, 45, 74, 20, 6), dark(tone)),
    ],
    face: [area(box(26, 40, 48, 32, 14), WHITE), line('M44 63q6 5 12 0', INK, 2.5)],
  }),
  bear: (tone) => ({
    behind: bothSides(area(oval(27, 31, 12), main(tone)), area(oval(27, 31, 6), CREAM)),
    face: muzzle,
  }),
  fox: (tone) => ({
    behind: bothSides(area('M20 46 19 12l27 17Z', main(tone)), area('M25 36 24 21l13 9Z', CREAM)),
    face: [
      area('M20 57c12-3 23 0 30 7 7-7 18-10 30-7-2 15-14 24-30 24S22 72 20 57Z', CREAM),
      ...snout,
    ],
  }),
  owl: (tone) => ({
    behind: bothSides(area('M22 44 16 19l28 10Z', dark(tone))),
    face: [...bothSides(area(oval(38, 52, 13), CREAM)), beak],
  }),
  bull: (tone) => ({
    behind: bothSides(
      area('M30 40C14 38 9 27 13 14c4 10 12 14 23 15Z', CREAM),
      area(oval(17, 49, 9, 5.5), dark(tone)),
    ),
    face: [area(box(32, 61, 36, 20, 10), CREAM), ...bothSides(area(oval(43, 70, 2.3, 3.2), INK))],
  }),
  tiger: (tone) => ({
    behind: bothSides(area(oval(28, 31, 10), dark(tone))),
    face: [
      line('M50 30v10', INK, 3.5),
      ...bothSides(line('M41 32l2 6M22 55l7 2M24 65l6-1', INK, 3)),
      ...muzzle,
    ],
  }),
  rabbit: (tone) => ({
    behind: bothSides(area(oval(37, 23, 8, 18), main(tone)), area(oval(37, 22, 3.5, 11), CREAM)),
    face: [area(box(45.5, 70, 9, 8, 2), WHITE), ...snout],
  }),
  frog: (tone) => ({
    behind: bothSides(area(oval(33, 36, 13), light(tone))),
    face: [...bothSides(area(oval(38, 50, 9.5), WHITE)), line('M34 66q16 12 32 0', INK, 2.5)],
  }),
  eagle: (tone) => ({
    behind: [area('M36 32 38 14l9 9 6-13 6 13 8-6-2 16Z', dark(tone))],
    face: [area(oval(50, 58, 25, 21), CREAM), ...bothSides(line('M31 43l13 4', INK, 3)), beak],
  }),
} satisfies Record<string, (tone: Tone) => Features>;

export type Species = keyof typeof species;
export const allSpecies = Object.keys(species) as Species[];

/** A head by itself. */
export function creature(kind: Species, tone: Tone, size = 64): Drawing {
  const { behind, face } = species[kind](tone);
  return square(size, [
    ...behind,
    area(box(20, 27, 60, 54, 26), lit(tone)),
    ...face,
    area(oval(39, 52, 4, 4.8) + oval(61, 52, 4, 4.8), INK),
    area(oval(40.3, 50.3, 1.4) + oval(62.3, 50.3, 1.4), WHITE),
  ]);
}

/** Head and shoulders on a disc. */
export const portrait = (kind: Species, tone: Tone, ground: Tone): Drawing =>
  square(64, [
    area(oval(50, 50, 50), deep(ground)),
    area('M24 92.7C28 80 38 75 50 75s22 5 26 17.7a50 50 0 0 1-52 0Z', main('navy')),
    group('translate(2.5 2) scale(.95)', creature(kind, tone).shapes),
  ]);

/** Somebody unknown. */
export const figure = (tone: Tone, size = 40): Drawing =>
  square(size, [
    area(oval(50, 50, 50), dark(tone)),
    area(
      `${oval(50, 39, 18)}M18 88.4C22 71 35 64 50 64s28 7 32 24.4a50 50 0 0 1-64 0Z`,
      light(tone),
    ),
  ]);
