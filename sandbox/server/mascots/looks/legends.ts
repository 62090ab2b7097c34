/*
 * Describes three mascots as plain data plus small functions that turn one moment's pose into
 * shapes. Colours and the outlines of head and torso are fixed values, while the moving parts read
 * `ears`, `tail`, `mouth` or `time` from the pose and return a list of art. Later shapes in a list
 * lie over earlier ones, so their order matters. Nothing is kept between calls: the same pose
 * gives the same drawing.
 */
import { oval, star } from '@/assets/art/shapes';
import { type Art, fill, limb, marked, move, stroke, twice } from '../art';
import { flippers, jointsOf, type Look, pawFeet, paws } from '../body';
import { blush, drawMouth } from '../face';

export const narwhal: Look = {
  size: 0.95,
  temper: { reach: 0.9, tempo: 1, rest: [{ angle: 38 }, { angle: 38 }] },
  coat: '#45bfd0',
  shade: '#2290aa',
  light: '#eafcfb',
  team: '#c93a86',
  head: 'M0-37C27-37 45-19 45 3 45 25 25 35 0 35S-45 25-45 3C-45-19-27-37 0-37Z',
  eyes: { x: 24, y: 0 },
  // Behind the head, or the horn would cover the face when it nods.
  behindHead: ({ ears }) => {
    // The root at -30 lies inside the head, whose top is at -37, and the tilt of 1 to 7 degrees
    // turns around that height, so the horn's foot stays hidden. The stripes run from -12 to 14,
    // past both edges of the horn.
    const horn = 'M-8-30L1-80 10-30Z';
    return [
      move(
        { turn: 4 + 3 * ears, around: [0, -30] },
        ...marked(
          horn,
          '#ffe9a8',
          stroke('M-12-34L14-44M-12-46L14-56M-12-58L14-68', '#eab13c', 4.5),
        ),
      ),
    ];
  },
  markings: () => [
    fill(oval(0, 34, 38, 24), '#eafcfb'),
    fill(oval(-22, -25, 5, 3.5) + oval(-10, -29, 3, 2.2) + oval(26, -22, 4, 3), '#2290aa'),
  ],
  muzzle: ({ mouth }) => [...blush(34, 12, '#ff9fb8'), move({ y: 11 }, ...drawMouth(mouth))],
  torso: 'M-22-72C-32-58-34-40-30-24-26-10-14-4 0-4S26-10 30-24C34-40 32-58 22-72Z',
  belly: () => [
    fill(oval(0, -30, 21, 28), '#eafcfb'),
    stroke('M-9-30H9M-8-22H8M-6-14H6', '#a8dfe2', 2.4),
  ],
  shoulders: [24, -56],
  // The turn wraps both halves, so they swing as one piece, up to 5 degrees each way. Inside
  // `twice`, each half would mirror the other's movement instead.
  feet: ({ tail }) => [
    move(
      { turn: 5 * tail, around: [0, -8] },
      ...twice(fill('M-2-12C8-14 18-12 26-7 34-8 40-5 44 1 32 5 14 5 0 0Z', '#2290aa')),
    ),
  ],
  arms: flippers,
};

/**
 * Left and right mirror each other around x = 0, so a point moved on one side needs its partner
 * moved too.
 */
const FUR =
  'M0-38L8-34 15-38 21-31 30-32 33-23 42-20 41-10 49-3 44 5 49 14 41 19 41 28 31 29 26 37 16 33 8 39 0 34-8 39-16 33-26 37-31 29-41 28-41 19-49 14-44 5-49-3-41-10-42-20-33-23-30-32-21-31-15-38-8-34Z';

export const yeti: Look = {
  size: 1.05,
  temper: {
    reach: 1.1,
    tempo: 1,
    rest: [
      { angle: 34, bend: 0.3 },
      { angle: 34, bend: 0.3 },
    ],
  },
  hands: '#74aefc',
  coat: '#d6e4f8',
  shade: '#a5bde0',
  light: '#ffffff',
  team: '#1a4fc4',
  head: FUR,
  eyes: { x: 16, y: -2, lid: '#74aefc' },
  behindHead: ({ ears }) =>
    twice(
      move(
        { x: 27, y: -24, turn: -8 * ears },
        ...marked(
          limb(
            [
              [0, 8],
              [20, -4],
              [13, -26],
            ],
            17,
            13,
            3,
          ),
          '#4f7fd8',
          stroke('M4-12L22-4M6-2L18 6', '#3763b5', 3.4),
        ),
      ),
    ),
  // The eyes at x 16 lie on this patch, which reaches 31 to each side. Their `lid` repeats its
  // blue, so the two colours change together.
  markings: () => [
    fill('M0-20C10-26 30-22 31 0 31 20 16 27 0 27S-31 20-31 0C-30-22-10-26 0-20Z', '#74aefc'),
  ],
  muzzle: ({ mouth }) => [
    ...blush(22, 10, '#b79cf5'),
    move({ y: 11 }, ...drawMouth(mouth)),
    fill(oval(0, 5, 4.5, 3), '#2f57a8'),
  ],
  torso:
    'M-20-72L-28-62-27-54-35-46-32-38-39-28-34-22-37-11-28-10-24-2-14-6-7 0 0-5 7 0 14-6 24-2 28-10 37-11 34-22 39-28 32-38 35-46 27-54 28-62 20-72Z',
  belly: () => [stroke('M-12-40L-7-34-2-40M4-28L9-22 14-28M-14-20L-9-14-4-20', '#a5bde0', 3)],
  shoulders: [25, -56],
  feet: pawFeet('#74aefc', '#4f7fd8'),
  arms: paws,
};

const sucker = (x: number, y: number) => oval(x, y, 2.6);

/** Its legs: they curl at their ends, each at its own time. */
const tentacle = (x: number, reach: number, time: number, start: number): Art => {
  // One whole turn a loop, so the last frame leads into the first. At time 0 a start of 0.25 gives
  // 4, -0.25 gives -4 and 0.5 gives about 0.
  const curl = 4 * Math.sin((time + start) * 2 * Math.PI);
  // Legs that start at a quarter leave a remainder and get the darker purple; 0.5 leaves 0 and
  // gets the lighter one.
  return fill(
    limb(
      [
        [x * 0.6, -22],
        [x + reach * 0.4, 6 - Math.abs(curl) * 0.3],
        [x + reach, -11 + curl],
      ],
      19,
      14,
      6,
    ),
    start % 0.5 ? '#7f3ad6' : '#9450ea',
  );
};

export const kraken: Look = {
  temper: {
    reach: 1.15,
    tempo: 1,
    rest: [
      { angle: 74, bend: -0.5 },
      { angle: 74, bend: -0.5 },
    ],
  },
  coat: '#b673ff',
  shade: '#8641dd',
  light: '#ecd9ff',
  team: '#00958f',
  head: 'M0-42C27-42 45-24 45-1 45 13 38 20 36 27 24 36 12 36 0 36S-24 36-36 27C-38 20-45 13-45-1-45-24-27-42 0-42Z',
  eyes: { x: 20, y: 3, size: 1.08 },
  markings: () => [
    fill(
      oval(-27, -21, 6, 5) + oval(-36, -10, 3.4) + oval(29, -22, 5, 4.4) + oval(38, -11, 3),
      '#d9b2ff',
    ),
  ],
  muzzle: ({ mouth }) => [...blush(32, 14, '#ff8fc0'), move({ y: 15 }, ...drawMouth(mouth))],
  // The crown of the deep.
  overHead: ({ ears }) => [
    move(
      { y: -37 - 3 * Math.max(0, ears), turn: 6 },
      ...marked(
        'M-18 4L-21-17-9-8 0-22 9-8 21-17 18 4Q0 9-18 4Z',
        '#ffc83d',
        fill('M-30 0Q0 6 30 0V12H-30Z', '#e89a16'),
      ),
      fill(oval(-21, -18, 3) + oval(0, -23, 3.4) + oval(21, -18, 3), '#ffe58a'),
      fill(star(0, -4, 4.5, 2.6, 4), '#ff5d8a'),
    ),
  ],
  torso: 'M-20-72C-27-56-30-40-28-24-26-12-14-9 0-9S26-12 28-24C30-40 27-56 20-72Z',
  belly: () => [fill(oval(0, -28, 16, 22), '#ecd9ff')],
  // The outer legs are half a turn apart, so one tip rises while the other sinks; the inner two
  // move alike. Each inner leg is drawn after the outer one of its side.
  feet: ({ time }) => [
    ...[-1, 1].flatMap((side) => [
      tentacle(side * 22, side * 32, time, side * 0.25),
      tentacle(side * 10, side * 18, time, 0.5),
    ]),
  ],
  // Takes its colours from the look that is passed in, so the arms follow whatever that look
  // holds.
  arms(arm, side, look) {
    // A missing reach counts as 1 and becomes 1.15. The arm is copied, so the pose stays as it
    // was.
    const joints = jointsOf({ ...arm, reach: (arm.reach ?? 1) * 1.15 }, side, look.shoulders);
    const [, elbow, hand] = joints;
    // The tip hooks outwards: with side 1, a hand at 60, -40 goes on through 63, -35 to 69, -45.
    const curl = [hand[0] + side * 9, hand[1] - 5] as const;
    return [
      fill(limb(joints, 16, 13, 9), look.shade),
      fill(limb([hand, [hand[0] + side * 3, hand[1] + 5], curl], 9, 7, 5), look.shade),
      fill(
        sucker((elbow[0] + hand[0]) / 2, (elbow[1] + hand[1]) / 2) + sucker(...hand),
        look.light,
      ),
    ];
  },
};
