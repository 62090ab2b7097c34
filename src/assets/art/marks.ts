// Small pictures, for rows and buttons.
import { area, box, drawing, letters, line, oval, square, star } from './shapes';
import { isOwnSymbol, type SymbolName, symbol } from './symbols';
import { deep, INK, lit, main, type Tone, WHITE } from './tones';
import type { Drawing, PackagedPicture } from './types';

/** A symbol in one colour; the only kind of picture that takes a tint well. */
export function icon(name: SymbolName, tone: Tone = 'white', size = 24): PackagedPicture {
  return isOwnSymbol(name)
    ? square(size, [symbol(name, 50, 50, 100, main(tone))])
    : { icon: name, color: main(tone), width: size, height: size };
}

/** A symbol with a smaller one at its foot. */
export const pair = (
  name: SymbolName,
  mark: SymbolName,
  tone: Tone = 'white',
  markTone = tone,
): Drawing =>
  square(24, [symbol(name, 38, 40, 76, main(tone)), symbol(mark, 79, 79, 44, main(markTone))]);

/** A symbol on a disc. */
export const token = (name: SymbolName, tone: Tone, size = 24): Drawing =>
  square(size, [area(oval(50, 50, 50), deep(tone)), symbol(name, 50, 50, 60, WHITE)]);

/** A symbol on a rounded square. */
export const tile = (name: SymbolName, tone: Tone, size = 40): Drawing =>
  square(size, [
    area(box(0, 0, 100, 100, 22), deep(tone)),
    area('M22 0h56a22 22 0 0 1 16 7L7 94a22 22 0 0 1-7-16V22A22 22 0 0 1 22 0Z', WHITE, 0.12),
    symbol(name, 50, 50, 60, WHITE),
  ]);

/** A few letters in a frame. */
export const keycap = (text: string, tone: Tone = 'white'): Drawing =>
  square(24, [line(box(5, 20, 90, 60, 14), main(tone), 7), letters(text, 50, 50, 36, main(tone))]);

/** A word on a plate. */
export function plate(text: string, tone: Tone): Drawing {
  const width = 10 + 7 * text.length;
  return drawing(width, 16, [
    area(box(0, 0, width, 16, 4), deep(tone)),
    letters(text, width / 2, 8, 10, WHITE),
  ]);
}

/** A sign on a seal with a jagged edge. */
export const seal = (sign: string, tone: Tone, size = 24): Drawing =>
  square(size, [area(star(50, 50, 50, 41, 12), lit(tone)), letters(sign, 50, 50, 54, INK)]);

/** The turned-down upper right corner of a card. */
export const corner = (name: SymbolName, tone: Tone): Drawing =>
  square(32, [area('M0 0h100v100Z', deep(tone)), symbol(name, 71, 29, 36, WHITE)]);
