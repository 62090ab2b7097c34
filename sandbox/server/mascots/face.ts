/*
 * Turns the names of eyes and mouths into vector shapes for a mascot's face. Each name picks an
 * entry from a table, and the caller gives place, size and colours. A beak needs no drawn mouth:
 * it takes from here how far it opens and what is seen inside. Shapes in a list are painted in
 * order, so lids and highlights have to follow the eyeball they cover.
 */
import { oval } from '@/assets/art/shapes';
import { type Art, fill, inside, move, stroke, twice } from './art';
import type { Eyes, Mouth } from './moods';

export const INK = '#1a2040';
const WHITE = '#ffffff';
const MOUTH = '#8f1d3f';
const TONGUE = '#ff7d94';

export interface EyeLook {
  /** How far apart and how high they are, from the head's middle. */
  x: number;
  y: number;
  /** 1 is usual. */
  size?: number;
  /** What is around them, for the lids. */
  lid: string;
  /**
   * `INK` if left out; a face on a dark screen needs a lighter one.
   */
  ink?: string;
}

const ball = oval(0, 0, 6.6, 8.2);
/**
 * Eyes that are not mirrored have the larger highlight on the same side, as if from one light.
 */
const shine = [fill(oval(2, -3, 2.7), WHITE), fill(oval(-2, 3.4, 1.4), WHITE)];

/** One eye, as it is on the right. Some are drawn the other way round on the left. */
const eyes: Record<Eyes, (ink: string, lid: string) => { art: Art[]; isMirrored?: boolean }> = {
  open: (ink) => ({ art: [fill(ball, ink), ...shine] }),
  shut: (ink) => ({ art: [stroke('M-7 0Q0 6 7 0', ink, 3.6)] }),
  smile: (ink) => ({ art: [stroke('M-7.5 3.5Q0-9 7.5 3.5', ink, 4.4)] }),
  wink: (ink) => ({ art: [stroke('M6-5.5L-5 0 6 5', ink, 4.2)] }),
  wide: (ink) => ({
    art: [
      fill(oval(0, -1, 11, 12), ink),
      fill(oval(0, -1, 9, 10), WHITE),
      fill(oval(0, 0, 4.6, 5.4), ink),
      fill(oval(1.6, -2, 1.7), WHITE),
    ],
  }),
  // The lid's lower edge falls from -7 at the inner side to 1 at the outer, so one eye has to be
  // mirrored for both to droop outwards. The clip is 1 larger than the ball all round, or a rim of
  // ink would show past the lid.
  sad: (ink, lid) => ({
    isMirrored: true,
    art: [
      fill(ball, ink),
      ...shine,
      inside(oval(0, 0, 7.6, 9.2), fill('M-10-12H10V1L-10-7Z', lid)),
      stroke('M-7-12L6-7', ink, 3.4),
    ],
  }),
  // The lid's edge runs the other way, from 0 at the inner side up to -8 at the outer, which gives
  // the frown.
  angry: (ink, lid) => ({
    isMirrored: true,
    art: [
      fill(ball, ink),
      ...shine,
      inside(oval(0, 0, 7.6, 9.2), fill('M-10-12H10V-8L-10 0Z', lid)),
      stroke('M-9-4.5L8-11', ink, 4.6),
    ],
  }),
  dizzy: (ink) => ({ art: [stroke('M-6-6L6 6M6-6L-6 6', ink, 4.4)] }),
};

export function drawEyes(kind: Eyes, { x, y, size = 1, lid, ink = INK }: EyeLook): Art[] {
  const { art, isMirrored } = eyes[kind](ink, lid);
  // Only the right eye winks; the left stays open.
  const other = kind === 'wink' ? eyes.open(ink, lid).art : art;
  return [
    move({ x, y, scaleX: size, scaleY: size }, ...art),
    move({ x: -x, y, scaleX: isMirrored ? -size : size, scaleY: size }, ...other),
  ];
}

/**
 * Serves as both the fill and the clip, so tongue and teeth cannot spill past the lips.
 */
const grin = 'M-13 0Q0 3.5 13 0 13 17 0 17-13 17-13 0Z';

/** Beneath a nose, around the middle of the upper lip. */
const mouths: Record<Mouth, (ink: string) => Art[]> = {
  smile: (ink) => [stroke('M-9 0Q-8 6-4 5.500Q0 5 0 0 0 5 4 5.500 8 6 9 0', ink, 2.8)],
  grin: () => [
    fill(grin, MOUTH),
    inside(grin, fill(oval(0, 17, 9, 6.5), TONGUE), fill('M-8-2H8V4.200Q0 6.500-8 4.200Z', WHITE)),
  ],
  tongue: (ink) => [
    fill('M-2 3H11V11A6.500 6.500 0 0 1-2 11Z', TONGUE),
    stroke('M4.500 4V10', MOUTH, 1.6),
    stroke('M-11 0Q0 7 13-1', ink, 3),
  ],
  wavy: (ink) => [stroke('M-11 5Q-7-1-3.500 4T4 4 11 4', ink, 3)],
  frown: (ink) => [stroke('M-9 8Q0-2 9 8', ink, 3.2)],
  teeth: (ink) => [
    fill('M-13 2Q0-3 13 2L11 12Q0 7-11 12Z', WHITE),
    stroke('M-13 2Q0-3 13 2L11 12Q0 7-11 12ZM-4.500 0V8.500M4.500 0V8.500', ink, 2.4),
  ],
};

export const drawMouth = (kind: Mouth, ink = INK): Art[] => mouths[kind](ink);

/** How far a beak stands open. */
const openings: Record<Mouth, number> = {
  smile: 0,
  grin: 1,
  tongue: 0.6,
  wavy: 0.25,
  frown: 0,
  teeth: 0.5,
};

/**
 * From 0 for shut to 1 for wide open; birds multiply it by the 8 or 9 units that their beaks can
 * move.
 */
export const openingOf = (mouth: Mouth): number => openings[mouth];

/** What is seen in an open beak. */
export const throat = (path: string, mouth: Mouth): Art[] => [
  fill(path, MOUTH),
  inside(path, fill(oval(0, 16, 6, 6), mouth === 'tongue' ? TONGUE : '#d8506e')),
];

export const blush = (x: number, y: number, color: string): Art[] =>
  twice(fill(oval(x, y, 6, 3.8), color));
