import { gamePickTutorialImages as pictures } from '@/assets/catalogues/game_pick_tutorial';
import type { PictureSource } from '@/ui/images';

export type Words = [text: string, look: 'heading' | 'emphasis' | 'accent'];

interface Slide {
  lines: Words[][];
  /** One for each of its steps; a slide without any is a pause before the next. */
  pictures: readonly (PictureSource | undefined)[];
}

export const SLIDES: Slide[] = [
  {
    lines: [
      [['First, schedule a draft', 'heading']],
      [['to pick players for your team', 'emphasis']],
    ],
    pictures: [pictures.draft],
  },
  {
    lines: [
      [["After the draft, you'll be", 'heading']],
      [['matched up with a new opponent each week', 'emphasis']],
    ],
    pictures: [pictures.opponent],
  },
  {
    lines: [
      [
        ['Oh, and one ', 'heading'],
        ['very', 'emphasis'],
      ],
      [['important thing...', 'emphasis']],
    ],
    pictures: [undefined],
  },
  {
    lines: [
      [['You may only choose', 'heading']],
      [
        ['one game ', 'accent'],
        ['per week', 'emphasis'],
      ],
      [['for each of your starters', 'heading']],
    ],
    pictures: pictures.gamePerWeek,
  },
  {
    lines: [
      [['Once your chosen game begins', 'heading']],
      [['you can no longer change it.', 'heading']],
    ],
    pictures: [pictures.begun],
  },
];

/** A slide that is left is entered again at its first step. */
export function turn([slide, step]: readonly [number, number], by: 1 | -1): [number, number] {
  const isWithin = step + by >= 0 && step + by < SLIDES[slide].pictures.length;
  return isWithin ? [slide, step + by] : [slide + by, 0];
}
