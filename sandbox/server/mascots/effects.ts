/*
 * Draws what flies out of mascots as loops of vector shapes: a spinning ball, a snowball with a
 * fluttering trail and a ring of stars. The map holds functions, so no frame is built until an
 * effect's function is called. Time goes from 0 towards 1 within a loop, and each motion ends
 * where a repeat can begin without a jump.
 */
import { oval, star } from '@/assets/art/shapes';
import { type Art, fill, limb, marked, move, stroke } from './art';

const FRAMES = 12;

/**
 * Frame 3 of 12 gets 0.25 and the last 11/12, since time 1 would show the first frame twice.
 */
const loopOf = (draw: (time: number) => Art[]) => () =>
  Array.from({ length: FRAMES }, (_, frame) => [move({ x: 100, y: 100 }, ...draw(frame / FRAMES))]);

const ball = 'M-58 0C-40-46 40-46 58 0 40 46-40 46-58 0Z';

/** What flies out of mascots, by name. */
export const effects: ReadonlyMap<string, () => Art[][]> = new Map(
  Object.entries({
    football: loopOf((time) => [
      move(
        { turn: 360 * time },
        ...marked(
          ball,
          '#a85a32',
          fill('M-80 10C-40 44 40 44 80 10V80H-80Z', '#84401f'),
          stroke('M-38-50Q-28 0-38 50M38-50Q28 0 38 50', '#ffffff', 8),
        ),
        stroke('M-18-6H18M-12-14V2M0-14V2M12-14V2', '#ffffff', 5),
      ),
    ]),
    snowball: loopOf((time) => [
      ...[-1, 0, 1].map((row) =>
        fill(
          limb(
            [
              [-30, row * 26],
              [-60, row * 30],
              [-84 + 8 * Math.sin((time + row / 3) * 2 * Math.PI), row * 32],
            ],
            14,
            3,
          ),
          '#9fd0ff',
        ),
      ),
      ...marked(oval(14, 0, 46), '#eaf4ff', fill(oval(2, -10, 46), '#ffffff')),
      move(
        { x: 14, turn: 360 * time },
        fill(oval(-16, -14, 7, 5) + oval(12, 18, 8, 6) + oval(20, -16, 5), '#b9d8f7'),
      ),
    ]),
    // Half a turn leads each star to another's place.
    stars: loopOf((time) =>
      Array.from({ length: 6 }, (_, index) => {
        // Star 1 ends where star 4 began; `index % 3` gives both the same colour, so the swap
        // cannot be seen.
        const angle = ((index + 3 * time) / 6) * 2 * Math.PI;
        const size = 17 + 5 * Math.sin(angle);
        return fill(
          star(72 * Math.cos(angle), 24 * Math.sin(angle), size, size * 0.48, 5),
          index % 3 ? '#ffc83d' : '#ff8f5a',
        );
      }),
    ),
  }),
);
