/*
 * Builds a family of robots with one function; they differ in three colours and in what they wear
 * on their heads. `bot` closes over these and returns the look, whose functions take a pose later.
 * The dark screen is part of the muzzle, so eyes show only if painted after it.
 */
import { box, oval } from '@/assets/art/shapes';
import { type Art, fill, marked, move, stroke, twice } from '../art';
import { type Look, paws } from '../body';
import { drawMouth } from '../face';
import type { Pose } from '../moods';

const SCREEN = '#1c2447';

type Top = (pose: Pose, light: string) => Art[];

/** What each of them wears on its head. */
const tops = {
  // Wire and light share their offsets and so stay joined: with `ears` at 1 the wire ends at -51
  // and the light's middle is at -53. The minus is written into the path, so the number after it
  // must not fall below 0.
  bulb: ({ ears, tail }, light) => [
    stroke(`M0-28Q0-42 ${6 * tail}-${48 + 3 * ears}`, SCREEN, 5),
    fill(oval(6 * tail, -50 - 3 * ears, 8), light),
  ],
  horns: ({ ears }, light) =>
    twice(
      stroke(`M18-28L${27 - 4 * ears}-${44 + 4 * ears}`, SCREEN, 5),
      fill(oval(28 - 4 * ears, -47 - 4 * ears, 6), light),
    ),
  dish: ({ tail }, light) => [
    stroke('M0-28V-40', SCREEN, 5),
    move(
      { y: -43, turn: 24 * tail },
      fill('M-20-6Q0 12 20-6Z', light),
      fill(oval(0, -9, 4), SCREEN),
    ),
  ],
  fin: (_pose, light) => [fill('M-24-28C-16-50 4-56 20-50 14-42 16-34 22-28Z', light)],
} satisfies Record<string, Top>;

/**
 * `top` takes only the names in `tops`, since `satisfies` keeps its exact keys.
 */
function bot(coat: string, shade: string, light: string, top: keyof typeof tops): Look {
  const frame = box(-43, -33, 86, 66, 25);
  return {
    size: 1.04,
    temper: { reach: 0.9, tempo: 1, rest: [{ angle: 20 }, { angle: 20 }] },
    coat,
    shade,
    light,
    team: shade,
    head: frame,
    eyes: { x: 17, y: -4, ink: '#6ff5e0', lid: SCREEN },
    // The side pieces start at 38, behind the head's edge at 43, so no gap shows and 7 of their 12
    // stand out.
    behindHead: (pose) => [
      ...tops[top](pose, light),
      ...twice(fill(box(38, -13, 12, 26, 5), shade)),
    ],
    muzzle: ({ mouth }) => [
      ...marked(box(-35, -24, 70, 48, 18), SCREEN, fill('M-40 30L-14-30H2L-24 30Z', '#28325c')),
      move({ y: 8, scaleX: 0.9, scaleY: 0.9 }, ...drawMouth(mouth, '#6ff5e0')),
    ],
    torso: box(-26, -74, 52, 64, 20),
    belly: () => [
      fill(box(-13, -44, 26, 20, 7), light),
      stroke('M-6-34H-2L1-39 4-30 6-34', shade, 2.4),
    ],
    feet: () => twice(fill(box(4, -16, 20, 16, 7), shade)),
    // Bends a fifth less than the pose asks, on a copy so that the pose itself stays as it was; a
    // missing bend counts as 0.
    arms(arm, side, look) {
      return paws({ ...arm, bend: (arm.bend ?? 0) * 0.8 }, side, look);
    },
  };
}

/**
 * Avatar addresses ending in 0 to 7 look up `default-1` to `default-8`, so these numbers must run
 * without a gap.
 */
export const bots = {
  default: bot('#7d8cf7', '#4c45c9', '#5ceeda', 'bulb'),
  'default-1': bot('#2fd6c2', '#00958f', '#ffd75e', 'bulb'),
  'default-2': bot('#ff9a4d', '#d9500f', '#fff0c9', 'horns'),
  'default-3': bot('#5ea6ff', '#1a4fc4', '#ffb3d4', 'dish'),
  'default-4': bot('#ff7f9c', '#c2184f', '#ffe58a', 'fin'),
  'default-5': bot('#c585ff', '#8230e0', '#8ff2ca', 'horns'),
  'default-6': bot('#58dd98', '#1a9e68', '#ffffff', 'fin'),
  'default-7': bot('#ffcc4a', '#d98a0c', '#7fb5ff', 'dish'),
  'default-8': bot('#dbe4f0', '#8194b0', '#ff8aa3', 'bulb'),
};
