import { oval } from '@/assets/art/shapes';
import { type Art, darker, fill, inside, limb, move, type Point, stroke, twice } from './art';
import { extras } from './extras';
import { drawEyes, type EyeLook } from './face';
import type { Arm, Pose, Temper } from './moods';

type Part = (pose: Pose) => Art[];

/** Who a mascot is. Heads are drawn around their middle, bodies around the point that they stand on. */
export interface Look {
  temper: Temper;
  /** The fur or feathers, their darker side, and the lighter belly. */
  coat: string;
  shade: string;
  light: string;
  head: string;
  /** Of the head's middle above the ground. */
  height?: number;
  /** How large it is drawn: whoever wears nothing tall on the head has room to be larger. */
  size?: number;
  eyes: Omit<EyeLook, 'lid'> & { lid?: string };
  /** Ears, horns and whatever else the head covers. */
  behindHead?: Part;
  /** On the head, up to its edge. */
  markings?: Part;
  /** Nose and mouth, or a beak. */
  muzzle: Part;
  overHead?: Part;
  torso?: string;
  belly?: Part;
  tail?: Part;
  feet: Part;
  arms: (arm: Arm, side: 1 | -1, look: Look) => Art[];
  /** Its arms are so broad that they go up behind the head, or its face would be hidden. */
  isWinged?: true;
  /** The colour of its hands, where it isn't that of its arms. */
  hands?: string;
  shoulders?: Point;
  /** Over the torso, under the head. */
  collar?: Part;
  /** Its team's colour. */
  team: string;
}

/** A body that is so broad at its shoulders and its hips, from its middle, and so high. */
export function pear(shoulders: number, hips: number, height = 72): string {
  const waist = shoulders + 7;
  const [high, low, hip] = [0.84, 0.56, 0.32].map((share) => -height * share);
  return `M${-shoulders} ${-height}C${-waist} ${high} ${-hips - 1} ${low} ${-hips} ${hip} ${1 - hips}-8 ${-0.6 * hips}-4 0-4S${hips - 1}-8 ${hips} ${hip}C${hips + 1} ${low} ${waist} ${high} ${shoulders} ${-height}Z`;
}

const TORSO = pear(17, 30);
const SHOULDERS: Point = [20, -58];
/** Where everybody stands, and how large they are: so that hats and raised arms have room. */
const GROUND = 185;
const SCALE = 0.94;
const NECK = -68;
const HEIGHT = 96;
const ARM = 31;

/** Where the joints of an arm are, from the shoulder to the hand. */
export function jointsOf(
  { angle, bend = 0, reach = 1 }: Arm,
  side: 1 | -1,
  [x, y]: Point = SHOULDERS,
): [Point, Point, Point] {
  const radians = (angle * Math.PI) / 180;
  const length = ARM * reach;
  const [along, down] = [side * Math.sin(radians) * length, Math.cos(radians) * length];
  const shoulder: Point = [side * x, y];
  return [
    shoulder,
    [
      shoulder[0] + along / 2 + side * bend * Math.abs(down) * 0.8,
      shoulder[1] + down / 2 + bend * Math.abs(along) * 0.8,
    ],
    [shoulder[0] + along, shoulder[1] + down],
  ];
}

const NUMBER = 'M-8-44L2-50V-26M-6-26H10';

const shirtOf = (torso: string, color: string, trim: string): Art =>
  inside(
    torso,
    fill('M-50-90H50V-19Q0-11-50-19Z', color),
    stroke('M-50-21.500Q0-13.500 50-21.500', trim, 3),
    stroke(NUMBER, trim, 5),
  );

/** A mascot at one moment, on a square of 200. */
export function drawMascot(look: Look, pose: Pose, shirt?: 'home' | 'away'): Art[] {
  const { coat, shade, light, height = HEIGHT, size = 1, torso = TORSO } = look;
  const shirtColor = shirt && (shirt === 'home' ? look.team : '#ffffff');
  const trim = shirt === 'home' ? '#ffffff' : look.team;
  const neck = NECK - (height - HEIGHT) * 0.8;

  const arm = (side: 1 | -1) => {
    const posture = side === 1 ? pose.right : pose.left;
    const isRaised = posture.angle > (look.isWinged ? 180 : 100);
    const [shoulder, elbow] = jointsOf(posture, side, look.shoulders);
    const sleeve = limb([shoulder, between(shoulder, elbow), elbow], 17, 19);
    const art = look.arms(posture, side, look);
    return { isRaised, art: shirtColor ? [...art, fill(sleeve, darker(shirtColor))] : art };
  };
  const arms = [arm(-1), arm(1)];
  const armsThat = (isRaised: boolean) =>
    arms.filter((each) => each.isRaised === isRaised).flatMap(({ art }) => art);

  const head = move(
    { x: 5 * pose.turn, y: pose.nod, turn: pose.tilt, around: [0, neck] },
    move(
      { y: -height },
      move({ x: -3 * pose.turn }, ...(look.behindHead?.(pose) ?? [])),
      fill(look.head, coat),
      inside(look.head, move({ x: 4 * pose.turn }, ...(look.markings?.(pose) ?? []))),
      move({ x: 7 * pose.turn }, ...look.muzzle(pose)),
      move({ x: 5 * pose.turn }, ...drawEyes(pose.eyes, { lid: coat, ...look.eyes })),
      ...(look.overHead?.(pose) ?? []),
    ),
  );

  const body = [
    ...(look.tail?.(pose) ?? []),
    ...look.feet(pose),
    fill(torso, coat),
    inside(torso, ...(look.belly?.(pose) ?? [fill(oval(0, -26, 18, 21), light)])),
    ...(shirtColor ? [shirtOf(torso, shirtColor, trim)] : []),
    inside(torso, fill(oval(0, neck - 2, 27, 12), shade)),
    ...(look.collar?.(pose) ?? []),
    ...armsThat(false),
    head,
    ...armsThat(true),
  ];

  const [, , fist] = jointsOf(pose.right, 1, look.shoulders);
  const around = pose.extra ? extras[pose.extra](pose.time, fist) : [];
  const isAtFist = pose.extra === 'punch';
  const scale = SCALE * size;
  const stance = {
    scaleX: 1 + pose.squash * 0.7,
    scaleY: 1 - pose.squash,
    lean: pose.lean,
  };
  return [
    move(
      { x: 100, y: GROUND - pose.lift, scaleX: scale, scaleY: scale },
      move(stance, ...body, ...(isAtFist ? around : [])),
    ),
    ...(isAtFist
      ? []
      : [move({ x: 100, y: middleOf(look), scaleX: SCALE, scaleY: SCALE }, ...around)]),
  ];
}

/** How far down a picture the middle of a mascot's head is. */
export const middleOf = ({ height = HEIGHT, size = 1 }: Look): number =>
  GROUND - SCALE * size * height;

export const ON_HIP: Arm = { angle: 40, bend: 1.1, reach: 0.74 };
export const HANDS_ON_HIPS = [ON_HIP, ON_HIP] as const;

/** Arms that end in a paw. */
export const paws: Look['arms'] = (arm, side, look) => {
  const joints = jointsOf(arm, side, look.shoulders);
  const [, , hand] = joints;
  return [
    fill(limb(joints, 14, 12.5, 13), look.shade),
    fill(oval(hand[0], hand[1], 7.8), look.hands ?? look.shade),
  ];
};

const between = ([x1, y1]: Point, [x2, y2]: Point): Point => [(x1 + x2) / 2, (y1 + y2) / 2];

/** Arms that are broad in the middle, with a tip of another colour. */
export const wings =
  (tip: string): Look['arms'] =>
  (arm, side, look) => {
    const joints = jointsOf({ ...arm, reach: (arm.reach ?? 1) * 1.12 }, side, look.shoulders);
    const [shoulder, elbow, hand] = joints;
    return [
      fill(limb(joints, 14, 20, 18, 7), tip),
      fill(limb([shoulder, between(shoulder, elbow), between(elbow, hand)], 14, 19, 9), look.shade),
    ];
  };

export const flippers: Look['arms'] = (arm, side, look) => {
  return [fill(limb(jointsOf(arm, side, look.shoulders), 13, 17, 16, 8), look.shade)];
};

export const pawFeet =
  (color: string, toes: string): Part =>
  () =>
    twice(fill(oval(15, -5.5, 13, 7.5), color), fill(oval(16, -4, 6.5, 3.4), toes));

export const birdFeet =
  (color: string): Part =>
  () =>
    twice(fill('M7-12H17V-7L27-2A3.500 3.500 0 0 1 25 2H5A3.500 3.500 0 0 1 2-2L7-7Z', color));
