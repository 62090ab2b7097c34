import { ticket } from '../art/prizes';
import { area, box, drawing, letters, oval, place, sparkle } from '../art/shapes';
import { dark, INK, light, main, WHITE } from '../art/tones';

/** The pictures of the current release's notes. */
export const changelogImages = {
  big_winner: drawing(175, 228, [
    area(box(0, 0, 175, 228, 12), [dark('lilac'), INK]),
    letters('BIG WINNER', 87.5, 28, 18, WHITE),
    area(oval(87.5, 102, 52), main('lilac'), 0.25),
    place(ticket('checkmark', 'gold'), 87.5, 102, 90, -8),
    sparkle(30, 68, 8, light('gold')),
    sparkle(146, 132, 6, light('mint')),
    letters('20x', 87.5, 180, 34, main('gold')),
    letters('5 OF 5 PICKS', 87.5, 208, 11, light('lilac')),
  ]),
} as const;
