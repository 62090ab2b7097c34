import type { MoodPicture } from '@/rules/mascots/moods';

export type Eyes = 'open' | 'shut' | 'smile' | 'wink' | 'wide' | 'sad' | 'angry' | 'dizzy';
export type Mouth = 'smile' | 'grin' | 'tongue' | 'wavy' | 'frown' | 'teeth';
export type Extra = 'notes' | 'sparkles' | 'sweat' | 'tear' | 'stars' | 'punch';

export interface Arm {
  /** In degrees from hanging down, outwards and up. */
  angle: number;
  /** How far the elbow stands out. */
  bend?: number;
  /** 1 is an arm's usual length. */
  reach?: number;
}

/** How a mascot stands at one moment. Left and right are those of the picture. */
export interface Pose {
  /** From 0 to 1 of the way to the loop's end. */
  time: number;
  /** Above the ground. */
  lift: number;
  /** Flatter and broader, or, below 0, slimmer and taller. */
  squash: number;
  lean: number;
  /** Of the head: lower, in degrees, and to the side that it looks to, from -1 to 1. */
  nod: number;
  tilt: number;
  turn: number;
  left: Arm;
  right: Arm;
  /** Whatever stands up on the head: from 1, perked, to -1, hanging. */
  ears: number;
  /** From -1 to 1, as it wags. */
  tail: number;
  eyes: Eyes;
  mouth: Mouth;
  extra?: Extra;
}

/** How a character bends every movement. */
export interface Temper {
  /** How large its movements are; 1 is usual. */
  reach: number;
  /** How many steps it makes while others make one. */
  tempo: 1 | 2;
  /** How it holds its arms when nothing happens. */
  rest: readonly [left: Arm, right: Arm];
}

interface Mood {
  frames: number;
  /** The frame that tells most. */
  still: number;
  pose: (time: number, temper: Temper) => Partial<Pose>;
}

// All of these go through whole turns in a loop, so that no loop has a seam.
const sway = (time: number, turns: number, start = 0) =>
  Math.sin((time * turns + start) * 2 * Math.PI);
const hop = (time: number, turns: number) => Math.abs(Math.sin(time * turns * Math.PI));
/** Flat on the ground, long in the air. */
const bounce = (time: number, turns: number) =>
  0.1 * (1 - hop(time, turns)) ** 2 - 0.04 * hop(time, turns);
const isAt = (time: number, from: number, to: number) => time >= from && time < to;

const moods = {
  calm: {
    frames: 18,
    still: 0,
    pose: (time, { reach, rest: [left, right] }) => ({
      squash: 0.018 * sway(time, 1),
      nod: 1.2 * sway(time, 1, -0.1),
      tilt: 2 * reach * sway(time, 1, 0.2),
      turn: 0.25 * sway(time, 1),
      left: { ...left, angle: left.angle + 3 * sway(time, 1, -0.1) },
      right: { ...right, angle: right.angle + 3 * sway(time, 1, -0.1) },
      ears: 0.2 * sway(time, 1, -0.2),
      tail: 0.6 * reach * sway(time, 1),
      eyes: isAt(time, 0.6, 0.7) ? 'shut' : 'open',
      mouth: 'smile',
    }),
  },
  merry: {
    frames: 18,
    still: 4,
    pose(time, { reach, tempo }) {
      const side = sway(time, tempo);
      return {
        lift: 9 * reach * hop(time, 2 * tempo),
        squash: bounce(time, 2 * tempo),
        lean: 0.1 * reach * side,
        tilt: 9 * reach * side,
        turn: 0.35 * side,
        left: { angle: 86 - 42 * side, bend: 0.2, reach: 1.15 - 0.35 * side },
        right: { angle: 86 + 42 * side, bend: 0.2, reach: 1.15 + 0.35 * side },
        ears: 0.5 - 0.7 * hop(time, 2 * tempo),
        tail: sway(time, tempo, -0.2),
        eyes: 'smile',
        mouth: 'grin',
        extra: 'notes',
      };
    },
  },
  cheeky: {
    frames: 18,
    still: 3,
    pose: (time, { reach }) => ({
      squash: 0.02 * sway(time, 2),
      lean: -0.09 * reach,
      tilt: -9 * reach + 4 * sway(time, 2),
      turn: 0.45,
      left: { angle: 42, bend: 0.9, reach: 0.72 },
      right: { angle: 126 + 10 * sway(time, 2), bend: -0.2, reach: 1.5 },
      ears: 0.4 + 0.3 * sway(time, 2, 0.3),
      tail: sway(time, 2),
      eyes: 'wink',
      mouth: 'tongue',
    }),
  },
  proud: {
    frames: 18,
    still: 5,
    pose(time, { reach, tempo }) {
      const high = hop(time, tempo);
      return {
        lift: 13 * reach * high,
        squash: 1.4 * bounce(time, tempo),
        nod: -3,
        left: { angle: 134 + 12 * high, bend: -0.15, reach: 1.75 },
        right: { angle: 134 + 12 * high, bend: -0.15, reach: 1.75 },
        ears: 1 - 1.2 * high,
        tail: sway(time, 2),
        eyes: 'smile',
        mouth: 'grin',
        extra: 'sparkles',
      };
    },
  },
  fierce: {
    frames: 18,
    still: 7,
    pose(time, { reach }) {
      const punch = Math.max(0, sway(time, 1, -0.12)) ** 2;
      return {
        lean: -0.08 + 0.17 * reach * punch,
        squash: 0.05 - 0.03 * punch + 0.012 * sway(time, 3),
        tilt: 4 + 5 * punch,
        turn: 0.55,
        left: { angle: 120 - 40 * punch, bend: 1, reach: 0.6 },
        right: { angle: 70 + 24 * punch, bend: 0.9 - 0.9 * punch, reach: 0.6 + 0.62 * punch },
        ears: -0.35,
        tail: 0.8 * sway(time, 2),
        eyes: 'angry',
        mouth: 'teeth',
        extra: punch > 0.55 ? 'punch' : undefined,
      };
    },
  },
  worried: {
    frames: 21,
    still: 4,
    // It trembles, and then doesn't dare to move.
    pose(time, { reach }) {
      const now = time < 2 / 3 ? time * 1.5 : 0;
      return {
        time: now,
        squash: 0.05,
        lean: 0.016 * sway(now, 5),
        nod: 3,
        tilt: 1.8 * sway(now, 5),
        turn: 0.75 * reach * sway(now, 1),
        left: { angle: 205, bend: -0.9, reach: 0.5 },
        right: { angle: 205, bend: -0.9, reach: 0.5 },
        ears: -0.7,
        tail: 0.25 * sway(now, 5),
        eyes: 'wide',
        mouth: 'wavy',
        extra: 'sweat',
      };
    },
  },
  sad: {
    frames: 21,
    still: 9,
    pose: (time, { reach }) => ({
      squash: 0.06 + 0.025 * sway(time, 1),
      lean: 0.03,
      nod: 6 + 1.5 * sway(time, 1),
      tilt: 8 * reach + 2 * sway(time, 1, 0.2),
      turn: 0.25,
      left: { angle: 6 },
      right: { angle: 6 },
      ears: -1,
      tail: -0.8,
      eyes: 'sad',
      mouth: 'frown',
      extra: 'tear',
    }),
  },
  beaten: {
    frames: 13,
    still: 3,
    pose: (time, { reach }) => ({
      squash: 0.17 + 0.015 * sway(time, 1),
      lean: 0.05 * sway(time, 1),
      nod: 5,
      tilt: -11 + 5 * reach * sway(time, 1, 0.15),
      left: { angle: 62, bend: -0.3 },
      right: { angle: 58, bend: -0.3 },
      ears: -0.8,
      tail: -0.5,
      eyes: 'dizzy',
      mouth: 'wavy',
      extra: 'stars',
    }),
  },
} satisfies Record<string, Mood>;

export type MoodName = keyof typeof moods;

interface PictureMood {
  mood: MoodName;
  isMirrored?: boolean;
  /** Plays in its team's colours. */
  shirt?: 'home' | 'away';
}

/** What the picture of each name shows. */
const pictures: Record<MoodPicture, PictureMood> = {
  idle: { mood: 'calm' },
  idle_happy: { mood: 'merry' },
  idle_nervous: { mood: 'worried' },
  idle_sad: { mood: 'sad' },
  action_hurt01: { mood: 'beaten' },
  action_hurt02: { mood: 'beaten', isMirrored: true },
  action_joy01: { mood: 'cheeky' },
  action_joy02: { mood: 'proud' },
  dancing: { mood: 'merry' },
  attack01: { mood: 'fierce' },
  attack02: { mood: 'worried' },
  defeated01: { mood: 'sad' },
  defeated02: { mood: 'beaten' },
  taunting: { mood: 'cheeky' },
  victory: { mood: 'proud' },
  color_idle: { mood: 'calm', shirt: 'home' },
  color_dance: { mood: 'merry', shirt: 'home' },
  color_taunt: { mood: 'cheeky', shirt: 'home' },
  color_victory: { mood: 'proud', shirt: 'home' },
  white_idle: { mood: 'calm', shirt: 'away' },
  white_dance: { mood: 'merry', shirt: 'away' },
  white_taunt: { mood: 'cheeky', shirt: 'away' },
  white_victory: { mood: 'proud', shirt: 'away' },
};

export const pictureNames = Object.keys(pictures) as MoodPicture[];

export const findMood = (picture: string): PictureMood | undefined =>
  Object.hasOwn(pictures, picture) ? pictures[picture as MoodPicture] : undefined;

const REST: Pose = {
  time: 0,
  lift: 0,
  squash: 0,
  lean: 0,
  nod: 0,
  tilt: 0,
  turn: 0,
  left: { angle: 15 },
  right: { angle: 15 },
  ears: 0,
  tail: 0,
  eyes: 'open',
  mouth: 'smile',
};

/** A mood's poses, one a frame. */
export function posesOf(name: MoodName, temper: Temper): Pose[] {
  const { frames, pose } = moods[name];
  return Array.from({ length: frames }, (_, frame) => {
    const time = frame / frames;
    return { ...REST, time, ...pose(time, temper) };
  });
}

export const stillOf = (name: MoodName): number => moods[name].still;
