/*
 * Turns a moment of the loop, and for the punch the place of the fist, into small shapes: notes,
 * sparkles, drops and stars. The functions keep no state, so the same moment gives the same shapes
 * in whatever order frames are built. Motions either come full circle by time 1 or shrink to
 * nothing where they would jump.
 */
import { oval, star } from '@/assets/art/shapes';
import { type Art, fill, move, type Point, stroke } from './art';
import type { Extra } from './moods';

const GOLD = '#ffc83d';
const WATER = '#58c8ff';

const sparkle = (x: number, y: number, size: number): Art =>
  fill(star(x, y, size, size * 0.34, 4), GOLD);
const note = (x: number, y: number, turn: number, color: string): Art =>
  move({ x, y, turn }, fill(oval(-3, 6, 4.6, 3.6), color), stroke('M1 5V-8Q3-3 8-3', color, 2.8));
const drop = (x: number, y: number, size: number): Art =>
  move(
    { x, y, scaleX: size, scaleY: size },
    fill('M0-9C3-3 6 0 6 4A6 6 0 0 1-6 4C-6 0-3-3 0-9Z', WATER),
  );

/** What happens around a mascot's head at a moment of the loop, or at the end of its fist. */
export const extras: Record<Extra, (time: number, fist: Point) => Art[]> = {
  notes(time) {
    // Wraps from 1 to 0, but the sine of half a turn is 0 at both ends, so a note's height does
    // not jump.
    const rise = (start: number) => (time + start) % 1;
    const swing = (start: number) => 14 * Math.sin((time + start) * 2 * Math.PI);
    return [
      note(-82, -10 - 14 * Math.sin(rise(0) * Math.PI), swing(0), '#00baff'),
      note(84, -20 - 14 * Math.sin(rise(0.5) * Math.PI), swing(0.5), '#ff7db6'),
    ];
  },
  sparkles(time) {
    const size = (start: number) => 10 + 3 * Math.sin((time + start) * 2 * Math.PI);
    return [
      sparkle(-70, 4, size(0)),
      sparkle(70, -4, size(0.4)),
      sparkle(-58, 52, size(0.7) * 0.7),
    ];
  },
  // The size is 0 at both ends of the loop, which hides the jump from -4 back up to -30; it is
  // full from 1/6 to 5/6.
  sweat: (time) => [drop(78, -30 + 26 * time, Math.min(1, 6 * time, 6 * (1 - time)))],
  // Squared time makes it fall faster as it goes: only 7.5 of the 30 by half time.
  tear: (time) => [drop(-27, 12 + 30 * time ** 2, 0.8 * Math.min(1, 5 * time, 6 * (1 - time)))],
  // A third of a turn leads each star to the place of the next.
  stars: (time) =>
    [0, 1, 2].map((index) => {
      const angle = ((index + time) / 3) * 2 * Math.PI;
      const near = 1 + 0.22 * Math.sin(angle);
      return fill(
        star(46 * Math.cos(angle), -32 + 10 * Math.sin(angle), 8 * near, 3.8 * near, 5),
        GOLD,
      );
    }),
  punch: (_time, [x, y]) => [
    fill(star(x + 9, y, 15, 7.5, 8), GOLD),
    fill(star(x + 9, y, 8, 4, 8), '#ffffff'),
  ],
};
