/*
 * Describes six mascots as colours, outlines and small functions that turn a pose into shapes.
 * Tails, ears and faces are worked out afresh from the pose's numbers for each call, with no state
 * between calls. `nose` and `roundEars` are shared, while the walrus draws its own mouth and the
 * lynx and the fox their own ears. Shapes later in a list cover earlier ones, which is why noses
 * come last. Many fills repeat a look's `coat`, `shade`, `light` or `team` as a literal, so
 * changing one of those fields doesn't recolour them.
 */
import { oval } from '@/assets/art/shapes';
import { type Art, fill, inside, limb, marked, move, stroke, twice } from '../art';
import { flippers, HANDS_ON_HIPS, type Look, ON_HIP, pawFeet, paws, pear } from '../body';
import { blush, drawMouth, INK } from '../face';
import type { Pose } from '../moods';

/**
 * The `S` command mirrors the control point before it, so the left half follows the right through
 * the chin. The outline is 88 wide and 70 high.
 */
const ROUND = 'M0-35C27-35 44-20 44 3 44 25 25 35 0 35S-44 25-44 3C-44-20-27-35 0-35Z';
/**
 * Size scales the 14 wide shape: 1.15 makes it 16.1. The colour comes before the size, so a caller
 * that wants only another size still has to pass `INK`.
 */
const nose = (y: number, color = INK, size = 1): Art =>
  move({ y, scaleX: size, scaleY: size }, fill('M-7-3Q0-6 7-3 6 3 0 5-6 3-7-3Z', color));

/** Round ears that turn down with the mood. */
const roundEars =
  (x: number, y: number, size: number, outer: string, inner: string) =>
  ({ ears }: Pose): Art[] =>
    twice(
      move(
        { x: x + (ears < 0 ? -3 * ears : 0), y: y - 4 * ears },
        fill(oval(0, 0, size), outer),
        fill(oval(-1, 1.5, size * 0.55), inner),
      ),
    );

/**
 * The negative rest angles turn the arms inwards, across the body. Among the moods only `calm`
 * reads `rest`, and it sways each angle by 3 degrees around it.
 */
export const otter: Look = {
  size: 1.1,
  temper: {
    reach: 1.1,
    tempo: 1,
    rest: [
      { angle: -30, bend: 0.7 },
      { angle: -30, bend: 0.7 },
    ],
  },
  height: 102,
  torso: pear(16, 27, 78),
  shoulders: [19, -62],
  coat: '#9a6340',
  shade: '#744528',
  light: '#f7e0c3',
  team: '#ff5d6c',
  head: 'M0-32C24-32 39-20 42-2 50 18 32 35 0 35S-50 18-42-2C-39-20-24-32 0-32Z',
  eyes: { x: 20, y: -2 },
  behindHead: roundEars(34, -22, 9.5, '#744528', '#d99a72'),
  // These shapes run to 60 on both sides, past the head, and so depend on being cut to its
  // outline. The white line follows the middle of the band: -21 lies halfway between -27 and -15.
  markings: () => [
    fill('M-60 50V14C-40 2-18 2-9 9L0 4 9 9C18 2 40 2 60 14V50Z', '#f7e0c3'),
    fill('M-60-27Q0-37 60-27V-15Q0-25-60-15Z', '#ff5d6c'),
    stroke('M-60-21Q0-31 60-21', '#ffffff', 3),
  ],
  // The whiskers come first, under the cheeks and the mouth, and the nose covers whatever reaches
  // up to it.
  muzzle: ({ mouth }) => [
    ...twice(stroke('M24 15L37 13M24 20L36 22', '#c99a74', 1.8)),
    ...blush(31, 9, '#f5ac8f'),
    move({ y: 16 }, ...drawMouth(mouth)),
    nose(11, INK, 1.15),
  ],
  feet: pawFeet('#744528', '#b67a52'),
  arms: paws,
  // The root stays put while the tip moves most, so the tail bends rather than slides. The tip
  // goes from 46, -22 at -1 to 62, -38 at 1.
  tail: ({ tail }) => [
    fill(
      limb(
        [
          [8, -14],
          [40 + 6 * tail, -2],
          [54 + 8 * tail, -30 - 8 * tail],
        ],
        18,
        17,
        8,
      ),
      '#744528',
    ),
  ],
};

export const marmot: Look = {
  size: 1.1,
  temper: { reach: 0.9, tempo: 1, rest: [{ angle: 24 }, { angle: 24 }] },
  height: 94,
  torso: pear(19, 36, 70),
  shoulders: [23, -55],
  coat: '#eeb04f',
  shade: '#c17f28',
  light: '#fdeccb',
  team: '#3d8bf5',
  head: 'M0-33C24-33 36-20 39-4 54 12 38 35 0 35S-54 12-39-4C-36-20-24-33 0-33Z',
  eyes: { x: 18, y: -1 },
  behindHead: roundEars(33, -21, 9, '#c17f28', '#fbd9a0'),
  // Drawn below the eyes, which stand at -1: the patch starts at 7 and ends at 37, just past the
  // chin at 35.
  markings: () => [fill(oval(0, 22, 27, 15), '#fdeccb')],
  // The teeth must follow the mouth, or it would cover them. They show in `calm`, `merry` and
  // `proud`, but not in `cheeky`, whose mouth is `tongue`; the empty list then adds nothing.
  muzzle: ({ mouth }) => [
    ...blush(33, 13, '#f79a6b'),
    move({ y: 15 }, ...drawMouth(mouth)),
    // Its front teeth show while it is in good spirits.
    ...(mouth === 'smile' || mouth === 'grin'
      ? [
          fill('M-5.500 19H5.500V26A2 2 0 0 1 3.500 28H-3.500A2 2 0 0 1-5.500 26Z', '#ffffff'),
          stroke('M0 19.500V27.500', '#c9b28c', 1.5),
        ]
      : []),
    nose(11),
  ],
  // A cap, worn the wrong way round.
  overHead: ({ ears }) => [
    move(
      { y: -1.5 * Math.max(0, ears), turn: -5 },
      fill('M-34-12C-34-36-18-44 0-44S34-36 34-12Q0-20-34-12Z', '#3d8bf5'),
      fill('M-11-43C-5-45 5-45 11-43 14-34 14-26 13-17Q0-19-13-17C-14-26-14-34-11-43Z', '#ffffff'),
      fill('M30-20C44-20 55-15 56-9 48-10 40-10 33-11Z', '#1a5fd0'),
      stroke('M-34-13Q0-21 34-13', '#1a5fd0', 4),
      fill(oval(0, -44, 4, 3), '#1a5fd0'),
    ),
  ],
  feet: pawFeet('#c17f28', '#f3c77f'),
  arms: paws,
  // Only the tip moves, and only sideways, between 37 and 51.
  tail: ({ tail }) => [
    fill(
      limb(
        [
          [14, -14],
          [36, -8],
          [44 + 7 * tail, -26],
        ],
        16,
        20,
        15,
      ),
      '#c17f28',
    ),
  ],
};

export const badger: Look = {
  size: 1.1,
  temper: { reach: 0.75, tempo: 1, rest: HANDS_ON_HIPS },
  height: 92,
  torso: pear(20, 32, 68),
  shoulders: [22, -54],
  coat: '#717c96',
  shade: '#4c566f',
  light: '#dfe5ef',
  team: '#1a9e68',
  head: ROUND,
  eyes: { x: 20, y: 0, lid: '#39415c' },
  behindHead: roundEars(33, -25, 10, '#39415c', '#ffffff'),
  // The square is larger than the head and repaints all of it, so it has to come first. The white
  // ovals share their centre, 20 and 0, with the eyes; move both together. The eyes' `lid` repeats
  // the colour of the dark stripes.
  markings: () => [
    fill('M-60-60H60V60H-60Z', '#eff2f9'),
    ...twice(
      fill('M9-40H34C40-16 38 8 24 22 14 16 8 4 8-10Z', '#39415c'),
      fill(oval(20, 0, 10.5, 12.5), '#ffffff'),
    ),
  ],
  // The nose is the widest of this family, 18.2 at size 1.3, and lies over the mouth.
  muzzle: ({ mouth }) => [move({ y: 18 }, ...drawMouth(mouth)), nose(12, INK, 1.3)],
  // A referee's whistle.
  collar: () => [
    stroke('M-16-66Q-4-50 2-42M18-66Q10-50 5-42', '#ffc83d', 3),
    fill('M-4-43H15V-37H10A8.500 8.500 0 1 1-4-38Z', '#ffc83d'),
    fill(oval(3, -35, 3), '#8a5a12'),
  ],
  feet: pawFeet('#4c566f', '#97a1b8'),
  arms: paws,
  // Here the wag goes up and down: the tip moves between -19 and -29 and keeps its x.
  tail: ({ tail }) => [
    fill(
      limb(
        [
          [16, -16],
          [32, -14],
          [40, -24 - 5 * tail],
        ],
        16,
        16,
        8,
      ),
      '#dfe5ef',
    ),
  ],
};

/**
 * Only one of the two terms counts at a time, as one is 0 on either side of level ears. Hanging
 * ears turn much further than perked ones: 49.2 degrees at -1, 14 at 0 and 9 at 1. The dark tuft
 * comes last, over the tip.
 */
const lynxEar = ({ ears }: Pose): Art =>
  move(
    { x: 29, y: -22, turn: 14 - 22 * Math.min(0, ears) * 1.6 - 5 * Math.max(0, ears) },
    fill('M-15 8C-13-8-6-20 3-27 10-14 14-2 12 12Z', '#e3c9ae'),
    fill('M-8 6C-6-6-2-13 3-18 7-8 8 0 7 8Z', '#f9b7a2'),
    fill('M-3-21C0-30 4-38 9-42 9-34 9-27 8-17Z', INK),
  );

export const lynx: Look = {
  temper: { reach: 1, tempo: 1, rest: [{ angle: 14 }, ON_HIP] },
  height: 100,
  torso: pear(15, 27, 76),
  shoulders: [18, -61],
  coat: '#e3c9ae',
  shade: '#b8977a',
  light: '#fffaf3',
  team: '#6e4df0',
  head: 'M0-33C24-33 38-22 41-4L55 12 44 14 49 26 36 25C26 33 14 35 0 35S-26 33-36 25L-49 26-44 14-55 12-41-4C-38-22-24-33 0-33Z',
  eyes: { x: 19, y: -2 },
  // `lynxEar` makes one ear, and `twice` gives the other side its mirror image.
  behindHead: (pose) => twice(lynxEar(pose)),
  // The middle stripe stands on the axis and is drawn once; everything beside it is mirrored. The
  // pale cheeks start at x 0, so that the two halves meet without a gap.
  markings: () => [
    ...twice(
      fill('M60 4C36 2 24 12 12 12H0V60H60Z', '#fffaf3'),
      stroke('M31 14L44 17M29 21L40 27', '#b8977a', 2.4),
      stroke('M8-33V-22', '#8a6a50', 3.4),
    ),
    stroke('M0-36V-19', '#8a6a50', 3.4),
  ],
  muzzle: ({ mouth }) => [move({ y: 15 }, ...drawMouth(mouth)), nose(10, '#e0637a', 1.05)],
  belly: () => [
    fill(oval(0, -26, 17, 22), '#fffaf3'),
    ...twice(fill(oval(25, -22, 2.6) + oval(24, -36, 2.4) + oval(21, -11, 2.4), '#8a6a50')),
  ],
  feet: pawFeet('#b8977a', '#fffaf3'),
  arms: paws,
  // The dark end is a second limb laid over the first. It runs 3 further up than the tail and
  // sways by the same 5 at its end, so that no lighter tip shows at any wag.
  tail: ({ tail }) => [
    fill(
      limb(
        [
          [14, -16],
          [34, -12],
          [40 + 5 * tail, -30],
        ],
        13,
        13,
      ),
      '#b8977a',
    ),
    fill(
      limb(
        [
          [39 + 4 * tail, -25],
          [40 + 5 * tail, -29],
          [41 + 5 * tail, -33],
        ],
        13,
        13,
      ),
      INK,
    ),
  ],
};

export const walrus: Look = {
  size: 1.13,
  temper: {
    reach: 0.7,
    tempo: 1,
    rest: [
      { angle: -14, bend: 0.6 },
      { angle: -14, bend: 0.6 },
    ],
  },
  coat: '#c08a80',
  shade: '#935e5c',
  light: '#f0d2c4',
  team: '#00958f',
  head: 'M0-34C26-34 41-20 43 0 45 22 28 33 0 33S-45 22-43 0C-41-20-26-34 0-34Z',
  eyes: { x: 21, y: -8 },
  // Draws the mouth itself instead of calling `drawMouth`, because tusks and pads have to go below
  // and above it.
  muzzle({ mouth }) {
    // Any mouth not named here is a line: `smile` curves down in the middle, while `wavy` and
    // `frown` share the same arch. A new open mouth has to be added here.
    const isOpen = mouth === 'grin' || mouth === 'tongue' || mouth === 'teeth';
    // Tusks, mouth, pads, nose: the pads reach down to 23.5 and hide the tops of the tusks at 20
    // and of the open mouth at 18.
    return [
      ...twice(
        fill('M6 20H17L13 43Q9 47 7 42Z', '#ffffff'),
        stroke('M15 27L12.500 41', '#d9dfe8', 2),
      ),
      ...(isOpen
        ? marked('M-9 18H9V26A9 9 0 0 1-9 26Z', '#8f1d3f', fill(oval(0, 33, 7, 6), '#ff7d94'))
        : [stroke(mouth === 'smile' ? 'M-5 25Q0 30 5 25' : 'M-5 28Q0 23 5 28', INK, 3)]),
      ...twice(
        fill(oval(12, 12, 15, 11.5), '#f0d2c4'),
        fill(
          oval(9, 11, 1.4) + oval(15, 9, 1.4) + oval(15, 15, 1.4) + oval(21, 12, 1.4),
          '#a8746a',
        ),
      ),
      nose(2, INK, 1.2),
    ];
  },
  torso: pear(21, 38),
  belly: () => [fill(oval(0, -24, 25, 23), '#f0d2c4')],
  shoulders: [25, -56],
  // A gentleman wears a bow tie.
  collar: () => [
    ...twice(fill('M2-58L18-66V-47L2-54Z', '#00b5a5')),
    fill(oval(0, -56.5, 5), '#00857c'),
  ],
  // Takes no pose, so these feet hold still in every mood.
  feet: () => twice(fill('M6-10C16-14 32-10 40 0 30 3 14 3 4 0Z', '#935e5c')),
  arms: flippers,
};

export const fox: Look = {
  size: 1,
  temper: { reach: 1.2, tempo: 1, rest: [ON_HIP, { angle: 18 }] },
  torso: pear(15, 28),
  coat: '#ff8b3d',
  shade: '#d95f1b',
  light: '#fff3e2',
  team: '#1a4fc4',
  head: 'M0-32C24-32 38-20 41-3L54 14C40 26 20 35 0 35S-40 26-54 14L-41-3C-38-20-24-32 0-32Z',
  eyes: { x: 19, y: -3 },
  // Hanging ears turn further than perked ones: 46 degrees at -1, 12 at 0 and 7 at 1. The dark tip
  // and the pale inside lie over the coat.
  behindHead: ({ ears }) =>
    twice(
      move(
        { x: 26, y: -20, turn: 12 - 34 * Math.min(0, ears) - 5 * Math.max(0, ears) },
        fill('M-17 10C-17-10-9-28 2-40 13-26 17-6 15 14Z', '#ff8b3d'),
        fill('M-8-22C-5-30-1-36 2-40 7-34 11-27 13-19Z', '#5c2a14'),
        fill('M-9 6C-9-6-5-14 0-20 6-12 8-2 8 8Z', '#fff3e2'),
      ),
    ),
  // Half a face that starts at x 0, so its mirror image joins it in the middle.
  markings: () => twice(fill('M0 9C8 9 13 3 22 2 34 1 48 6 60 12V60H0Z', '#fff3e2')),
  muzzle: ({ mouth }) => [
    ...blush(33, 14, '#ffc09a'),
    move({ y: 17 }, ...drawMouth(mouth)),
    nose(12, INK, 1.1),
  ],
  // A scarf whose end flies behind it.
  collar: ({ tail }) => [
    fill(
      limb(
        [
          [-14, -60],
          [-30, -56],
          [-38, -44 - 6 * tail],
        ],
        10,
        12,
      ),
      '#2a63d6',
    ),
    inside('M-23-72H23V-52Q0-44-23-52Z', fill('M-30-80H30V-40H-30Z', '#3d8bf5')),
    stroke('M-22-56Q0-48 22-56', '#ffffff', 2.6),
  ],
  feet: pawFeet('#5c2a14', '#8a4a2a'),
  arms: paws,
  // Both limbs end at the same `tip`, so the white end can't drift off the tail. It goes from 53,
  // -46 at -1 to 71, -58 at 1, and the white part's lower points sway less.
  tail({ tail }) {
    const tip = [62 + 9 * tail, -52 - 6 * tail] as const;
    return [
      fill(limb([[10, -14], [58, 0], tip], 14, 27, 26, 12), '#d95f1b'),
      fill(limb([[61 + 4 * tail, -30], [64 + 7 * tail, -42], tip], 25, 20, 11), '#fff3e2'),
    ];
  },
};
