/*
 * Draws the tutorial's pictures on one shared canvas size: `meeting` sets two tiles around a word,
 * and `week` lays out seven day columns, marking the chosen one.
 */
import { tile, token } from '../art/marks';
import { area, box, drawing, letters, oval, place } from '../art/shapes';
import { type SymbolName, symbol } from '../art/symbols';
import { main, WHITE } from '../art/tones';

const [WIDTH, HEIGHT] = [375, 200];

/** Two things that face each other, with a word between them. */
const meeting = (left: SymbolName, word: string, right: SymbolName) =>
  drawing(WIDTH, HEIGHT, [
    area(oval(WIDTH / 2, 100, 92), main('orange'), 0.12),
    place(tile(left, 'orange'), 96, 100, 92),
    letters(word, WIDTH / 2, 100, 26, WHITE),
    place(tile(right, 'aqua'), 279, 100, 92),
  ]);

/**
 * Days count from 0, the first letter of the week; each day chosen below is one of these.
 */
const GAME_DAYS = [0, 2, 4, 6];

/** A player's week: one of his games perhaps chosen, and that perhaps for good. */
function week(chosenDay?: number, sign: SymbolName = 'checkmark') {
  const days = [...'MTWTFSS'].flatMap((letter, day) => {
    // Columns stand 48 apart around the middle: day 3 lands on 187.5, half of `WIDTH`.
    const x = 43.5 + 48 * day;
    // Without a `chosenDay` this is false for each day, so `week()` shows the games and no token.
    const isChosen = day === chosenDay;
    return [
      letters(letter, x, 62, 14, WHITE),
      area(box(x - 21, 80, 42, 56, 10), isChosen ? main('orange') : WHITE, isChosen ? 1 : 0.12),
      ...(GAME_DAYS.includes(day) ? [symbol('basketball', x, 108, 28, WHITE)] : []),
      ...(isChosen ? [place(token(sign, 'mint'), x, 158, 30)] : []),
    ];
  });
  return drawing(WIDTH, HEIGHT, days);
}

export const gamePickTutorialImages = {
  draft: meeting('calendar', '+', 'people'),
  opponent: meeting('person', 'VS', 'person'),
  gamePerWeek: [week(), week(0), week(2), week(4), week(6)],
  begun: week(6, 'lock-closed'),
} as const;
