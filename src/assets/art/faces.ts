// The pictures of reactions, and what they wear towards the end of the year.
import { area, bothSides, box, group, line, oval, square } from './shapes';
import { symbol } from './symbols';
import { dark, deep, INK, light, lit, main, type Tone, WHITE } from './tones';
import type { Drawing, Shape } from './types';

const head = (tone: Tone) => area(oval(50, 52, 44), lit(tone));
const stroke = (path: string) => line(path, INK, 5);
const eyes = area(oval(35, 46, 5, 7) + oval(65, 46, 5, 7), INK);
const wideEyes = (y: number, rx: number, ry: number, apart: number, glance = 0) => [
  area(oval(50 - apart, y, rx, ry) + oval(50 + apart, y, rx, ry), WHITE),
  area(oval(50 - apart + glance, y, rx / 2) + oval(50 + apart + glance, y, rx / 2), INK),
];

/** Each takes the tone of skin, which those without a face pass over. */
const faces = {
  like: () => [area(oval(50, 52, 44), deep('aqua')), symbol('thumbs-up', 50, 50, 52, WHITE)],
  happy: (skin) => [
    head(skin),
    ...bothSides(stroke('M26 44q8-11 16 0')),
    area('M26 57h48c0 15-11 25-24 25S26 72 26 57Z', INK),
    area('M38 78c5-8 19-8 24 0-7 5-17 5-24 0Z', main('salmon')),
  ],
  facepalm: (skin) => [
    head(skin),
    stroke('M60 48q7 5 14 0M50 76q9-6 18-1'),
    group('rotate(18 36 52)', [symbol('hand-left', 36, 52, 62, dark('orange'))]),
  ],
  shock: (skin) => [head(skin), ...wideEyes(42, 10, 12, 16), area(oval(50, 73, 9, 12), INK)],
  sad: (skin) => [
    head(skin),
    eyes,
    stroke('M25 35l14-6M75 35l-14-6M36 76q14-13 28 0'),
    area('M73 55c10 13 8 21 0 21s-10-8 0-21Z', main('aqua')),
  ],
  angry: (skin) => [
    head(skin === 'gold' ? 'red' : skin),
    eyes,
    stroke('M25 32l18 8M75 32l-18 8M35 75q15-12 30 0'),
  ],
  smart: (skin) => [
    head(skin),
    ...wideEyes(45, 12, 12, 17),
    ...bothSides(stroke(`${oval(33, 45, 13)}M46 44h4M20 43l-11-3`)),
    stroke('M37 71q13 11 26 0'),
  ],
  cookie: () => [
    area(oval(50, 52, 44), lit('bronze')),
    area(
      oval(36, 32, 6) +
        oval(66, 38, 7) +
        oval(27, 60, 6) +
        oval(50, 55, 4.5) +
        oval(71, 67, 5) +
        oval(47, 79, 6),
      '#5b3118',
    ),
  ],
  poop: () => [
    area(box(8, 64, 84, 30, 15), dark('bronze')),
    area(box(18, 42, 64, 30, 15), deep('bronze')),
    area('M30 44c-3-16 22-14 20-36 16 6 26 24 19 36Z', main('bronze')),
    ...wideEyes(57, 8, 9, 13),
    line('M39 77q11 9 22 0', WHITE, 5),
  ],
  fire: () => [
    area(
      'M48 4c4 22 38 32 38 60 0 20-16 32-36 32S14 84 14 64c0-12 6-20 12-27 1 7 4 11 8 12-2-16 2-33 14-45Z',
      [main('orange'), main('red')],
    ),
    area('M51 48c3 12 17 17 17 31 0 10-8 16-18 16s-18-6-18-16c0-12 13-17 19-31Z', lit('gold')),
  ],
  eyes: () => [
    ...wideEyes(54, 21, 34, 23, -7),
    ...bothSides(line(oval(27, 54, 21, 34), main('gray'), 3)),
  ],
  heart: () => [
    area('M50 92C20 72 6 56 6 37 6 12 39 6 50 29 61 6 94 12 94 37c0 19-14 35-44 55Z', deep('red')),
    line('M19 37q1-10 11-11', light('red'), 6),
  ],
  thinking: (skin) => [
    head(skin),
    eyes,
    stroke('M25 31q8-8 18-2M58 34l16 1M40 65l22 4'),
    area(box(18, 77, 28, 21, 9), dark('orange')),
    line('M24 80V68M38 82l20-2', dark('orange'), 9),
  ],
  clown: () => [
    ...bothSides(area(oval(17, 28, 15), main('red'))),
    area(oval(50, 54, 41), lit('silver')),
    ...bothSides(area('M35 28l9 17-9 14-9-14Z', light('aqua'))),
    eyes,
    line('M31 69q19 22 38 0', main('red'), 8),
    area(oval(50, 59, 9), main('red')),
  ],
  goat: () => [
    ...bothSides(
      line('M40 28C38 10 24 6 16 16', main('bronze'), 9),
      area('M32 34C18 32 8 40 4 50c12 2 22-1 30-6Z', main('gray')),
    ),
    area('M40 80h20L50 100Z', main('gray')),
    area('M50 22c17 0 26 10 24 26l-7 27c-3 14-31 14-34 0l-7-27c-2-16 7-26 24-26Z', lit('silver')),
    area(oval(39, 49, 4, 5) + oval(61, 49, 4, 5), INK),
    line('M44 68l6 5 6-5M50 73v5', INK, 3.5),
  ],
} satisfies Record<string, (skin: Tone) => Shape[]>;

export type Face = keyof typeof faces;
export const allFaces = Object.keys(faces) as Face[];

export const face = (name: Face, skin: Tone = 'gold'): Drawing => square(24, faces[name](skin));

const costumes = {
  witch: {
    skin: 'orange',
    hat: [
      area('M30 28 58 0l12 28Z', deep('lilac')),
      area('M34 22h33l3 7H29Z', main('gold')),
      area(oval(50, 30, 36, 5), dark('lilac')),
    ],
  },
  harvest: {
    skin: 'yellow',
    hat: [
      area('M52 28C32 34 16 24 12 8c20-4 36 4 40 20Z', deep('orange')),
      area('M48 28C52 8 68 0 88 4 84 24 68 32 48 28Z', deep('red')),
      line('M24 14l26 14 26-17', light('gold'), 2.5),
    ],
  },
  winter: {
    skin: 'gold',
    hat: [
      area('M22 28C28 4 58-6 86 14l-12 3 4 11Z', deep('red')),
      area(box(17, 23, 66, 13, 6.5), WHITE),
      area(oval(87, 16, 8), WHITE),
    ],
  },
} satisfies Record<string, { skin: Tone; hat: Shape[] }>;

export type Costume = keyof typeof costumes;

export function faceInCostume(name: Face, costume: Costume): Drawing {
  const { skin, hat } = costumes[costume];
  return square(24, [group('translate(7 16) scale(.86)', faces[name](skin)), ...hat]);
}
