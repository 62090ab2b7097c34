/*
 * Describes three birds as data and small functions that turn a pose into vector shapes. Fixed
 * outlines and colours stand beside functions for the parts that move: `ears` lifts crests, `tail`
 * moves tails, `mouth` opens the beak and `time` drives what flutters. Y grows downwards, and
 * later shapes in a list cover earlier ones. What depends on `time` completes whole swings in a
 * loop, so the last frame leads back to the first.
 */
import { oval } from '@/assets/art/shapes';
import { type Art, fill, limb, move, stroke, twice } from '../art';
import { birdFeet, HANDS_ON_HIPS, type Look, pear, wings } from '../body';
import { blush, openingOf, throat } from '../face';
import type { Pose } from '../moods';

/**
 * Shared by the puffin and the phoenix: their eyes, markings and beaks are placed to fit it, so a
 * change here affects both.
 */
const ROUND = 'M0-36C25-36 41-20 41 2 41 24 24 34 0 34S-41 24-41 2C-41-20-25-36 0-36Z';

export const puffin: Look = {
  size: 1.12,
  temper: { reach: 0.9, tempo: 2, rest: [{ angle: 30 }, { angle: 30 }] },
  torso: pear(20, 33),
  coat: '#2c3560',
  shade: '#1b2244',
  light: '#ffffff',
  team: '#ff7a29',
  head: ROUND,
  eyes: { x: 20, y: -6, lid: '#ffffff' },
  markings: () =>
    twice(fill('M0 40V12C4-2 8-22 22-23 38-22 46-4 40 14 36 28 24 38 0 40Z', '#f4f7fd')),
  muzzle({ mouth }) {
    // A grin gives 9, teeth 4.5 and a smile 0. At 0 the throat is left out; otherwise the lower
    // beak slides down by `open` while the upper one stays.
    const open = 9 * openingOf(mouth);
    return [
      ...blush(31, 12, '#ffc1a8'),
      ...(open ? throat(`M-11 13H11V${16 + open}Q0 ${25 + open}-11 ${16 + open}Z`, mouth) : []),
      fill(
        `M-11 ${15 + open}Q0 ${19 + open} 11 ${15 + open} 8 ${27 + open} 0 ${30 + open}-8 ${27 + open}-11 ${15 + open}Z`,
        '#e0561a',
      ),
      fill('M-8-8Q0-14 8-8C13 0 15 8 14 16Q0 24-14 16C-15 8-13 0-8-8Z', '#ff7a29'),
      stroke('M-11 1Q0-4 11 1', '#ffd257', 4.5),
      fill('M-8-8Q0-14 8-8L10-3Q0-8-10-3Z', '#5d6c94'),
    ];
  },
  // The tips spread to -12.6, 0 and 12.6 and sway together by 2, once a loop; `ears` at 1 lifts
  // them by 4.
  overHead: ({ ears, time }) => [
    ...[-7, 0, 7].map((x) =>
      fill(
        limb(
          [
            [x / 2, -33],
            [x, -39],
            [x * 1.8 + 2 * Math.sin(time * 2 * Math.PI), -43 - 4 * ears],
          ],
          6,
          2.5,
        ),
        '#2c3560',
      ),
    ),
  ],
  belly: () => [fill(oval(0, -24, 21, 27), '#ffffff')],
  feet: birdFeet('#ff7a29'),
  isWinged: true,
  arms: wings('#1b2244'),
  // Only the tip follows the pose, from -14 up to -19 when `tail` is 1, so the root stays in place
  // at the body.
  tail: ({ tail }) => [
    fill(
      limb(
        [
          [10, -12],
          [24, -10],
          [36, -14 - 5 * tail],
        ],
        14,
        6,
      ),
      '#1b2244',
    ),
  ],
};

export const heron: Look = {
  temper: { reach: 0.8, tempo: 1, rest: [{ angle: 12 }, { angle: 12 }] },
  coat: '#86a5d1',
  shade: '#5877a8',
  light: '#f4f8fd',
  team: '#c2184f',
  height: 116,
  head: 'M0-27C19-27 31-15 31 1 31 18 18 26 0 26S-31 18-31 1C-31-15-19-27 0-27Z',
  eyes: { x: 15.5, y: -2, size: 0.94 },
  markings: () => twice(fill('M0 60V-6C8-15 26-14 34-3V60Z', '#f4f8fd')),
  // The plume of a grand lady.
  behindHead: ({ ears, tail }) =>
    [
      { y: -20, rise: 20, length: 30 },
      { y: -14, rise: 5, length: 36 },
      { y: -8, rise: -10, length: 24 },
    ].map(({ y, rise, length }) => {
      // With ears and tail at 0, the first feather ends at -54, -40 and the third at -48, 2. The
      // ears lift the tips by 12 but the middles by only 6, which bends the feathers. `as const`
      // keeps this a pair rather than a list of any length.
      const end = [-24 - length, y - rise - 12 * ears + 4 * tail] as const;
      return fill(limb([[-14, y], [-30, y - rise - 6 - 6 * ears], end], 9, 8, 3), '#2c3560');
    }),
  muzzle({ mouth }) {
    // Both halves move here: the lower tip goes down to 34 + open, and the upper one shortens to
    // 38 - open. Shut, the upper half reaches past the lower, 38 to 34; in a grin they end at 29
    // and 43.
    const open = 9 * openingOf(mouth);
    return [
      ...blush(24, 11, '#f9b3ad'),
      ...(open ? throat(`M-8 9H8L4 ${26 + open}H-4Z`, mouth) : []),
      fill(
        `M-7 ${10 + open / 2}Q0 ${14 + open / 2} 7 ${10 + open / 2}L1.500 ${34 + open}H-1.500Z`,
        '#d98a12',
      ),
      fill(`M-10 7Q0-2 10 7L2.500 ${38 - open}A3 3 0 0 1-2.500 ${38 - open}Z`, '#ffc23d'),
      fill(oval(-3, 9, 1.3) + oval(3, 9, 1.3), '#b06c08'),
    ];
  },
  torso:
    'M-8-102C-8-84-9-74-18-64-31-50-34-34-27-24-20-15-10-13 0-13S20-15 27-24C34-34 31-50 18-64 9-74 8-84 8-102Z',
  belly: () => [
    fill('M-12-110H12V-72C14-58 14-36 0-24-14-36-14-58-12-72Z', '#f4f8fd'),
    stroke('M-3-66V-61M3-57V-52M-3-48V-43', '#2c3560', 3),
  ],
  collar: () => [fill('M-7-96H7V-81Q0-76-7-81Z', '#c3d3ea')],
  shoulders: [19, -54],
  feet: () =>
    twice(
      stroke('M10-20V-3', '#e09412', 5),
      fill('M6-5H14L25-1A3 3 0 0 1 23 3H3A3 3 0 0 1 1-1Z', '#ffc23d'),
    ),
  isWinged: true,
  arms: wings('#3d5684'),
  tail: ({ tail }) => [
    fill(
      limb(
        [
          [8, -28],
          [28, -22],
          [44, -24 - 6 * tail],
        ],
        20,
        15,
        5,
      ),
      '#3d5684',
    ),
  ],
};

/** A tongue of fire on a base of 20, some 40 high. */
const FLAME = 'M0 4C-13 4-17-9-11-20-8-26-4-33-6-43 8-35 16-20 14-9 13 0 8 4 0 4Z';

interface Flame {
  x: number;
  y: number;
  size: number;
  turn: number;
}

/** Flames that lick upwards, each at its own time. */
const burn = ({ time }: Pose, ...flames: Flame[]): Art[] =>
  flames.map(({ x, y, size, turn }, index) => {
    // Two whole swings a loop bring each flame back to its start, and 0.37 of a swing between
    // neighbours keeps them out of step.
    const flicker = Math.sin((time * 2 + index * 0.37) * 2 * Math.PI);
    // The height changes by 9% either way, the width not at all. Flames larger than 0.9 get a
    // yellow core; one of exactly 0.9 does not.
    return move(
      { x, y, turn: turn + 4 * flicker, scaleX: size, scaleY: size * (1 + 0.09 * flicker) },
      fill(FLAME, '#ff922e'),
      ...(size > 0.9 ? [move({ scaleX: 0.55, scaleY: 0.55 }, fill(FLAME, '#ffdc55'))] : []),
    );
  });

export const phoenix: Look = {
  temper: { reach: 1.2, tempo: 1, rest: HANDS_ON_HIPS },
  coat: '#ff5b3a',
  shade: '#d22f33',
  light: '#ffd65a',
  team: '#8230e0',
  head: ROUND,
  eyes: { x: 18, y: -3, lid: '#ffe9b0' },
  // The middle flame passes 0.9, and so gets its core, only once `ears` is above 0.4.
  behindHead: (pose) =>
    burn(
      pose,
      { x: -17, y: -27, size: 0.7 + 0.1 * pose.ears, turn: -30 },
      { x: 18, y: -27, size: 0.7 + 0.1 * pose.ears, turn: 28 },
      { x: 0, y: -31, size: 0.86 + 0.1 * pose.ears, turn: 0 },
    ),
  markings: () => twice(fill('M0 34C2 14-2-4 8-14 22-24 38-12 36 6 32 20 18 24 0 34Z', '#ffe9b0')),
  muzzle({ mouth }) {
    const open = 8 * openingOf(mouth);
    return [
      ...blush(29, 11, '#ff9f7a'),
      ...(open ? throat(`M-9 13H9V${16 + open}Q0 ${24 + open}-9 ${16 + open}Z`, mouth) : []),
      fill(`M-8 ${14 + open}Q0 ${17 + open} 8 ${14 + open}L0 ${25 + open}Z`, '#e08a12'),
      fill('M-11 11Q0-4 11 11 6 20 0 24-6 20-11 11Z', '#ffb726'),
    ];
  },
  belly: () => [
    fill(oval(0, -24, 19, 24), '#ffd65a'),
    stroke('M-9-30Q-4-25 0-30 4-25 9-30', '#ff9a2e', 3),
  ],
  feet: birdFeet('#ffb726'),
  isWinged: true,
  arms: wings('#ffb03a'),
  // `tail` is added to all three turns with the same sign, so the flames swing to the same side
  // instead of fanning out evenly.
  tail: (pose) =>
    burn(
      pose,
      { x: 24, y: -10, size: 1.05, turn: 66 + 6 * pose.tail },
      { x: 25, y: -20, size: 1.3, turn: 38 + 8 * pose.tail },
      { x: -20, y: -10, size: 0.9, turn: -62 + 6 * pose.tail },
    ),
};
